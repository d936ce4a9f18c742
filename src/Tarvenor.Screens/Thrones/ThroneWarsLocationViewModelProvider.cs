/*
 * Decides what the player can do at a throne location. GetViewModel separates allies, who may
 * garrison it or call their march back, from all others, who get an attack and a spy button.
 * GetObstacle holds the checks that both sides share and returns the reason as text, so that a
 * card can explain a hidden button. The view models carry their own click actions, which use
 * signals, dialogs or march orders.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Cities;
using Tarvenor.Model.Marches;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Data.Marches;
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

/// <summary>Chooses the buttons on the throne's card: its holders guard it, everybody else storms it.</summary>
public sealed class ThroneWarsLocationViewModelProvider
{
    /// <summary>
    /// Builds a new view model, with freshly localized text, on each read.
    /// </summary>
    static UiButtonViewModel Garrison => new(UiTextTools.Localize("base.thronewars.garrison"), ButtonKind.Green, () =>
    {
        // The selection comes first, so that it is in place when the march setup opens.
        UiView.SelectionModel.SelectPlainMarch();
        return DialogType.MarchSetup.OpenDialog(closeOthers: true);
    });

    [Inject] public IWmWorldMapAreaOfInterestDataProvider<MapDataThroneWarsLocation> Locations { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public PlayerCityModel PlayerCityModel { get; set; }
    [Inject] public IThroneWarsDataProvider ThroneWarsDataProvider { get; set; }
    [Inject] public IWmMarchDataProvider WmMarchDataProvider { get; set; }
    [Inject] public IThroneWarsLocationMarchDataProvider ThroneWarsLocationMarchDataProvider { get; set; }
    [Inject] public OpenMarchSetupThroneWarsLocationRallySignal OpenMarchSetupThroneWarsLocationRallySignal { get; set; }
    [Inject] public MarchOrders MarchOrders { get; set; }

    /// <summary>
    /// The attack model is passed even when it is Hidden, so the spy button keeps the second place.
    /// </summary>
    public IUiPointOfInterestInfoDialogButtonsViewModel GetViewModel(MapDataThroneWarsLocation location) =>
        Locations.IsAlly(location)
            ? new UiPointOfInterestInfoDialogButtonsViewModel(GetOccupierButton(location))
            : new UiPointOfInterestInfoDialogButtonsViewModel(GetAttackButton(location), GetSpyButton());

    /// <summary>
    /// A march that already stands here decides first: it can be recalled without a look at the
    /// distance, so a player who is now out of range still gets his troops back. Only without such
    /// a march does an obstacle hide the garrison button.
    /// </summary>
    UiButtonViewModel GetOccupierButton(MapDataThroneWarsLocation location)
    {
        if (!ThroneWarsLocationMarchDataProvider.HasOwnMarch(location.Id)) return GetObstacle(location) == "" ? Garrison : UiButtonViewModel.Hidden;
        long march = ThroneWarsLocationMarchDataProvider.GetOwnMarch(location.Id);
        // The order key is made from the same march id as the recall, so the button follows the
        // order for this very march.
        return new(UiTextTools.Localize("base.ui.RETURNNOW"), ButtonKind.DarkBlue, () => MarchOrders.Recall(march)) { Order = MarchOrders.KeyOfRecall(march) };
    }

    /// <summary>Why the player cannot send troops. Empty if he can, or could during a war.</summary>
    public string GetObstacle(MapDataThroneWarsLocation location)
    {
        // Allies are tested for distance alone; the alliance and battleground checks below are for
        // attackers.
        if (Locations.IsAlly(location)) return WmMarchDataProvider.IsValidMarchDistance(location.Position) ? "" : UiTextTools.Localize("base.map.out_of_range");
        // The first failed check gives the text: a player without an alliance whose city also lies
        // outside the battlegrounds reads about the alliance. The time of the war is left out here
        // and tested in GetAttackButton.
        if (!PlayerDataProvider.InAlliance()) return UiTextTools.Localize("base.errors.body_cantAttack_allianceMembershipRequired");
        return ThroneWarsDataProvider.IsLocationWithinBattlegrounds(PlayerCityModel.Coordinates, location.LocationId)
            ? "" : UiTextTools.Localize("base.thronewars.not_in_battlegrounds");
    }

    /// <summary>The card tells why there is no button.</summary>
    UiButtonViewModel GetAttackButton(MapDataThroneWarsLocation location) =>
        !location.IsWarAt(ServerTimeModel.CurrentTime) || GetObstacle(location) != "" ? UiButtonViewModel.Hidden
        : new(UiTextTools.Localize("base.thronewars.attack"), ButtonKind.Red, () =>
        {
            // The action can be reached only if there was a war and no obstacle when the view
            // model was built; neither is tested again at the click.
            OpenMarchSetupThroneWarsLocationRallySignal.Dispatch(location.Id);
            return true;
        });

    static UiButtonViewModel GetSpyButton() => new(UiTextTools.Localize("base.thronewars.spy"), ButtonKind.LightBlue, () =>
    {
        // Spying at the throne ends in this message, and no spy is sent. The parts are localized
        // already, so the box must not treat them as keys.
        UiView.MessageBox?.ShowInfo(UiTextTools.Localize("base.thronewars.spy"),
            $"{UiTextTools.Localize("base.errors.spysendfailed")} {UiTextTools.Localize("base.thronewars.spy_obstacle")}", localize: false);
        return true;
    });
}
