namespace Tarvenor.Model.AllianceBuildings;

/// The owners build.
public sealed class AllianceBuildingConstructActionCondition : IAllianceBuildingActionCondition
{
    public bool IsValid(AllianceBuildingInfo info, int allianceId) =>
        info.IsActionPossible(AllianceBuildingAction.Construct) && info.IsOwner(allianceId);
}
