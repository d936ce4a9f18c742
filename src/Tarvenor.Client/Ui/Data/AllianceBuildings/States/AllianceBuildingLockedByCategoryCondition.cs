/*
 * Holds for a building type not yet placed when the player's alliance already has at least one
 * building in its category.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Data.Alliances;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>The alliance has a building of the same category already.</summary>
public sealed class AllianceBuildingLockedByCategoryCondition : IAllianceBuildingUiStateCondition
{
    [Inject] public IAllianceBuildingsDataProvider AllianceBuildingsDataProvider { get; set; }

    /// <summary>
    /// A placed building never counts as locked, and the alliance's buildings are then not looked
    /// up.
    /// </summary>
    public bool IsValid(AllianceBuildingFullData building) =>
        !building.HasBuildingInstance && AllianceBuildingsDataProvider.GetBuildingInfosForPlayerAlliance(building.StaticData.Category).Count > 0;
}
