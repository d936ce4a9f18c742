namespace Tarvenor.Model.AllianceBuildings;

/// The invaders tear down.
public sealed class AllianceBuildingDestructActionCondition : IAllianceBuildingActionCondition
{
    public bool IsValid(AllianceBuildingInfo info, int allianceId) =>
        info.IsActionPossible(AllianceBuildingAction.Destruct) && info.IsInvader(allianceId);
}
