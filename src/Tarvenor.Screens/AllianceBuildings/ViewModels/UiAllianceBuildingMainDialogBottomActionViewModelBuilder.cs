using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework.Wording;
using static Tarvenor.Model.AllianceBuildings.AllianceBuildingUiState;

namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

/// <summary>Explains why a building cannot be used yet, or what to do next.</summary>
public sealed class UiAllianceBuildingMainDialogBottomActionViewModelBuilder
    : AbstractAllianceBuildingViewModelProvider<UiAllianceBuildingMainDialogBottomActionViewModel>
{
    const string KEYS = "base.alliance_buildings";

    [Inject] public AllianceBuildingPlaceSignal PlaceSignal { get; set; }

    public override UiAllianceBuildingMainDialogBottomActionViewModel GetViewModel(AllianceBuildingFullData building, AllianceBuildingUiState uiState) =>
        uiState switch
        {
            LockedByResearch or NotResearched or ResearchingInProgress => Show("hint_extended_research_building", AllianceBuildingButtons.Research),
            LockedByMissingBuilding => Show("hint_extended_requires_building", null, GetMissingBuildings(building.Type)),
            LockedByCategory => Show("hint_extended_only_one_building_per_category"),
            WaitingForPlacement =>
                Show("hint_extended_place_building", AllianceBuildingButtons.Place($"{KEYS}.place_building", PlaceSignal, building)),
            ActiveState => Show("hint_extended_citadel_is_active"),
            Regenerating => Show("hint_extended_building_regenerating"),
            _ => UiAllianceBuildingMainDialogBottomActionViewModel.Hidden,
        };

    UiAllianceBuildingMainDialogBottomActionViewModel Show(string hint, UiButtonViewModel? button = null, string argument = "") =>
        new(UiTextTools.Fill($"{KEYS}.{hint}", argument)) { Button = button ?? UiButtonViewModel.Hidden };

    string GetMissingBuildings(AllianceBuildingType type) =>
        string.Join('\n', Data.AllianceBuildingsDataProvider.GetMissingRequiredBuildingTypes(type).Select(UiTextTools.GetAllianceBuildingName));
}
