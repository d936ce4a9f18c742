/*
 * Checks a Building in a running test scene: what it shows for its type, level and state, how
 * half-built walls are cut, and what a tap meets. xUnit makes a new instance for each case, so
 * each gets its own rig and building. The tests set properties, let the rig step some frames so
 * that loads and effects take hold, and then look at the scene. Dispose fails a test that left
 * errors in the rig.
 */
using Tarvenor.CityScene;
using Tarvenor.CityScene.Buildings;
using Tarvenor.CityScene.Environment;
using Tarvenor.CityScene.Feedback;
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.SceneSwitches;
using Tarvenor.Vocabulary;

namespace Tarvenor.Client.Tests.CityScene;

public sealed class BuildingTests : IDisposable
{
    /// <summary>
    /// Field initializers run in the order written, so the rig is there before the scene object is
    /// made, and both before the constructor loads the bundles.
    /// </summary>
    readonly TestRig _rig = new TestRig().With(GameAssemblies.All);
    readonly Building _building = new SceneObject("slot").Add<Building>();

    public BuildingTests() => AssetBundleHelper.LoadAllNow();

    public void Dispose()
    {
        Assert.Empty(_rig.Errors);
        _rig.Dispose();
    }

    /// <summary>
    /// Gives the names of the active direct children in sorted order, so expected lists must be
    /// sorted too. The three frames give a newly chosen model time to load.
    /// </summary>
    string[] Shown()
    {
        _rig.Step(3);
        var shown = new List<string>();
        for (int i = 0; i < _building.Transform.ChildCount; i++)
            if (_building.Transform.Child(i).SceneObject is { ActiveSelf: true } child) shown.Add(child.Name);
        return [.. shown.Order()];
    }

    /// <summary>
    /// Level 20 alone gives Farm3; locked, the same level falls back to Farm1 and loses its flag.
    /// </summary>
    [Theory]
    [InlineData(UiBuildingType.Farm, 1, false, "Farm1", "Flag")]
    [InlineData(UiBuildingType.Farm, 7, false, "Farm2", "Flag")]
    [InlineData(UiBuildingType.Farm, 20, false, "Farm3", "Flag")]
    [InlineData(UiBuildingType.Farm, 20, true, "Farm1")]
    [InlineData(UiBuildingType.Pit, 7, false, "Pit2")]
    [InlineData(UiBuildingType.Invalid, 7, false, "SlotMarker")]
    public void Shows_the_model_of_its_level(UiBuildingType type, int level, bool locked, params string[] expected)
    {
        _building.Type = type;
        _building.BuildingLevel = level;
        _building.Locked = locked;
        Assert.Equal(expected, Shown());
    }

    [Fact]
    public void What_was_asked_for_last_stays_however_loads_overtake_each_other()
    {
        _building.Type = UiBuildingType.Farm;
        // One frame is less than the three that Shown waits, so a load can still be under way when
        // the type changes again.
        _rig.Step();
        _building.Type = UiBuildingType.Invalid;
        _rig.Step();
        _building.Type = UiBuildingType.Barracks;
        Assert.Equal(["Barracks1"], Shown().Except(["Flag"]));
    }

    [Fact]
    public void Site_stands_only_while_somebody_works_and_never_around_what_every_city_has()
    {
        (_building.Type, _building.ConstructionSite) = (UiBuildingType.Farm, true);
        Assert.Equal(["ConstructionSite", "Farm1", "Flag"], Shown());
        // ConstructionSite stays true here, so it is the type alone that takes the site away.
        _building.Type = UiBuildingType.Palace;
        Assert.Equal(["Flag", "Palace1"], Shown());
    }

    [Fact]
    public void Walls_rise_while_somebody_builds_and_the_roof_comes_last()
    {
        _building.Type = UiBuildingType.Barracks;
        _building.ConstructionSite = true;
        _building.BuiltShare = 0.2f;
        float low = Height();
        _building.BuiltShare = 0.9f;
        float high = Height();
        _building.ConstructionSite = false;
        // The last Height() runs after the site is gone and so measures the finished model, which
        // must still top the one at 0.9.
        Assert.True(low + 3 < high && high < Height());

        float Height()
        {
            _rig.Step(3);
            return _building.ModelAsync!.Asset!.Get<MeshFilter>()!.SharedMesh!.Bounds.Max.Y;
        }
    }

    [Fact]
    public void Walls_inside_each_other_are_cut_at_different_heights_so_that_their_colours_do_not_flicker()
    {
        const int walls = 9;
        var builder = new MeshBuilder();
        // The boxes have equal height and growing width, so a plain cut at 4 would leave their
        // tops in one plane.
        for (int i = 1; i <= walls; i++) builder.Box(Paint.Hex("#CF6F45"), 0, 0, 0, i, 9, i);
        var half = HalfBuilt.Of(builder.ToMesh("walls"), 4);
        // Corners whose normal points up belong to the cut surfaces; as many distinct heights as
        // walls means that no two walls share one.
        var cuts = half.Vertices.ToArray().Where((_, i) => half.Normals[i] == Vector3.UnitY).Select(corner => corner.Y).Distinct().ToArray();
        Assert.Equal(walls, cuts.Length);
        Assert.True(cuts.Min() >= 4, "what begins at this height would float above the wall");
    }

    [Fact]
    public void Scaffold_is_built_up_once_whatever_changes_meanwhile()
    {
        (_building.Type, _building.ConstructionSite) = (UiBuildingType.Farm, true);
        _rig.Step(5);
        var scaffold = _rig.Find<MeshRenderer>("Scaffold").Transform;
        Assert.InRange(scaffold.LocalScale.Y, 0, 0.1f);
        _rig.Step(120);
        (_building.BuiltShare, _building.IsBoosted) = (0.6f, true);
        // A scaffold that started over would be near 0 again after these three frames, as it was
        // after the first five.
        _rig.Step(3);
        Assert.Equal(1, scaffold.LocalScale.Y, 0.01f);
    }

    /// <summary>
    /// The expected vector is a scale of 0.2 and the offset of a cell in a sheet of five by five,
    /// filled from the top left. Level 7 is index 6, so column 1 and row 1: x is 0.2 and y is 0.8 -
    /// 0.2 = 0.6. Level 26 keeps the cell of 25.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0.8f)]
    [InlineData(7, 0.2f, 0.6f)]
    [InlineData(25, 0.8f, 0)]
    [InlineData(26, 0.8f, 0)]
    public void Flag_shows_the_cell_of_its_level(int level, float x, float y)
    {
        (_building.Type, _building.BuildingLevel) = (UiBuildingType.Farm, level);
        _rig.Step(3);
        var cell = _building.GetInChildren<FlagNumber>()!.Get<MeshRenderer>()!.SharedMaterial!.GetVector(Shader.Id("_NumberTex_ST"));
        Assert.Equal(0, Vector4.Distance(cell, new(0.2f, 0.2f, x, y)), 0.001f);
    }

    [Fact]
    public void Light_runs_over_a_boosted_building_except_while_it_is_worked_on()
    {
        (_building.Type, _building.IsBoosted) = (UiBuildingType.Farm, true);
        _rig.Step(60);
        var effect = _building.GetInChildren<BuildingBoostedEffect>()!;
        Assert.Equal((1, true), Seen());
        // The light must stay with the boosted farm, so the material of another type is read as
        // well.
        Assert.Equal(0, WorldMaterials.Building(UiBuildingType.Palace).GetFloat(Shader.Id("_SweepOnOff")));
        _building.ConstructionSite = true;
        _rig.Step(2);
        Assert.Equal((0, false), Seen());

        (float, bool) Seen() => (effect.m_renderer.SharedMaterial!.GetFloat(Shader.Id("_SweepOnOff")), effect.m_boostedEffect.Count > 0);
    }

    [Theory]
    [InlineData(UiBuildingType.Obelisk, 0, 18, true)]
    [InlineData(UiBuildingType.Obelisk, 8, 18, false)]      // beside the needle
    [InlineData(UiBuildingType.Obelisk, 8, 2, true)]
    [InlineData(UiBuildingType.Farm, 0, 12, false)]
    [InlineData(UiBuildingType.Invalid, 0, 5, false)]
    public void Taps_go_past_where_nothing_of_it_is_seen(UiBuildingType type, float x, float y, bool meets)
    {
        (_building.m_tapBoxes, _building.Type) = (TapBoxes.AddTo(_building.SceneObject), type);
        _rig.Step(3);
        // The ray starts at z = 100 and runs 200 along the axis, through to the far side, so only
        // x and y decide what it meets.
        Assert.Equal(meets, Picking.Cast(new(new(x, y, 100), -Vector3.UnitZ), 200, out _));
    }

    [Fact]
    public void A_tap_on_the_sign_above_an_idle_building_meets_the_building()
    {
        (_building.m_tapBoxes, _building.m_buildingFeedbackData) = (TapBoxes.AddTo(_building.SceneObject), BuildingSigns.Build(new SceneObject("Signs")));
        _building.Type = UiBuildingType.Barracks;
        _rig.Step(3);
        Assert.Null(Tapped());
        // No frame passes between this change and the tap, so the sign must become tappable at
        // once.
        _building.IsIdling = true;
        Assert.Same(_building.SceneObject, Tapped());
        _building.IsIdling = false;
        Assert.Null(Tapped());

        SceneObject? Tapped()
        {
            var ray = new Ray(new(0, _building.m_idleParticlePos.Y + 5, 100), -Vector3.UnitZ);
            return Picking.Cast(ray, 200, out var hit) ? hit.Collider.SceneObject : null;
        }
    }

    [Fact]
    public void Fire_darkens_in_its_last_second_and_goes_out()
    {
        _building.Type = UiBuildingType.Farm;
        _rig.Step(3);
        _building.BurningTimeLeft = 1.5f;
        _building.CheckActivateFlames();
        var flames = _building.Flames!;
        Assert.True(flames.ActiveSelf);
        _rig.Step(60);
        // Sixty frames count as one second here: of 1.5 seconds 0.5 are left, and during the last
        // second the tint equals the time left.
        Assert.Equal(0.5f, Light(), 0.05f);
        _rig.Step(60);
        Assert.False(flames.ActiveSelf);
        // The tint must be back at full once the fire is out. Light searches inactive objects too,
        // because the flames are switched off by now.
        Assert.Equal(1, Light());

        float Light() => flames.GetInChildren<Renderer>(inactive: true)!.SharedMaterial!.GetColor(Shader.Id("_TintColor")).R;
    }
}
