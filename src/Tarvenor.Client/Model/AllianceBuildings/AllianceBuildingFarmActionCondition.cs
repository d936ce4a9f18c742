/*
 * Holds if Farm is among the possible actions and the given alliance owns the building.
 */
namespace Tarvenor.Model.AllianceBuildings;

/// <summary>The owners gather.</summary>
public sealed class AllianceBuildingFarmActionCondition : IAllianceBuildingActionCondition
{
    public bool IsValid(AllianceBuildingInfo info, int allianceId) =>
        info.IsActionPossible(AllianceBuildingAction.Farm) && info.IsOwner(allianceId);
}
