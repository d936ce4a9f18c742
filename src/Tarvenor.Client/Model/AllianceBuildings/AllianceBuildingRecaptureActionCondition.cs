namespace Tarvenor.Model.AllianceBuildings;

/// The owners take back what was invaded.
public sealed class AllianceBuildingRecaptureActionCondition : IAllianceBuildingActionCondition
{
    public bool IsValid(AllianceBuildingInfo info, int allianceId) =>
        info.IsActionPossible(AllianceBuildingAction.Recapture) && info.IsOwner(allianceId);
}
