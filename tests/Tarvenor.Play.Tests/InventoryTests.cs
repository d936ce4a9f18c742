using Tarvenor.Model.Items;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Vocabulary;
using Tarvenor.Ui.Screens.Inventories;

namespace Tarvenor.Play.Tests;

/// The player looks into his bags, uses things and buys others.
public sealed class InventoryTests : IDisposable
{
    const int PALACE = 1;

    readonly PlayRig _play = new();

    public InventoryTests()
    {
        _play.PlayUntilCity();
        _play.Run(1);
    }

    public void Dispose() => _play.Dispose();

    UiInventoryItemList List => _play.Rig.Find<UiInventoryItemList>("Content");

    [Fact]
    public void Chests_are_opened_and_things_bought()
    {
        ClickBottomBar(UiActionButtonType.Inventory);
        WaitForInventory();
        double gold = Stock(UiResourceType.Gold);
        _play.Rig.Click(Row("ITEM_CHEST_WELCOME").m_btUse);
        _play.Until(() => Amount("ITEM_CHEST_WELCOME") == 0 && Amount("ITEM_SPEEDUP_900") == 3, "richer by the chest");
        Assert.True(Stock(UiResourceType.Gold) >= gold + 1000);
        _play.Until(() => _play.Sees("Claim"), "shown what was in it");
        _play.Click("Claim");
        _play.Run(1);

        ClickBottomBar(UiActionButtonType.InventoryCategorySpeedUps);
        _play.Run(1);
        double ankhs = Stock(UiResourceType.Ankh);
        _play.Rig.Click(Row("ITEM_SPEEDUP_1800").m_btInstant);
        _play.Until(() => Amount("ITEM_SPEEDUP_1800") == 1, "owner of what he bought");
        Assert.Equal(ankhs - 18, Stock(UiResourceType.Ankh));
    }

    [Fact]
    public void The_last_minutes_of_a_work_are_free()
    {
        _play.Get<UiStartBuildingTaskSignal>().Dispatch(UiActionButtonType.UpgradeBuilding, UiBuildingType.Palace, PALACE, 2);
        _play.Until(() => Rest > 0, "at work");
        _play.Get<UiOpenInventorySignal>().Dispatch(UiInventoryContext.SpeedUpBuilding, UiResourceType.Invalid, false, 0);
        WaitForInventory();
        _play.Rig.Click(_play.Rig.Find<UiInventoryProgress>("Work").m_btFree);
        _play.Until(() => UiView.Data.BuildingDataProvider.GetLevel(PALACE) == 2, "done for free");
        _play.Until(() => UiView.DialogManager!.GetCurrentDialogType() == DialogType.Info, "led to what is new");
    }

    [Fact]
    public void Missing_resources_are_found_among_the_items()
    {
        _play.Get<UiOpenInventorySignal>().Dispatch(UiInventoryContext.ResourceRequired, UiResourceType.Gold, false, 5500);
        WaitForInventory();
        _play.Rig.Click(Row("ITEM_GOLD_1000").m_btUse);
        _play.Until(() => !UiView.DialogManager!.HasOpenDialogs, "back with enough gold");
    }

    long Rest => UiView.Data.BuildingProgressProvider.GetRemainingTime(PALACE);

    void WaitForInventory()
    {
        _play.Until(() => UiView.DialogManager!.GetCurrentDialog() is { Loaded: true, Dialog.State: UiOpenCloseAnimator.DialogState.Open }, "in the inventory");
        _play.Run(0.5);
    }

    static double Stock(UiResourceType type) => UiView.Data.CityResourcesDataProvider.GetValue(type);
    int Amount(string item) => _play.Get<ItemsModel>().GetItem(item)?.amount ?? 0;
    void ClickBottomBar(UiActionButtonType action) => _play.Rig.Click(UiView.ActionBar!.GetButton(action)!);

    UiInventoryItemEntry Row(string item) =>
        Enumerable.Range(0, List.GetEntryCount()).Select(i => (UiInventoryItemEntry)List.GetEntry(i)!).First(row => row.ItemId == item);
}
