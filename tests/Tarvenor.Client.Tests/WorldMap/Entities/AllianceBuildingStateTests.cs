/*
 * Checks how the state reported for an alliance building and the progress of its construction
 * points combine into the state shown on the map.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.WorldMap.Entities;

namespace Tarvenor.Client.Tests.WorldMap.Entities;

public sealed class AllianceBuildingStateTests
{
    /// <summary>
    /// With a rate of 0 the points decide: 5 mean paused work, 0 construction that has not begun.
    /// An invaded building is shown as being destroyed while it has points left to lose at -2 per
    /// second.
    /// </summary>
    [Theory]
    [InlineData(AllianceBuildingState.Constructing, 0, 0, WmAllianceBuildingState.WaitingForConstruction)]
    [InlineData(AllianceBuildingState.Constructing, 0, 5, WmAllianceBuildingState.ConstructionPaused)]
    [InlineData(AllianceBuildingState.Constructing, 2, 0, WmAllianceBuildingState.Constructing)]
    [InlineData(AllianceBuildingState.Invaded, -2, 5, WmAllianceBuildingState.Destructing)]
    [InlineData(AllianceBuildingState.Invaded, -2, 0, WmAllianceBuildingState.Invaded)]
    [InlineData(AllianceBuildingState.Repairing, 0, 5, WmAllianceBuildingState.RepairingPaused)]
    [InlineData(AllianceBuildingState.Invalid, 0, 0, WmAllianceBuildingState.Active)]
    public void The_shown_state_depends_on_whether_work_goes_on(AllianceBuildingState state, double perSecond, double points, WmAllianceBuildingState shown)
    {
        var info = new AllianceBuildingStateInfo { State = state, ConstructionPointsPerSecond = perSecond, ConstructionPoints = points };
        Assert.Equal(shown, WmAllianceBuildingStateCalculator.GetState(info));
        // Build mode overrides each of these combinations.
        Assert.Equal(WmAllianceBuildingState.BuildMode, WmAllianceBuildingStateCalculator.GetState(info with { IsBuildMode = true }));
    }
}
