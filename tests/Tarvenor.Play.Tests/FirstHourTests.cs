using Tarvenor.Model.Buildings;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Vocabulary;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Ui.Screens.Inventories;
using static Tarvenor.Proto.Shared.CityBuildingState;

namespace Tarvenor.Play.Tests;

/// What a new player does with buildings, with nothing but the mouse.
public sealed class FirstHourTests : IDisposable
{
    const int PALACE = 1, STOREHOUSE = 13, FARM = 25, PLACE = 26, OTHER_PLACE = 27;

    readonly PlayRig _play = new();

    public FirstHourTests() => _play.PlayUntilCity();

    public void Dispose() => _play.Dispose();

    static DialogType Open => UiView.DialogManager!.GetCurrentDialogType();
    Resp.Building? At(int slot) => _play.Get<BuildingsModel>().GetBySlotId(slot);
    UiBuildingOffer Offer => _play.Seen<UiBuildingOffer>();

    [Fact]
    public void Farm_is_built_and_grows_and_moves_and_goes()
    {
        _play.ClickBuilding(PLACE);
        _play.WaitFor(DialogType.CreateBuilding);
        _play.Rig.Click(_play.Rig.FindAll<UiBuildingCreate>().Single().m_list.GetEntryIfVisible(UiBuildingType.Farm)!);
        _play.Run(0.5);
        _play.Rig.Click(Offer.m_buyButton);
        _play.RunUntil(() => At(PLACE)?.level == 1, seconds: 60, "built");
        _play.Until(() => Open == DialogType.ProductionInfo, "told about the farm");

        _play.ClickAction(UiActionButtonType.UpgradeBuilding);
        _play.WaitFor(DialogType.Upgrade);
        _play.Rig.Click(Offer.m_instantButton);
        _play.Until(() => At(PLACE)?.level == 2 && Open == DialogType.ProductionInfo, "grown at once");

        _play.ClickAction(UiActionButtonType.MoveBuilding);
        _play.Until(() => _play.Sees("Tap the building that you want to move."), "told how to move");
        _play.LookAtCity();
        _play.ClickBuilding(PLACE);
        _play.Until(() => _play.Sees("Farm: tap the new place."), "asked where to");
        _play.ClickBuilding(OTHER_PLACE);
        _play.Until(() => At(PLACE) == null && At(OTHER_PLACE)?.level == 2, "moved");
        Assert.False(UiView.SelectionModel.IsInMoveMode);

        _play.ClickBuilding(OTHER_PLACE);
        _play.ClickAction(UiActionButtonType.DestroyBuilding);
        _play.Click("Yes");
        _play.WaitFor(DialogType.Upgrading);
        _play.RunUntil(() => At(OTHER_PLACE) == null, seconds: 60, "torn down");
        _play.Until(() => !UiView.DialogManager!.HasOpenDialogs && !UiView.SelectionModel.IsValidSlot, "back in the city");
    }

    [Fact]
    public void Long_work_is_hurried_with_an_item()
    {
        Edit(PALACE, palace => palace.Level = 9);
        Edit(FARM, farm => farm.Level = 9);
        Reload();
        _play.ClickBuilding(FARM);
        _play.ClickAction(UiActionButtonType.UpgradeBuilding);
        _play.WaitFor(DialogType.Upgrade);
        _play.Rig.Click(Offer.m_buyButton);
        _play.WaitFor(DialogType.Upgrading);
        _play.Rig.Click(_play.Seen<UiBuildingProgress>().m_btSpeedUp);
        _play.WaitFor(DialogType.Inventory);
        long before = At(FARM)!.levelChange!.doneAt;
        _play.Rig.Click(_play.Rig.FindAll<UiInventoryItemEntry>().First(row => row.SceneObject.ActiveInHierarchy && row.ItemId == "ITEM_SPEEDUP_300").m_btUse);
        _play.Until(() => At(FARM)!.levelChange!.doneAt == before - 300, "nearer to its end");
    }

    /// The panel of a building at this level leads to what is in the way.
    [Theory]
    [InlineData(FARM, 2, DialogType.Upgrade, PALACE)]
    [InlineData(PALACE, 2, DialogType.Upgrade, FARM)]
    [InlineData(PALACE, 4, DialogType.CreateBuilding, 14)]          // a treasury, and there is none yet
    public void Player_is_led_to_what_is_missing(int building, int level, DialogType dialog, int there)
    {
        Edit(building, b => b.Level = level);
        Reload();
        _play.ClickBuilding(building);
        _play.ClickAction(UiActionButtonType.UpgradeBuilding);
        _play.WaitFor(DialogType.Upgrade);
        Assert.False(Offer.m_buyButton.SceneObject.ActiveInHierarchy || Offer.m_instantButton.SceneObject.ActiveInHierarchy);
        _play.Rig.Click(Offer.m_gotoRequirementButton);
        _play.Until(() => Open == dialog && UiView.SelectionModel.BuildingSlotId == there, "led there");
    }

    [Fact]
    public void Missing_resources_lead_to_the_inventory_and_back()
    {
        _play.Change(world =>
        {
            var bricks = world.Table<ResourceRow>().All.First(r => r.Key == nameof(Shr.ResourceName.ResourceName_FOOD));
            world.Table<ResourceRow>().Edit(bricks).Amount = 0;
        });
        _play.ClickBuilding(FARM);
        _play.ClickAction(UiActionButtonType.UpgradeBuilding);
        _play.WaitFor(DialogType.Upgrade);
        _play.Rig.Click(Offer.m_goToInventoryButton);
        _play.WaitFor(DialogType.Inventory);
        _play.Rig.Click(_play.Rig.FindAll<UiInventoryItemEntry>().First(row => row.SceneObject.ActiveInHierarchy && row.ItemId == "ITEM_FOOD_1000").m_btUse);
        _play.WaitFor(DialogType.Upgrade);
        Assert.True(Offer.m_buyButton.SceneObject.ActiveInHierarchy);
    }

    [Fact]
    public void Busy_builders_are_shown_at_their_work()
    {
        long now = (long)_play.Clock.Exact;
        void Work(int slot, long seconds) => Edit(slot, b => (b.State, b.StartedAt, b.DoneAt) = (CityBuildingState_UPGRADING, now, now + seconds));
        Work(PALACE, 900);
        Work(FARM, 800);
        Reload();
        _play.ClickBuilding(STOREHOUSE);
        _play.ClickAction(UiActionButtonType.UpgradeBuilding);
        _play.WaitFor(DialogType.Upgrade);
        _play.Rig.Click(Offer.m_gotoRequirementButton);
        _play.Until(() => Open == DialogType.Upgrading && UiView.SelectionModel.BuildingSlotId == FARM, "at the farm");
    }

    void Edit(int slot, Action<BuildingRow> change) => _play.Change(world => change(world.Table<BuildingRow>().Edit(world.Table<BuildingRow>().All.First(b => b.Slot == slot))));

    /// Comes back to a city that has changed behind the game's back.
    void Reload()
    {
        _play.RestartGame();
        _play.PlayUntilCity();
    }
}
