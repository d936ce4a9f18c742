using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Buildings;

/// The way from a panel to the list of what each level brings.
static class LevelList
{
    /// The pit has nothing to tell, nor has the forge while nobody can craft.
    public static bool Tells(UiBuildingType type) =>
        type != UiBuildingType.Pit && (type != UiBuildingType.Forge || UiView.Data.FeatureFlagDataProvider.IsCraftingEnabled());

    public static bool Open(UiButton button) => UiView.DialogManager?.OpenWithParameters(
        DialogType.BuildingModifierList, new UiModifierListInfoDialogContext(UiModifierListInfoType.CityBuilding),
        closeOthers: true, overrideAddToHistory: false) ?? false;
}
