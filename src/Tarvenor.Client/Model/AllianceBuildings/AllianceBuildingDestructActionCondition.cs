/*
 * Holds if Destruct is possible and the alliance is the invader; owning the building is not
 * enough.
 */
namespace Tarvenor.Model.AllianceBuildings;

/// <summary>The invaders tear down.</summary>
public sealed class AllianceBuildingDestructActionCondition : IAllianceBuildingActionCondition
{
    public bool IsValid(AllianceBuildingInfo info, int allianceId) =>
        info.IsActionPossible(AllianceBuildingAction.Destruct) && info.IsInvader(allianceId);
}
