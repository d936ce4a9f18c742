namespace Tarvenor.Model.AllianceBuildings;

/// The owners gather.
public sealed class AllianceBuildingFarmActionCondition : IAllianceBuildingActionCondition
{
    public bool IsValid(AllianceBuildingInfo info, int allianceId) =>
        info.IsActionPossible(AllianceBuildingAction.Farm) && info.IsOwner(allianceId);
}
