/*
 * Holds if Repair is among the possible actions and the given alliance owns the building.
 */
namespace Tarvenor.Model.AllianceBuildings;

/// <summary>The owners repair.</summary>
public sealed class AllianceBuildingRepairActionCondition : IAllianceBuildingActionCondition
{
    public bool IsValid(AllianceBuildingInfo info, int allianceId) =>
        info.IsActionPossible(AllianceBuildingAction.Repair) && info.IsOwner(allianceId);
}
