/*
 * Lists the marches to an alliance building and tells whether another may be sent. The list comes
 * from the base class, with the building's id as the point of interest. CanSendMarch judges by the
 * building's state, and GetTroopCapacity supplies the limit after modifiers.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Data.Modifiers;

namespace Tarvenor.Ui.Data.Maps;

/// <summary>Finds the marches to an alliance building, and decides whether it takes one more.</summary>
public sealed class AllianceBuildingMarchDataProvider : PointOfInterestMarchDataProvider, IAllianceBuildingMarchDataProvider
{
    [Inject] public IAllianceBuildingsDataProvider AllianceBuildingsDataProvider { get; set; }
    [Inject] public IModifierDataProvider ModifierDataProvider { get; set; }

    public List<long> GetMarchIdsForAllianceBuilding(long allianceBuildingId) => GetMarchIdsForPointOfInterest(allianceBuildingId);

    public bool CanSendMarch(long allianceBuildingId)
    {
        if (!AllianceBuildingsDataProvider.TryGetBuildingInfo(allianceBuildingId, out var building) || building == null) return false;
        // While building or repairing, troops on the way count too: with a capacity of 100, 60
        // inside and 40 marching leave no room. Other states but Regenerating ask for a possible
        // Farm or Garrison action.
        return building.State switch
        {
            AllianceBuildingState.Constructing or AllianceBuildingState.Repairing =>
                building.CurrentTroopCapacity + building.MarchingTroopCapacity < GetTroopCapacity(building),
            AllianceBuildingState.Regenerating => false,
            _ => building.PossibleActions.Contains(AllianceBuildingAction.Farm) || building.PossibleActions.Contains(AllianceBuildingAction.Garrison),
        };
    }

    /// <summary>
    /// Without data for this type and level, the modifiers start from 0.
    /// </summary>
    long GetTroopCapacity(AllianceBuildingInfo building) => ModifierDataProvider.ApplyModifiersLong(
        AllianceBuildingsDataProvider.GetBuildingLevelData(building.Type, building.Level)?.MaxTroopsCapacity ?? 0, UiModifierTarget.AbBuildingCapacity);
}
