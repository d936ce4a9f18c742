namespace Tarvenor.Model.AllianceBuildings;

/// The owners repair.
public sealed class AllianceBuildingRepairActionCondition : IAllianceBuildingActionCondition
{
    public bool IsValid(AllianceBuildingInfo info, int allianceId) =>
        info.IsActionPossible(AllianceBuildingAction.Repair) && info.IsOwner(allianceId);
}
