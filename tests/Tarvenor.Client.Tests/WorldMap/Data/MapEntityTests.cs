/*
 * Checks how the map's data models turn server answers into entities, and which signals they send
 * when a later answer differs. Most tests load Sample through WmDataModel.Initialize, load a
 * changed copy, and then read the journal, the shown ids or the models of the rig. Others cover
 * territories, marches, monsters and farming grounds, and feed the model concerned with small
 * answers of their own. The constructor sets the visible rectangle first, so each test starts with
 * a view that covers the sample.
 */
using Tarvenor.Model.Marches;
using Tarvenor.Vocabulary;
using Tarvenor.WorldMap.Data;
using static Tarvenor.Client.Tests.WorldMap.Data.MapDataRig;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Client.Tests.WorldMap.Data;

public sealed class MapEntityTests : IDisposable
{
    /// <summary>
    /// Attribute arguments must be constants, so the test data names a change and the delegate is
    /// looked up here. Each delegate edits the answer it is given, which must therefore be a fresh
    /// one.
    /// </summary>
    static readonly Dictionary<string, Action<Resp.Viewport>> s_changes = new()
    {
        ["nothing"] = _ => { },
        ["city power"] = view => view.mapCities[0].city!.power++,
        ["palace level"] = view => view.mapCities[0].playerInfo!.palaceLevel++,
        ["alliance tag"] = view => view.mapCities[0].playerInfo!.alliance!.tag = "NEW",
        ["another city"] = view => view.mapCities[0].city!.id = 9,
        ["city moved"] = view => view.mapCities[0].coordinates = At(30, 30),
        ["monster hurt"] = view => view.monsters[0].healthPercentage = 30,
        ["monster killed"] = view => view.monsters[0].healthPercentage = 0,
        ["monster gone"] = view => view.monsters.Clear(),
        ["ground gathered"] = view => view.farmingGrounds[0].currentAmount = 1,
        ["ground empty"] = view => view.farmingGrounds[0].currentAmount = 0,
        ["last apostate"] = view => view.dungeons[0].lastApostate = true,
        ["building grows"] = view => view.allianceBuildings[0].constructionPoints++,
        ["building invaded"] = view => view.allianceBuildings[0].invaderAllianceInfo = new() { id = 9 },
        ["one twice, one gone"] = view =>
        {
            // City 1 is appended again and city 2 then removed, so the answer holds city 1 twice.
            // The repetition must not be announced; only the loss of city 2 is.
            view.mapCities.Add(view.mapCities[0]);
            view.mapCities.RemoveAt(1);
        },
    };

    readonly MapDataRig _map = new();

    public MapEntityTests() => _map.Model.UpdateVisibleRect(new(0, 0, 100, 100));

    public void Dispose() => _map.Dispose();

    /// <summary>
    /// "~" stands for changed data and "!" for a change that also needs a new figure: a monster
    /// falling from 40 to 30 percent is "~3", but at 0 it is "!3". A changed alliance tag sends
    /// nothing. Another city on the same tile removes the old one first, while a moved city is
    /// added on its new tile before it leaves the old one.
    /// </summary>
    [Theory]
    [InlineData("nothing", "")]
    [InlineData("city power", "~1")]
    [InlineData("palace level", "!1")]
    [InlineData("alliance tag", "")]
    [InlineData("another city", "-1 +9")]
    [InlineData("city moved", "+1 -1")]
    [InlineData("monster hurt", "~3")]
    [InlineData("monster killed", "!3")]
    [InlineData("monster gone", "-3")]
    [InlineData("ground gathered", "~4")]
    [InlineData("ground empty", "!4")]
    [InlineData("last apostate", "~5")]
    [InlineData("building grows", "!6")]
    [InlineData("building invaded", "~6")]
    [InlineData("one twice, one gone", "-2")]
    public void A_full_answer_announces_what_changed_once(string change, string signals)
    {
        _map.Model.Initialize(Sample());
        // The additions of the first load are dropped, so the journal holds only what the change
        // causes.
        _map.Journal.Clear();
        // The second round sends an equal answer in new objects and must add no signal. Each round
        // edits its own sample; otherwise an increment such as power++ would count twice and look
        // like another change.
        for (int i = 0; i < 2; i++)
        {
            var next = Sample();
            s_changes[change](next);
            _map.Model.Initialize(next);
        }
        Assert.Equal(signals, string.Join(' ', _map.Journal));
    }

    [Fact]
    public void A_thing_of_another_kind_takes_over_a_tile()
    {
        _map.Model.Initialize(Sample());
        // City 9 lands on the tile of monster 3. The monster has to go although the partial update
        // does not mention it, and the other entities stay.
        _map.Model.PartialUpdate(new() { viewport = [new() { mapCities = [new() { city = new() { id = 9 }, coordinates = At(12, 10) }] }] });

        Assert.Null(_map.Model.MonsterDataModel.GetMonster(12, 10));
        Assert.Equal([1, 2, 4, 5, 6, 9], _map.Shown.Order());
    }

    [Fact]
    public void A_broken_record_costs_only_itself()
    {
        var answer = Sample();
        // One record lacks its coordinates, the other its city. Both stand before the good ones,
        // so reading must go on after a failure for the rest to appear. Each leaves one error.
        answer.mapCities.Insert(0, new() { city = new() { id = 8 } });
        answer.mapCities.Insert(0, new() { coordinates = At(1, 1) });
        _map.Model.Initialize(answer);

        Assert.Equal([1, 2, 3, 4, 5, 6], _map.Shown.Order());
        Assert.Equal(2, _map.Features.Errors.Count);
        _map.Features.Errors.Clear();
    }

    [Fact]
    public void A_building_is_found_on_each_of_its_tiles_while_it_stands_there()
    {
        var buildings = _map.Model.AllianceBuildingDataModel;
        _map.Model.Initialize(Sample());
        // Both corners belong to the building, which covers x 20 to 22 and y 20 to 21. The last
        // two tiles lie just beyond its right and upper edge.
        Assert.Equal([true, true, false, false], Found());

        var shrunk = Sample();
        shrunk.allianceBuildings[0].level++;
        // The building shrinks to the single tile (20, 20), so its entry on (22, 21) must
        // disappear as well.
        shrunk.allianceBuildings[0].upperRightCoordinate = At(20, 20);
        _map.Model.Initialize(shrunk);
        Assert.Equal([true, false, false, false], Found());

        // The full size is loaded again, so that clearing has several tiles to forget.
        _map.Model.Initialize(Sample());
        _map.Model.ClearAll(WmEntityObservers.ModelView);
        Assert.Equal([false, false, false, false], Found());

        // A local function, so each call asks the model for its present state.
        bool[] Found() => [.. new[] { (20, 20), (22, 21), (23, 20), (20, 22) }.Select(tile => buildings.HasPointOfInterest(tile.Item1, tile.Item2))];
    }

    [Fact]
    public void A_building_that_reaches_in_from_outside_the_tree_is_cleared_with_the_rest()
    {
        // The view begins at x 256, but the building's lower left corner is at 255. Clearing must
        // still reach it, although it starts outside.
        _map.Model.UpdateVisibleRect(new(256, 0, 200, 100));
        _map.Model.Initialize(new() { allianceBuildings = [new() { id = 6, lowerLeftCoordinate = At(255, 20), upperRightCoordinate = At(257, 22) }] });
        Assert.Equal([6], _map.Shown);

        _map.Model.ClearAll(WmEntityObservers.ModelView);
        Assert.Empty(_map.Shown);
    }

    [Fact]
    public void The_data_covers_a_tile_only_while_it_is_current()
    {
        _map.Model.Initialize(Sample());
        // The answer ends at 99, and that edge no longer counts: 98 is covered, 99 is not.
        Assert.Equal((true, false), (_map.Model.Contains(98, 98), _map.Model.Contains(99, 99)));
        _map.Model.Invalidate();
        Assert.False(_map.Model.Contains(98, 98));

        // Loading makes the data current again, so the last check shows the effect of ClearAll
        // alone and not of Invalidate.
        _map.Model.Initialize(Sample());
        _map.Model.ClearAll(WmEntityObservers.ModelView);
        Assert.False(_map.Model.Contains(98, 98));
    }

    /// <summary>
    /// The lower order wins, whichever claim comes first in the list. With equal orders the first
    /// claim keeps the tile.
    /// </summary>
    [Theory]
    [InlineData(5, 3, 2)]
    [InlineData(3, 5, 1)]
    [InlineData(4, 4, 1)]
    public void The_older_territory_holds_a_shared_tile(long firstOrder, long secondOrder, int owner)
    {
        var regions = _map.Model.AllianceRegionsModel;
        // The claims share only the tile (12, 11): the first covers x 10 to 12 and y 10 to 11, the
        // second x 12 to 14 and y 11 to 14.
        regions.SetAllianceBuildings([Claim(1, At(10, 10), At(12, 11), firstOrder), Claim(2, At(12, 11), At(14, 14), secondOrder)], clear: true);

        Assert.Equal(owner, regions.GetRegionAtCoordinate(12, 11)!.m_objectWithRegion.OwnerId);
        // The result has one entry for each tile from x 9 to 15, with null where nobody owns it.
        // The second claim is missing because it starts one row higher, at y 11.
        Assert.Equal([null, 1, 1, 1, null, null, null], regions.GetRegionsInRect(new(9, 10, 7, 1)).Select(region => region?.m_objectWithRegion.OwnerId));

        static Resp.MapAllianceBuilding Claim(int alliance, Shr.Coordinates from, Shr.Coordinates to, long order) => new()
        {
            id = alliance,
            allianceInfo = new() { id = alliance },
            territories = [new() { lowerLeftCoordinate = from, upperRightCoordinate = to, order = order }],
        };
    }

    /// <summary>
    /// Types without a counterpart do not throw. A returning repair has its own type on the map but
    /// becomes the general Returning for the interface, and a plain attack becomes Invalid.
    /// </summary>
    [Theory]
    [InlineData(MarchType_RALLY_ATTACK, WmMarchType.RallyAttack, UiMarchType.RallyAttack, false)]
    [InlineData(MarchType_RETURNING_ESPIONAGE, WmMarchType.ReturningEspionage, UiMarchType.ReturningEspionage, true)]
    [InlineData(MarchType_RETURNING_REPAIR, WmMarchType.ReturningRepair, UiMarchType.Returning, true)]
    [InlineData(MarchType_ATTACK, WmMarchType.Invalid, UiMarchType.Invalid, false)]
    public void March_types_convert_by_name(Shr.MarchType wire, WmMarchType map, UiMarchType shown, bool isReturning) =>
        Assert.Equal(
            (map, shown, isReturning), (MapDataMarch.ConvertMarchType(wire), MapDataMarch.ConvertMarchType(map), WmMarchDataModel.IsReturningMarch(map)));

    [Fact]
    public void A_rally_gets_a_new_route_when_it_sets_out_and_keeps_it_when_it_is_hurried()
    {
        var marches = _map.Model.MarchDataModel;
        // The rig does not listen to marches, so this test records them itself. An update notes
        // the arrival time instead of the id, which tells it apart from the other entries.
        _map.Get<WmMarchAddedSignal>().AddListener((march, _) => _map.Journal.Add($"+{march.Id}"));
        _map.Get<WmMarchUpdatedSignal>().AddListener(march => _map.Journal.Add($"~{march.ArrivalAt}"));
        _map.Get<WmMarchRemovedSignal>().AddListener((march, _) => _map.Journal.Add($"-{march.Id}"));

        // At -1 the rally is added. The arrival at 500 replaces it, giving -1 and +1, the earlier
        // arrival at 400 only updates it, and the repeated 400 sends nothing. The supporting march
        // without an arrival never appears.
        foreach (long arrival in new long[] { -1, 500, 400, 400 })
            marches.Refresh(new() { marches = [March(1, MarchType_RALLY_ATTACK, arrival), March(2, MarchType_RALLY_SUPPORT, -1)] }, increaseUpdateIndex: true);

        Assert.Equal(["+1", "-1", "+1", "~400"], _map.Journal);

        static Resp.March March(long id, Shr.MarchType type, long arrival) =>
            new() { id = id, marchType = type, arrivalAt = arrival, origin = At(1, 1), target = At(9, 9) };
    }

    /// <summary>
    /// The weights fit the square of level times distance: level 2 at 4 tiles gives 64, which beats
    /// 100. In the last row the nearer monster has no health left, so it is passed over despite its
    /// low weight.
    /// </summary>
    [Theory]
    [InlineData(2, 6, 100, 1)]      // level 1 at 10 tiles has a weight of 100, and level 2 at 6 tiles of 144
    [InlineData(2, 4, 100, 2)]
    [InlineData(1, 1, 0, 1)]
    public void The_easiest_monster_is_low_near_and_alive(int level, int distance, double health, long expected)
    {
        _map.Model.Initialize(new()
        {
            monsters =
            [
                new() { id = 1, level = 1, healthPercentage = 100, coordinates = At(60, 50) },
                new() { id = 2, level = level, healthPercentage = health, coordinates = At(50, 50 + distance) },
            ],
        });
        Assert.Equal(expected, _map.Model.MonsterDataModel.GetClosestLowestLevelMonster(50, 50)!.Id);
    }

    /// <summary>
    /// Level 0 uses the first row of the table, where 4 is the highest of 4 and 2, and level 9 uses
    /// the last row. The second CROC entry has no table and must not replace the first. A type
    /// without a table, or an unknown one, yields 0.
    /// </summary>
    [Theory]
    [InlineData("CROC", 0, 4)]
    [InlineData("CROC", 9, 7)]
    [InlineData("EMPTY", 1, 0)]
    [InlineData("UNKNOWN", 1, 0)]
    public void Loot_levels_are_clamped_into_the_table(string type, int level, int material)
    {
        _map.Model.MonsterDataModel.InitializeStaticData(new()
        {
            monsterAttackLootByMonster =
            [
                new() { monsterType = "CROC", lootTable = [new() { materialAmount = [4, 2] }, new() { materialAmount = [7] }] },
                new() { monsterType = "CROC" },
                new() { monsterType = "EMPTY" },
            ],
        });
        Assert.Equal(material, _map.Model.MonsterDataModel.GetHighestMaterialLootAmount(type, level));
    }

    [Fact]
    public void A_ground_informs_the_marches_to_it_and_its_change_drops_those_of_a_foreign_occupier()
    {
        var marches = _map.Get<ExtendedMarchModel>();
        // All three marches head for the tile (13, 10), but only the first names ground 4 as its
        // target. The third belongs to another player.
        marches.Initialize([Gatherer(1, player: 77, target: 4), Gatherer(2, player: 77, target: 8), Gatherer(3, player: 78, target: 8)]);
        // The pushed ground names no occupier, so the 77 expected below has to come from the march
        // itself. March 2, with target id 8, learns nothing from it.
        _map.Features.Push<IDynamicMapDataService>(new Resp.MapFarmingGround { id = 4, currentAmount = 300 });
        Assert.Equal((300, 77), (marches.GetFarmingGroundInfoIfLoaded(1)!.CurrentAmount, marches.GetFarmingGroundInfoIfLoaded(1)!.OccupierId));
        Assert.Null(marches.GetFarmingGroundInfoIfLoaded(2));

        // The ground is first loaded without an occupier, so that the next answer counts as a
        // change. Player 77 then loses march 2 as well as march 1, despite its other target id,
        // while march 3 of player 78 stays.
        _map.Model.Initialize(Sample());
        var occupied = Sample();
        occupied.farmingGrounds[0].occupier = new() { id = 77, name = "Bek" };
        _map.Model.Initialize(occupied);
        Assert.Equal([3], new long[] { 1, 2, 3 }.Where(id => marches.Get(id) != null));

        static Resp.ExtendedMarch Gatherer(long id, int player, long target) =>
            new() { targetId = target, march = new() { id = id, player = new() { id = player }, target = At(13, 10) } };
    }

    /// <summary>
    /// Builds new objects on each call, so a test can edit one answer without touching an earlier
    /// one. The ids differ across all kinds, because the rig tracks shown entities by id alone.
    /// Only the first city has a player, which the changes to palace level and alliance tag rely
    /// on.
    /// </summary>
    static Resp.Viewport Sample() => new()
    {
        viewport = new() { maxX = 99, maxY = 99 },
        mapCities =
        [
            new() { city = new() { id = 1 }, coordinates = At(10, 10), playerInfo = new() { id = 5, alliance = new() { id = 3, tag = "RED" } } },
            new() { city = new() { id = 2 }, coordinates = At(11, 10) },
        ],
        monsters = [new() { id = 3, coordinates = At(12, 10), healthPercentage = 40 }],
        farmingGrounds = [new() { id = 4, coordinates = At(13, 10), currentAmount = 500 }],
        dungeons = [new() { id = 5, coordinates = At(14, 10) }],
        allianceBuildings = [new() { id = 6, lowerLeftCoordinate = At(20, 20), upperRightCoordinate = At(22, 21) }],
    };
}
