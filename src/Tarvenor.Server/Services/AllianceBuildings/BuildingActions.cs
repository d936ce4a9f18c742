using Tarvenor.Server.Services.Maps;
using static Tarvenor.Proto.Shared.AllianceBuildingAction;
using static Tarvenor.Proto.Shared.AllianceBuildingState;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>The possible actions at an alliance building. Clients show buttons for them, and all other marches are refused.</summary>
static class BuildingActions
{
    /// <param name="side">The alliance of the requesting player; 0 for none.</param>
    public static Shr.AllianceBuildingAction[] For(MapThingRow building, int side)
    {
        var site = building.Site!;
        if (site.HasInvaders && side == site.InvaderId) return [AllianceBuildingAction_DESTRUCT];
        if (side != site.AllianceId) return site.IsConstructed ? [AllianceBuildingAction_ATTACK] : [];
        return site.State switch
        {
            AllianceBuildingState_CONSTRUCTING => [AllianceBuildingAction_CONSTRUCT],
            AllianceBuildingState_REPAIRING => [AllianceBuildingAction_REPAIR],
            AllianceBuildingState_INVADED => [AllianceBuildingAction_RECAPTURE],
            // The second action tells members that the citadel has no guards.
            AllianceBuildingState_ACTIVE when AllianceBuildingBook.IsCitadel(building) => [AllianceBuildingAction_GARRISON, AllianceBuildingAction_ATTACK],
            AllianceBuildingState_ACTIVE => [AllianceBuildingAction_FARM],
            _ => [],
        };
    }
}
