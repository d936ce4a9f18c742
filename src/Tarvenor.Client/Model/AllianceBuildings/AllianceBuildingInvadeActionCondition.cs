namespace Tarvenor.Model.AllianceBuildings;

/// Everybody else attacks, unless he has invaded the building already.
public sealed class AllianceBuildingInvadeActionCondition : IAllianceBuildingActionCondition
{
    public bool IsValid(AllianceBuildingInfo info, int allianceId) =>
        info.IsActionPossible(AllianceBuildingAction.Attack) && !info.IsOwner(allianceId) && !info.IsInvader(allianceId);
}
