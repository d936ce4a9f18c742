using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Data.Powers;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Buildings;

namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

/// <summary>Buttons that several screens offer for a type of building.</summary>
static class AllianceBuildingButtons
{
    public static UiButtonViewModel Research => new(UiTextTools.Localize("base.temple.GOTO_DIVINEPOWER"), ButtonKind.LightBlue,
        () => DialogType.AllianceTemple.OpenDialog(new UiTempleContext(UiDivinePowerGroup.AllianceBuilding), closeOthers: true));

    public static UiButtonViewModel Place(string key, AllianceBuildingPlaceSignal signal, AllianceBuildingFullData building) =>
        new(UiTextTools.Localize(key), ButtonKind.Green, () =>
        {
            signal.Dispatch(building);
            return true;
        });

    /// <summary>Lists what the selected building gives at each level.</summary>
    public static bool OpenModifierList() => DialogType.BuildingModifierList.OpenDialog(
        new UiModifierListInfoDialogContext(UiModifierListInfoType.AllianceBuilding), closeOthers: true);
}
