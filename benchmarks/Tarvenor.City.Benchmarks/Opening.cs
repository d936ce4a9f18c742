using Tarvenor.Ui.Data.Rewards;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Unlocks;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Ui.Screens.Rewards;
using static Tarvenor.Benchmarks.RunningGame;

namespace Tarvenor.Benchmarks;

/// The way to one dialog.
/// <param name="Scene">Of the dialog that must be open afterwards.</param>
/// <param name="Open">The player's last step, which is measured.</param>
/// <param name="Before">The step that he cannot do without before it.</param>
sealed record Opening(string Scene, Action Open, Action? Before = null)
{
    const int PALACE = 1;

    public static readonly Opening[] All =
    [
        new("Dialog.CreateBuilding", () => Choose(EMPTY_PLACE)),
        new("Dialog.Info", () => Choose(PALACE)),
        new("Dialog.ProductionInfo", () => Choose(IDLE_FARM)),
        new("Dialog.Upgrading", () => Choose(FARM_SITE)),
        new("Dialog.Upgrade", () => Show(DialogType.Upgrade), () => Choose(IDLE_FARM)),
        new("Dialog.BuildingModifierList", () => Show(DialogType.BuildingModifierList, new UiModifierListInfoDialogContext(UiModifierListInfoType.CityBuilding)), () => Choose(PALACE)),
        new("Dialog.Inventory", ShowInventory),
        new("Dialog.Affairs", () => Show(DialogType.Affairs)),
        new("Dialog.TimeBoosts", () => Show(DialogType.TimeBoosts)),
        new("Overlay.UnlockPremium", () => Push(OverlayType.UnlockPremium, new UiPremiumUnlockContext(Get<PremiumBuildingQueueUnlockViewModel>()))),
        new("Overlay.Unboxing", () => Push(OverlayType.Unboxing, new UiUnboxingData("Chest", [new() { category = "RESOURCE", type = "GOLD", amount = 12_000 }]))),
        new("Overlay.UseMultipleItems", () => AskHowMany(OverlayType.UseMultipleItems, "ITEM_GOLD_10000"), ShowInventory),
        new("Overlay.CombineItems", () => AskHowMany(OverlayType.CombineItems, "ITEM_CHEST_CRAFTING"), ShowInventory),
        new("Overlay.BuyMultipleCraftingMaterial", () => AskHowMany(OverlayType.BuyMultipleCraftingMaterial, "ITEM_GOLD_10000"), ShowInventory),
        new("Message box", () => UiView.MessageBox!.ShowDestroySelectedBuilding(_ => true, null), () => Choose(IDLE_FARM)),
    ];

    static void ShowInventory() => Show(DialogType.Inventory);
    static void Show(DialogType type, IDialogContext? context = null) => UiView.DialogManager!.OpenWithParameters(type, context, closeOthers: true, overrideAddToHistory: false);
    static void Push(OverlayType type, IDialogContext? context = null) => UiView.OverlayStack!.Push(type, context);

    static void AskHowMany(OverlayType type, string item)
    {
        UiView.SelectionModel.ItemTargetId = item;
        UiView.SelectionModel.UseMultipleItemsOverlayData.Set(item, _ => true, null);
        Push(type);
    }
}
