namespace Tarvenor.Model.AllianceBuildings;

/// <summary>Everybody else attacks, unless he has invaded the building already.</summary>
public sealed class AllianceBuildingInvadeActionCondition : IAllianceBuildingActionCondition
{
    public bool IsValid(AllianceBuildingInfo info, int allianceId) =>
        info.IsActionPossible(AllianceBuildingAction.Attack) && !info.IsOwner(allianceId) && !info.IsInvader(allianceId);
}
