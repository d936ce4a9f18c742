namespace Tarvenor.Model.AllianceBuildings;

/// The owners defend.
public sealed class AllianceBuildingGarrisonActionCondition : IAllianceBuildingActionCondition
{
    public bool IsValid(AllianceBuildingInfo info, int allianceId) =>
        info.IsActionPossible(AllianceBuildingAction.Garrison) && info.IsOwner(allianceId);
}
