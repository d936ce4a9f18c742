using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework;
using static Tarvenor.Model.AllianceBuildings.AllianceBuildingUiState;

namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

public sealed partial class UiAllianceBuildingInfoDialogButtonsBuilder
{
    /// <summary>For buildings of other alliances. Those that the player's alliance has taken can be entered and torn down.</summary>
    public sealed class EnemyBuilder : ReturnableBuilder
    {
        public override UiPointOfInterestInfoDialogButtonsViewModel GetViewModel(AllianceBuildingFullData building, AllianceBuildingUiState uiState)
        {
            bool isTaken = building.Info is { } info && Data.PlayerDataProvider.IsAllied(info.InvaderAllianceId);
            return isTaken && uiState is InvadedState or DestructingState
                ? new(Enter, ReturnOr(building, SendMarch("base.alliance_buildings.destroy_building", ButtonKind.Red)))
                : GetAttackButtons(building);
        }

        UiPointOfInterestInfoDialogButtonsViewModel GetAttackButtons(AllianceBuildingFullData building) =>
            building.Info is { } info && info.IsActionPossible(AllianceBuildingAction.Attack)
                ? new(Spy, StartRally("base.alliance_buildings.rally_building", RallySignal, building.BuildingId)) : new();
    }
}
