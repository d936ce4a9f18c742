/*
 * Tests the tree of divine powers, both its layout and the state that a screen shows for a power.
 * The constructor loads the definitions, and Researched then initializes the model with the
 * player's powers, which has to happen before anything is asked. Two tests walk through all groups
 * and rows, one through the provider and one through the tree itself. The last one sets up
 * buildings and at most one other power and compares the state flags.
 */
using Tarvenor.Client.Tests.Model;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.DivinePowers;
using Tarvenor.Server.StaticData;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Data.Powers;
using Tarvenor.Vocabulary;
using static Tarvenor.Proto.Shared.DivinePowerGroup;
using static Tarvenor.Ui.Data.Powers.DivinePowerState;

namespace Tarvenor.Client.Tests.Ui.Data;

/// <summary>Uses the game server's definitions.</summary>
public sealed class DivinePowersTests : IDisposable
{
    readonly FeatureRig _rig = new(serverTime: 1000);

    public DivinePowersTests() => _rig.Get<StartupDataModel>().Initialize(StaticDataBuilder.Build(new(1)), "");

    IDivinePowersDataProvider Powers => _rig.Get<IUiLogicData>().DivinePowersDataProvider;

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Each_power_has_one_place_below_those_that_it_needs()
    {
        Researched();
        var places = new HashSet<string>();
        List<string> parents = [];
        foreach (var group in Enum.GetValues<UiDivinePowerGroup>())
            for (int row = 0; row < Powers.GetRowCount(group); row++)
                for (int index = 0; index < Powers.GetCount(group, row); index++)
                {
                    string id = Powers.GetId(group, row, index)!;
                    // Add returns false for an id that was seen before, so a power with two places
                    // fails here.
                    Assert.True(places.Add(id));
                    Powers.GetIndexInfo(id, out var foundGroup, out int foundRow, out int foundIndex);
                    Assert.Equal((group, row, index), (foundGroup, foundRow, foundIndex));
                    // Parents are asked level by level until GetParentIds returns false, and those
                    // of each level must be in a row above.
                    for (int level = 0; Powers.GetParentIds(parents, id, level); level++)
                        Assert.All(parents, parent => Assert.True(Powers.GetDivinePowerRow(parent) < row));
                }
        // Since no id occurs twice, equal counts mean that no power of the tree lacks a place.
        Assert.Equal(_rig.Get<DivinePowersModel>().Tree.All.Count, places.Count);
    }

    /// <summary>The screen has space for four powers per row, and draws connectors only between adjacent rows.</summary>
    [Fact]
    public void Rows_fit_the_screen_and_connectors_do_not_cross()
    {
        Researched();
        var tree = _rig.Get<DivinePowersModel>().Tree;
        foreach (var row in Enum.GetValues<UiDivinePowerGroup>().SelectMany(tree.Rows))
        {
            Assert.InRange(row.Count, 1, 4);
            // Only the parents for the first level are checked. A row without parents passes, as
            // there is nothing to compare.
            var parents = row.SelectMany(power => power.Parents[0]).Select(parent => parent.Power).ToList();
            Assert.All(parents, parent => Assert.Equal(row[0].Row - 1, parent.Row));
            // Read from left to right, the parents' places must not decrease: 0, 0, 2 is fine, but
            // 1, 0 would cross two connectors.
            Assert.Equal(parents.Select(parent => parent.IndexInRow).Order(), parents.Select(parent => parent.IndexInRow));
        }
    }

    /// <summary>The temple has level 5.</summary>
    [Theory]
    [InlineData("DP_TROOP_ATTACK_1", "", 0, false, CanStartResearch | CanInstantResearch)]
    [InlineData("DP_TROOP_ATTACK_1", "DP_TRAIN_SPEED_1", 0, true, OtherInResearch | CanInstantResearch)]
    [InlineData("DP_TRAIN_SPEED_1", "DP_TRAIN_SPEED_1", 0, true, InResearch)]
    [InlineData("DP_TRAIN_SPEED_1", "DP_TRAIN_SPEED_1", 5, false, Finished)]
    [InlineData("DP_TROOP_T2_DAMAGER", "", 0, false, LockedByDependency)]
    [InlineData("DP_TROOP_T2_DAMAGER", "DP_INFANTRY_ATTACK_1", 1, false, CanStartResearch | CanInstantResearch)]
    [InlineData("DP_TROOP_T4_RANGED", "", 0, false, LockedByLevel | LockedByDependency)]
    public void States_tell_what_is_in_the_way(string id, string other, int level, bool isUnderWay, DivinePowerState expected)
    {
        // A temple of level 5 is too low for DP_TROOP_T4_RANGED, which is therefore locked by
        // level as well as by its missing parents.
        _rig.Get<BuildingsModel>()
            .Initialize([Building(1, Shr.BuildingType.BuildingType_PALACE, 10), Building(2, Shr.BuildingType.BuildingType_TEMPLE_OF_WAR, 5)]);
        // The other power may be the tested one itself. Level 0 under way means that its first
        // level is being researched, and DP_TRAIN_SPEED_1 is finished at level 5. Research of
        // another power prevents a normal start but not an instant one.
        if (other == "") Researched();
        else Researched(new Resp.ActiveDivinePower
        {
            id = other,
            divinePowerGroup = DivinePowerGroup_WARFARE,
            currentLevel = level,
            levelChange = isUnderWay ? new() { startedAt = 900, doneAt = 1300 } : null,
        });
        Assert.Equal(expected, Powers.GetDivinePowerState(id, UiDivinePowerGroup.War));
        // From 900 to 1300, with the time at 1000, 300 seconds remain and a quarter is done.
        if (isUnderWay) Assert.Equal((other, 300, 0.25f), (Powers.GetResearchingDivinePowerId(), Powers.GetRemainingSeconds(other), Powers.GetProgress(other)));
    }

    /// <summary>
    /// Called without powers, it sets up the tree with nothing researched. It reads the
    /// definitions, so they must already be loaded.
    /// </summary>
    void Researched(params Resp.ActiveDivinePower[] powers) => _rig.Get<DivinePowersModel>().Initialize([.. powers], null, _rig.Get<StartupDataModel>(), null);

    static Resp.Building Building(int slot, Shr.BuildingType type, int level) =>
        new() { buildingId = slot, slotId = slot, buildingType = type, level = level, cityBuildingState = Shr.CityBuildingState.CityBuildingState_IDLE };
}
