/*
 * Holds if Garrison is among the possible actions and the alliance is the building's owner.
 */
namespace Tarvenor.Model.AllianceBuildings;

/// <summary>The owners defend.</summary>
public sealed class AllianceBuildingGarrisonActionCondition : IAllianceBuildingActionCondition
{
    public bool IsValid(AllianceBuildingInfo info, int allianceId) =>
        info.IsActionPossible(AllianceBuildingAction.Garrison) && info.IsOwner(allianceId);
}
