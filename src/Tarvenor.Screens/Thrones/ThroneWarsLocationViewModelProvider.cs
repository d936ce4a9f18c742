using Tarvenor.Model.Cities;
using Tarvenor.Model.Marches;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.Thrones;

/// Chooses the buttons on the throne's card: its holders guard it, everybody else storms it.
public sealed class ThroneWarsLocationViewModelProvider
{
    static UiButtonViewModel Garrison => new(UiTextTools.Localize("base.thronewars.garrison"), ButtonKind.Green, () =>
    {
        UiView.SelectionModel.SelectPlainMarch();
        return DialogType.MarchSetup.OpenDialog(closeOthers: true);
    });

    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }
    [Inject] public PlayerCityModel PlayerCityModel { get; set; }
    [Inject] public IThroneWarsDataProvider ThroneWarsDataProvider { get; set; }
    [Inject] public IThroneWarsLocationMarchDataProvider ThroneWarsLocationMarchDataProvider { get; set; }
    [Inject] public OpenMarchSetupThroneWarsLocationRallySignal OpenMarchSetupThroneWarsLocationRallySignal { get; set; }
    [Inject] public MarchOrders MarchOrders { get; set; }

    public IUiPointOfInterestInfoDialogButtonsViewModel GetViewModel(MapDataThroneWarsLocation location) =>
        location.OccupyingAllianceInfo is { } holder && holder.id == PlayerDataProvider.GetAllianceId()
            ? new UiPointOfInterestInfoDialogButtonsViewModel(GetOccupierButton(location.Id))
            : new UiPointOfInterestInfoDialogButtonsViewModel(GetAttackButton(location), GetSpyButton());

    UiButtonViewModel GetOccupierButton(long placeableId)
    {
        if (!ThroneWarsLocationMarchDataProvider.HasOwnMarch(placeableId)) return Garrison;
        long march = ThroneWarsLocationMarchDataProvider.GetOwnMarch(placeableId);
        return new(UiTextTools.Localize("base.ui.RETURNNOW"), ButtonKind.Red, () => MarchOrders.Recall(march)) { Order = MarchOrders.KeyOfRecall(march) };
    }

    /// Only cities on the battleground can attack; the card tells the others why not.
    UiButtonViewModel GetAttackButton(MapDataThroneWarsLocation location) =>
        !ThroneWarsDataProvider.IsLocationWithinBattlegrounds(PlayerCityModel.Coordinates, location.LocationId)
            ? UiButtonViewModel.Hidden
            : new(UiTextTools.Localize("base.thronewars.attack"), ButtonKind.Red, () =>
            {
                OpenMarchSetupThroneWarsLocationRallySignal.Dispatch(location.Id);
                return true;
            });

    /// Nobody gets past the guards of the throne unseen.
    static UiButtonViewModel GetSpyButton() => new(UiTextTools.Localize("base.thronewars.spy"), ButtonKind.LightBlue, () =>
    {
        UiView.MessageBox?.ShowInfo("base.thronewars.spy", "base.errors.spysendfailed");
        return true;
    });
}
