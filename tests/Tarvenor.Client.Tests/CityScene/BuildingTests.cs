using Tarvenor.CityScene.Buildings;
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.SceneSwitches;
using Tarvenor.Ui.Framework.Vocabulary;

namespace Tarvenor.Client.Tests.CityScene;

public sealed class BuildingTests : IDisposable
{
    readonly TestRig _rig = new TestRig().With(typeof(Building).Assembly);
    readonly Building _building = new SceneObject("slot").Add<Building>();

    public BuildingTests() => AssetBundleHelper.LoadAllNow();

    public void Dispose()
    {
        Assert.Empty(_rig.Errors);
        _rig.Dispose();
    }

    string[] Shown()
    {
        _rig.Step(3);
        var shown = new List<string>();
        for (int i = 0; i < _building.Transform.ChildCount; i++)
            if (_building.Transform.Child(i).SceneObject is { ActiveSelf: true } child) shown.Add(child.Name);
        return [.. shown.Order()];
    }

    [Theory]
    [InlineData(UiBuildingType.Farm, 1, false, "Farm1", "Flag")]
    [InlineData(UiBuildingType.Farm, 7, false, "Farm2", "Flag")]
    [InlineData(UiBuildingType.Farm, 20, false, "Farm3", "Flag")]
    [InlineData(UiBuildingType.Farm, 20, true, "Farm1")]
    [InlineData(UiBuildingType.Pit, 7, false, "Pit2")]
    [InlineData(UiBuildingType.Invalid, 7, false, "SlotMarker")]
    public void Shows_the_model_of_its_level(UiBuildingType type, int level, bool locked, params string[] expected)
    {
        (_building.Type, _building.BuildingLevel, _building.Locked) = (type, level, locked);
        Assert.Equal(expected, Shown());
    }

    [Fact]
    public void What_was_asked_for_last_stays_however_loads_overtake_each_other()
    {
        _building.Type = UiBuildingType.Farm;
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
        _building.Type = UiBuildingType.Palace;
        Assert.Equal(["Flag", "Palace1"], Shown());
    }

    [Fact]
    public void Walls_rise_while_somebody_builds_and_the_roof_comes_last()
    {
        (_building.Type, _building.ConstructionSite, _building.BuiltShare) = (UiBuildingType.Barracks, true, 0.2f);
        float low = Height();
        _building.BuiltShare = 0.9f;
        float high = Height();
        _building.ConstructionSite = false;
        Assert.True(low + 3 < high && high < Height());

        float Height()
        {
            _rig.Step(3);
            return _building.ModelAsync!.Asset!.Get<MeshFilter>()!.SharedMesh!.Bounds.Max.Y;
        }
    }

    [Fact]
    public void Fire_darkens_in_its_last_second_and_goes_out()
    {
        _building.Type = UiBuildingType.Farm;
        _rig.Step(3);
        _building.m_burningTimeLeft = 1.5f;
        _building.CheckActivateFlames();
        var flames = _building.Flames!;
        Assert.True(flames.ActiveSelf);
        _rig.Step(60);
        Assert.Equal(0.5f, Light(), 0.05f);
        _rig.Step(60);
        Assert.False(flames.ActiveSelf);
        Assert.Equal(1, Light());

        float Light() => flames.GetInChildren<Renderer>(inactive: true)!.SharedMaterial!.GetColor(Shader.Id("_TintColor")).R;
    }
}
