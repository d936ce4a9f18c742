/*
 * Checks what the map draws for objects that the server reports: meshes, plates, figures, effects
 * and their end. A test hands a message to Report, which makes it the server's whole content
 * beside the player's city, forces a viewport update and runs a few frames; the scene is then
 * searched for active components. City, Monster and similar helpers use the id 1, so a second
 * report changes the same object, and an empty one removes it. Server time stands still unless a
 * test moves it, whereas animations and loading advance with the frames.
 */
using Tarvenor.Core;
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Cities;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Vocabulary;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;
using Tarvenor.WorldMap.Figures;
using static Tarvenor.Client.Tests.WorldMap.Entities.MapEntityRig;

namespace Tarvenor.Client.Tests.WorldMap.Entities;

public sealed class EntityViewTests : IDisposable
{
    const string Crocodile = "MONSTER_ASSASSIN_CROCODILE";

    readonly MapEntityRig _map = new();

    public void Dispose() => _map.Dispose();

    [Fact]
    public void A_city_grows_with_its_palace_and_leaves_nothing_behind()
    {
        foreach (var (level, mesh) in new[] { (4, "city1"), (5, "city2"), (30, "city5") })
        {
            // The fire is reported as ending right now and is still seen below, because it burns
            // on for a while after that time.
            _map.Report(City(level, shieldUntil: _map.Now + 99, burningUntil: _map.Now));
            Assert.Equal([mesh, "dome"], _map.MeshesAt(Near));
            // The angle brackets of the name are replaced, so that a player cannot format the
            // plate with markup.
            Assert.Equal([$"SET | ‹b›Khalid {level}"], _map.Plates());
        }
        Assert.Single(_map.Shown<WmBurningCity>());
        Assert.Contains(_map.Shown<MeshRenderer>(), r => r.Tint == Theme.OnMap(Relation.Hostile));

        _map.Report();
        Assert.Empty(_map.MeshesAt(Near));
        Assert.Empty(_map.Plates());
        Assert.Empty(_map.Shown<WmTimedEffect>());
    }

    [Fact]
    public void Shield_and_fire_end_by_themselves_at_the_latest_time_that_was_reported_by_the_clock_of_the_server()
    {
        _map.Report(City(shieldUntil: _map.Now + 10));
        // The later shield time replaces the first, so the shield outlasts the 45 seconds but not
        // 55. The fire goes on after its reported end: it is still there 255 seconds later (200 +
        // 45 + 10) and gone after 305.
        _map.Report(City(shieldUntil: _map.Now + 50, burningUntil: _map.Now - 200));
        PassOnServer(45);
        Assert.Equal(2, _map.Shown<WmTimedEffect>().Count);
        PassOnServer(10);
        Assert.IsType<WmBurningCity>(Assert.Single(_map.Shown<WmTimedEffect>()));
        PassOnServer(50);
        Assert.Empty(_map.Shown<WmTimedEffect>());

        void PassOnServer(int seconds)
        {
            _map.Get<ServerTimeModel>().CurrentTime += seconds;
            _map.Rig.Step(1);
        }
    }

    [Fact]
    public void Beside_the_narrow_line_below_a_name_the_map_can_be_clicked()
    {
        _map.Report(new Resp.MapFarmingGround
        {
            id = 1,
            coordinates = At(Near),
            resource = Shr.ResourceName.ResourceName_BRICK,
            currentAmount = 100,
            level = 3,
            occupier = new() { id = 9, name = "Nefertari the Patient" },
        }, frames: 60);
        var name = _map.Shown<WmUnitMarker>().Single(marker => marker.Tile == Near);
        // The long name makes the upper line wider than the line for the resource. A point at the
        // height of the lower line but below the end of the name is thus outside the marker.
        Vector2 end = TestRig.PointOf(name.m_plate.Transform.Child(1)), kind = TestRig.PointOf(name.m_subLabel);
        Assert.Equal((true, true, false), (name.Contains(end), name.Contains(kind), name.Contains(end with { Y = kind.Y })));
    }

    [Fact]
    public void The_selected_city_trades_its_plate_for_a_flag_and_is_let_go_when_it_is_removed()
    {
        _map.Report(City());
        _map.Get<WmEntitySelectedSignal>().Dispatch(Near.x, Near.y);
        // The flag has a level but no caption, hence the bare 7.
        Assert.Equal(["7"], _map.Plates());

        // If it is deselected out of view, it must not get a label that remains afterwards.
        _map.LookAt(new(300, 290));
        _map.Get<WmUnselectEntitySignal>().Dispatch();
        Assert.Empty(_map.Plates());
        _map.LookAt(Home);
        Assert.Equal(["SET | ‹b›Khalid 7"], _map.Plates());

        // The city is selected again, because removing it has to clear the selection as well as
        // the flag.
        _map.Get<WmEntitySelectedSignal>().Dispatch(Near.x, Near.y);
        _map.Report();
        Assert.False(_map.Get<IUiSelectionModel>().EntitySelected);
        Assert.Empty(_map.Plates());
    }

    [Fact]
    public void Plates_of_close_neighbours_do_not_cover_each_other()
    {
        var neighbour = City();
        neighbour.coordinates = At(Home + new IntVector2(1, 0));
        _map.Report(neighbour, frames: 30);
        var places = _map.Shown<WmPlate>().Where(p => p.Level.Length > 0).Select(TestRig.PointOf).ToList();
        Assert.Equal(2, places.Count);
        // One plate height is the least distance at which they do not overlap; the upper limit
        // keeps a plate from drifting away from its city.
        Assert.InRange(MathF.Abs(places[0].Y - places[1].Y), WmPlate.Height, 2 * WmPlate.Height);
    }

    [Fact]
    public void A_crowd_gets_its_plates_over_several_frames_and_none_that_has_left_meanwhile()
    {
        var crowd = new FakeMapContent(thingsPerKind: 0);
        for (int i = 0; i < 30; i++)
        {
            var monster = Monster();
            var tile = Home + new IntVector2(1 + i % 6, i / 6 - 2);
            monster.id = 1 + i;
            monster.coordinates = At(tile);
            crowd.Add(monster.id, new(tile.x, tile.y, 1, 1), monster);
        }
        ShowFirstPlates();
        Assert.InRange(_map.Plates().Length, 1, 15);
        // The crowd leaves while at least half of its plates are still waiting; these must not
        // appear afterwards.
        _map.Report();
        Assert.Empty(_map.Plates());
        ShowFirstPlates();
        _map.Rig.Step(6);
        Assert.Equal(30, _map.Plates().Length);

        void ShowFirstPlates()
        {
            ((FakeDynamicMapDataService)_map.Get<IDynamicMapDataService>()).Content = crowd;
            // The camera does not move, so this signal is needed to make the client ask for the
            // new content.
            _map.Get<WmForceViewportUpdateSignal>().Dispatch();
            // Stops at the first frame with a plate, when the rest of the crowd is still waiting.
            _map.Rig.StepUntil(() => _map.Plates().Length > 0);
        }
    }

    [Fact]
    public void A_teleported_city_stays_for_a_second_and_arrives_a_second_later()
    {
        var city = _map.Get<PlayerCityModel>();
        _map.Get<MapDataActivateTeleportSignal>().Dispatch();
        _map.Get<MapDataDeactivateTeleportSignal>().Dispatch(false);
        // The model already holds the new place, but the drawing stays at the old one after the
        // six frames of Report.
        city.Initialize(new() { city = new() { id = city.PlayerCityId, name = "Neferu" }, coordinates = At(Near), playerId = 7, palaceLevel = 14 }, _map.Now);
        _map.Report();
        Assert.Equal((1, 0), Drawn());
        _map.Rig.Step(150);
        Assert.Equal((0, 1), Drawn());
        // One plate alone: the old place must not keep a second one.
        Assert.Single(_map.Shown<WmPlate>(), plate => plate.Caption == "Neferu");

        (int, int) Drawn() => (_map.MeshesAt(Home).Length, _map.MeshesAt(Near).Length);
    }

    [Fact]
    public void A_monster_attacks_until_the_last_march_stops_and_its_model_comes_back_idle()
    {
        _map.Report(Monster(level: 8));
        var figure = Assert.Single(_map.Shown<WmMonster>());
        Assert.Equal((Near, Crocodile + "2"), (figure.GridPos, figure.m_renderer.SharedMesh!.Name));

        // Marches are told apart by their id: when 1 stops, 2 still fights, and the monster rests
        // only after 2 has stopped as well. The last entry leaves it attacking, so that the reuse
        // below starts from a state other than Idle.
        foreach (var (march, attacks, state) in new[]
        {
            (1, true, "Attack"),
            (2, true, "Attack"),
            (1, false, "Attack"),
            (2, false, "Idle"),
            (1, true, "Attack"),
        })
        {
            _map.Get<WmTroopsAttackingSignal>().Dispatch(march, Near, attacks);
            _map.Rig.Step(2);
            Assert.Equal(Animator.Hash(state), figure.Animator.CurrentState);
        }

        _map.Report();
        _map.Report(Monster(level: 14));
        // The same figure comes from the pool, and without a reset it would still be attacking.
        Assert.Same(figure, Assert.Single(_map.Shown<WmMonster>()));
        Assert.Equal(Animator.Hash("Idle"), figure.Animator.CurrentState);
    }

    /// <summary>
    /// With no health left, the object is still reported; it shows nothing or, if it becomes a
    /// shrine, the shrine's mesh.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true, "Worship1")]
    public void A_slain_monster_loses_figure_and_plate(bool becomesShrine, params string[] meshes)
    {
        _map.Report(Monster());
        Assert.Single(_map.Plates());
        _map.Report(Monster(health: 0, becomesShrine: becomesShrine));
        Assert.Empty(_map.Shown<WmMonster>());
        Assert.Empty(_map.Plates());
        Assert.Equal(meshes, _map.MeshesAt(Near));
    }

    [Fact]
    public void A_model_that_arrives_after_its_monster_has_gone_waits_in_the_pool()
    {
        var pools = Assert.Single(_map.Shown<WmPoolMgr>());
        var guardian = pools.GetMonsterRenderable();
        guardian.InitializeAsMarchGuardian(pools, new(), Crocodile, evolutionLevel: 5, Vector2.UnitX, WmAnimationState.Walk);
        Assert.False(guardian.FullyLoaded);
        // Released before its model has loaded; a model that arrives in the following frames must
        // not become visible.
        guardian.Release(pools);
        _map.Rig.Step(6);
        Assert.Empty(_map.Shown<WmMonster>());

        Assert.Same(guardian, pools.GetMonsterRenderable());
        guardian.InitializeAsMarchGuardian(pools, new(), Crocodile, evolutionLevel: 4, Vector2.UnitX, WmAnimationState.Walk);
        // No frame has passed since the call, so the model that arrived while the guardian lay in
        // the pool is used at once.
        var figure = Assert.Single(_map.Shown<WmMonster>());
        Assert.Equal((WmMonster.TROOP_TAG, Animator.Hash("Walk")), (figure.SceneObject.Tag, figure.Animator.CurrentState));
        Assert.True(Maths.SamePoint(Vector3.UnitX, figure.Transform.Forward));
    }

    [Theory]
    [InlineData(Crocodile, WmAnimationState.Walk, true)]
    [InlineData(Crocodile, WmAnimationState.Attack, true)]
    [InlineData(Crocodile, WmAnimationState.Idle, false)]
    [InlineData("MONSTER_ELEMENTAL_ICE_GENIE", WmAnimationState.Walk, false)]       // a floating figure
    public void Steps_and_blows_of_guardians_are_heard(string guardian, WmAnimationState state, bool isHeard)
    {
        var pools = Assert.Single(_map.Shown<WmPoolMgr>());
        pools.GetMonsterRenderable().InitializeAsMarchGuardian(pools, new(), guardian, evolutionLevel: 0, Vector2.UnitX, state);
        // The 60 frames of 0.05 seconds make three seconds, enough for a step or a blow; without a
        // sound the pitch stays at 1.
        _map.Rig.Step(60, dt: 0.05f);
        Assert.Equal(isHeard, Assert.Single(_map.Shown<FigureVoice>()).m_source.Pitch != 1);        // each sound has a random pitch
    }

    [Theory]
    [InlineData(Crocodile, 1)]
    [InlineData("NO_SUCH_GUARDIAN", 0)]
    public void A_shrine_shows_a_ghost_that_cannot_be_picked_until_it_is_depleted(string guardian, int ghosts)
    {
        _map.Report(Shrine(amount: 5));
        Assert.Equal(["Worship2"], _map.MeshesAt(Near));
        // A guardian that is not known costs the shrine only its ghost, not its mesh.
        Assert.Equal(ghosts, _map.Shown<WmMonster>().Count);
        Assert.Empty(_map.Shown<SphereCollider>());

        // The server still reports the shrine, so the amount of 0 alone has to remove it.
        _map.Report(Shrine(amount: 0));
        Assert.Empty(_map.MeshesAt(Near));
        Assert.Empty(_map.Shown<WmMonster>());
        Assert.Empty(_map.Plates());

        Resp.MapFarmingGround Shrine(int amount) => new()
        {
            id = 1,
            coordinates = At(Near),
            resource = (Shr.ResourceName)WmResourceType.Worship,
            currentAmount = amount,
            level = 4,
            requiredGuardianId = guardian,
            requiredGuardianEvolution = 5,
        };
    }

    [Fact]
    public void A_demolished_alliance_building_vanishes_with_its_plate()
    {
        _map.Report(Citadel(Shr.AllianceBuildingState.AllianceBuildingState_CONSTRUCTING));
        var panel = Assert.Single(_map.Shown<WmAllianceBuildingMarker>()).Transform;
        // The panel is still growing after the six frames of Report; the next 20 bring it to full
        // size.
        Assert.True(panel.LocalScale.X < 1);
        _map.Rig.Step(20);
        Assert.Equal(1, panel.LocalScale.X);
        _map.Report(Citadel(Shr.AllianceBuildingState.AllianceBuildingState_ACTIVE));
        _map.Rig.Step(20);
        Assert.Empty(_map.Shown<WmAllianceBuildingMarker>());
        // Keywords of the construction must be gone from the material: just IsEnemy and PLAIN may
        // remain.
        Assert.Empty(Assert.Single(_map.Shown<WmAllianceBuilding>()).m_buildingRenderer.SharedMaterial!.Keywords.Except(["IsEnemy", "PLAIN"]));

        _map.Report(Citadel(Shr.AllianceBuildingState.AllianceBuildingState_DEMOLISHED));
        Assert.Empty(_map.Shown<WmAllianceBuilding>());
        Assert.Empty(_map.Plates());

        static Resp.MapAllianceBuilding Citadel(Shr.AllianceBuildingState state) => new()
        {
            id = 1,
            type = Shr.AllianceBuildingType.AllianceBuildingType_CITADEL,
            level = 1,
            state = state,
            lowerLeftCoordinate = At(Near),
            upperRightCoordinate = At(Near + new IntVector2(1, 1)),
        };
    }

    [Fact]
    public void Loot_shows_the_picture_of_its_reward()
    {
        _map.Get<WmMonsterTriggerDisplayChangesSignal>()
            .Dispatch(Near, new(WmEntityChangeType.ResourceImageOnly, Near, m_category: "RESOURCE", m_type: "FOOD"));
        _map.Rig.Step(10);
        Assert.True(Assert.Single(_map.Shown<WmLootEffect>()).m_itemIcon.m_image.IsActiveAndEnabled);
    }

    [Fact]
    public void Loot_rises_equally_far_at_every_frame_rate_and_is_gone_after_two_seconds()
    {
        // Both runs last 1.5 seconds, with steps of 1/30 and 1/144 of a second, and may differ by
        // 0.03.
        Assert.Equal(Rise(frames: 45), Rise(frames: 216), tolerance: 0.03f);

        float Rise(int frames)
        {
            _map.Get<WmMonsterTriggerDisplayChangesSignal>().Dispatch(Near, new(WmEntityChangeType.CustomText, Near, "+250"));
            var loot = Assert.Single(_map.Shown<WmLootEffect>());
            float start = loot.Position.Y;
            _map.Rig.Step(frames, 1.5f / frames);
            float rise = loot.Position.Y - start;
            Assert.True(rise > 0.5f);
            // The loot must be gone before Rise runs again, or Assert.Single would find two.
            _map.Rig.Step(31);
            Assert.Empty(_map.Shown<WmLootEffect>());
            return rise;
        }
    }

    /// <summary>
    /// A foreign player in a foreign alliance, which is why the city is tinted as hostile.
    /// </summary>
    static Resp.MapCity City(int level = 7, long shieldUntil = 0, long burningUntil = 0) => new()
    {
        city = new() { id = 1, name = "<b>Khalid", shieldActiveUntil = shieldUntil, burningUntil = burningUntil },
        coordinates = At(Near),
        playerInfo = new() { id = 99, name = "Khalid", palaceLevel = level, alliance = new() { id = 2, name = "Sons of Set", tag = "SET" } },
    };

    static Resp.MapMonster Monster(int level = 1, int health = 100, bool becomesShrine = false) =>
        new() { id = 1, coordinates = At(Near), monsterIdentifier = Crocodile, level = level, healthPercentage = health, becomesShrine = becomesShrine };
}
