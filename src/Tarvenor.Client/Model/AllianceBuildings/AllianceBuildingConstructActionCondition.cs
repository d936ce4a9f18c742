/*
 * Holds if Construct is among the building's possible actions and the given alliance owns it.
 */
namespace Tarvenor.Model.AllianceBuildings;

/// <summary>The owners build.</summary>
public sealed class AllianceBuildingConstructActionCondition : IAllianceBuildingActionCondition
{
    public bool IsValid(AllianceBuildingInfo info, int allianceId) =>
        info.IsActionPossible(AllianceBuildingAction.Construct) && info.IsOwner(allianceId);
}
