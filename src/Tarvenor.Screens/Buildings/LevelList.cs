using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>Opens the level table of the selected building.</summary>
static class LevelList
{
    /// <summary>False for buildings without a level table: the pit, and the forge while crafting is disabled.</summary>
    public static bool Tells(UiBuildingType type) =>
        type != UiBuildingType.Pit && (type != UiBuildingType.Forge || UiView.Data.FeatureFlagDataProvider.IsCraftingEnabled());

    public static bool Open(UiButton button) => UiView.DialogManager?.OpenWithParameters(
        DialogType.BuildingModifierList, new UiModifierListInfoDialogContext(UiModifierListInfoType.CityBuilding),
        closeOthers: true, overrideAddToHistory: false) ?? false;
}
