using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Wording;
using static Tarvenor.Model.AllianceBuildings.AllianceBuildingUiState;

namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

/// <summary>The button on a building of the overview: to its research, to the choice of its place, or to where it stands.</summary>
public sealed class AllianceBuildingOverviewButtonViewModelBuilder : AbstractAllianceBuildingViewModelProvider<UiButtonViewModel>
{
    public const string MAP_BUTTON_KEY_DEFAULT = "base.alliance_buildings.overview_button_goto";
    public const string MAP_BUTTON_KEY_PLACE = "base.alliance_buildings.overview_button_place";

    [Inject] public UiGoToMapCoordsSelectEntitySignal GotoMapSignal { get; set; }
    [Inject] public AllianceBuildingPlaceSignal PlaceSignal { get; set; }

    public override UiButtonViewModel GetViewModel(AllianceBuildingFullData building, AllianceBuildingUiState uiState) => uiState switch
    {
        LockedByResearch or LockedByCategory or LockedByMissingBuilding or Demolished or Unknown => UiButtonViewModel.Hidden,
        NotResearched or ResearchingInProgress => AllianceBuildingButtons.Research,
        WaitingForPlacement => AllianceBuildingButtons.Place(MAP_BUTTON_KEY_PLACE, PlaceSignal, building),
        _ => GetGotoButton(building),
    };

    UiButtonViewModel GetGotoButton(AllianceBuildingFullData building)
    {
        if (building.Info is not { Coordinates: [var tile, ..] }) return UiButtonViewModel.Hidden;
        return new(UiTextTools.Fill(MAP_BUTTON_KEY_DEFAULT, tile.x, tile.y), ButtonKind.LightBlue, () =>
        {
            GotoMapSignal.Dispatch(tile, WmEntityType.AllianceBuilding);
            return true;
        });
    }
}
