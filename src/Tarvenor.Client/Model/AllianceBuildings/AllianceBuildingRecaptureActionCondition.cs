namespace Tarvenor.Model.AllianceBuildings;

/// <summary>The owners take back what was invaded.</summary>
public sealed class AllianceBuildingRecaptureActionCondition : IAllianceBuildingActionCondition
{
    public bool IsValid(AllianceBuildingInfo info, int allianceId) =>
        info.IsActionPossible(AllianceBuildingAction.Recapture) && info.IsOwner(allianceId);
}
