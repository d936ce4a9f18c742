/*
 * Holds for a building type not yet placed as long as at least one building type that it requires
 * is reported missing.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Data.Alliances;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>The alliance lacks a finished building that the type needs.</summary>
public sealed class AllianceBuildingLockedByMissingBuildingCondition : IAllianceBuildingUiStateCondition
{
    [Inject] public IAllianceBuildingsDataProvider AllianceBuildingsDataProvider { get; set; }

    /// <summary>
    /// One missing type is enough. For a placed building the requirements are not checked.
    /// </summary>
    public bool IsValid(AllianceBuildingFullData building) =>
        !building.HasBuildingInstance && AllianceBuildingsDataProvider.GetMissingRequiredBuildingTypes(building.Type).Count > 0;
}
