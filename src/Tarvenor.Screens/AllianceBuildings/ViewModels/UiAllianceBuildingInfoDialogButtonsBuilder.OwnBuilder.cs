using Tarvenor.Model.AllianceBuildings;
using static Tarvenor.Model.AllianceBuildings.AllianceBuildingUiState;

namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

public sealed partial class UiAllianceBuildingInfoDialogButtonsBuilder
{
    /// <summary>For buildings of the player's alliance.</summary>
    public sealed class OwnBuilder : ReturnableBuilder
    {
        public override UiPointOfInterestInfoDialogButtonsViewModel GetViewModel(AllianceBuildingFullData building, AllianceBuildingUiState uiState) =>
            uiState switch
            {
                WaitingForConstruction or Constructing => new(Enter, ReturnOr(building, GetConstructButton(building))),
                ActiveStateWaitingToFarm or ActiveStateFarming => new(Enter, ReturnOr(building, SendMarch("base.label.gather"))),
                ActiveStateUnprotected or ActiveStateGarrisoned or ActiveState =>
                    new(Enter, ReturnOr(building, SendMarch("base.alliance_buildings.garrison_building"))),
                DamagedState or Repairing => new(Enter, ReturnOr(building, SendMarch("base.alliance_buildings.repair_building"))),
                DestructingState or InvadedState =>
                    new(Spy, StartRally("base.alliance_buildings.recapture_building", RallySignal, building.BuildingId)),
                _ => new(Enter),
            };

        /// <summary>Hidden if the site is full.</summary>
        UiButtonViewModel GetConstructButton(AllianceBuildingFullData building) =>
            Data.AllianceBuildingMarchDataProvider.CanSendMarch(building.BuildingId) ? SendMarch("base.ui.construct") : UiButtonViewModel.Hidden;
    }
}
