using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

/// <summary>Chooses the buttons on the card of a building: what the player can do there, or how he calls his march back.</summary>
public sealed partial class UiAllianceBuildingInfoDialogButtonsBuilder : AbstractAllianceBuildingViewModelProvider<UiPointOfInterestInfoDialogButtonsViewModel>
{
    [Inject] public OwnBuilder Own { get; set; }
    [Inject] public EnemyBuilder Enemy { get; set; }

    public override UiPointOfInterestInfoDialogButtonsViewModel GetViewModel(AllianceBuildingFullData building, AllianceBuildingUiState uiState) =>
        Data.AllianceBuildingsDataProvider.IsBuildingFromOwnAlliance(building.BuildingId)
            ? Own.GetViewModel(building, uiState) : Enemy.GetViewModel(building, uiState);

    static UiButtonViewModel Enter => new(Localize("base.alliance_buildings.enter_building_short"), ButtonKind.LightBlue,
        () => DialogType.AllianceBuildingMain.OpenDialog(closeOthers: true));
    static UiButtonViewModel Spy => new(Localize("base.alliance_buildings.spy_building"), ButtonKind.LightBlue,
        () => DialogType.SetupSpy.OpenDialog(closeOthers: true));

    static UiButtonViewModel SendMarch(string key, ButtonKind kind = ButtonKind.Green) => new(Localize(key), kind, () =>
    {
        UiView.SelectionModel.SelectPlainMarch();
        return DialogType.MarchSetup.OpenDialog(closeOthers: true);
    });

    static UiButtonViewModel StartRally(string key, OpenMarchSetupAllianceBuildingRallySignal signal, long buildingId) =>
        new(Localize(key), ButtonKind.Red, () =>
    {
        signal.Dispatch(buildingId);
        return true;
    });

    static string Localize(string key) => UiTextTools.Localize(key);
}
