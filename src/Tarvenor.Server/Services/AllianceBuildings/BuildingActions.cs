using Tarvenor.Server.Services.Maps;
using static Tarvenor.Proto.Shared.AllianceBuildingAction;
using static Tarvenor.Proto.Shared.AllianceBuildingState;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// What can be done at a building of an alliance. Clients show their buttons by it, and marches are refused by it.
static class BuildingActions
{
    /// <param name="side">The alliance of whoever asks; 0 for none.</param>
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
            // By the second one, members of the alliance see that nobody guards the citadel.
            AllianceBuildingState_ACTIVE when AllianceBuildingBook.IsCitadel(building) => [AllianceBuildingAction_GARRISON, AllianceBuildingAction_ATTACK],
            AllianceBuildingState_ACTIVE => [AllianceBuildingAction_FARM],
            _ => [],
        };
    }
}
