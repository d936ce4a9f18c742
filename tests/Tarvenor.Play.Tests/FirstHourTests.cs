/*
 * Plays the work on buildings as a player does it: click a slot, choose an action, confirm and
 * wait. The constructor brings every test into the city, so each begins with a new player and no
 * further preparation. Results are checked twice, in the open dialog and in the client's
 * BuildingsModel. Some tests change levels on the server first and then reload, because the client
 * would not know of the change otherwise.
 */
using Tarvenor.Model.Buildings;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Ui.Screens.Inventories;
using Tarvenor.Vocabulary;
using static Tarvenor.Proto.Shared.CityBuildingState;

namespace Tarvenor.Play.Tests;

/// <summary>A new player constructs and upgrades buildings, using only the mouse.</summary>
public sealed class FirstHourTests : IDisposable
{
    /// <summary>
    /// Slots of the city. The first two hold a building from the start, the other two are empty.
    /// </summary>
    const int PALACE = 1, FARM = 25, PLACE = 26, OTHER_PLACE = 27;

    readonly PlayRig _play = new();

    public FirstHourTests() => _play.PlayUntilCity();

    public void Dispose() => _play.Dispose();

    static DialogType Open => UiView.DialogManager!.GetCurrentDialogType();
    /// <summary>
    /// Null for a slot without a building, which is how the tests recognise that one has been moved
    /// or torn down.
    /// </summary>
    Resp.Building? At(int slot) => _play.Get<BuildingsModel>().GetBySlotId(slot);
    /// <summary>
    /// Looked up at each use, because the construction and upgrade dialogs each show an offer of
    /// their own.
    /// </summary>
    UiBuildingOffer Offer => _play.Seen<UiBuildingOffer>();

    [Fact]
    public void Farm_is_built_and_grows_and_moves_and_goes()
    {
        _play.ClickBuilding(PLACE);
        _play.WaitFor(DialogType.CreateBuilding);
        _play.Rig.Click(_play.Rig.FindAll<UiBuildingCreate>().Single().m_list.GetEntryIfVisible(UiBuildingType.Farm)!);
        _play.Run(0.5);
        Assert.Single(_play.Rig.VisibleTexts(), "Farm");         // in the list, because the top bar only names existing buildings
        _play.Rig.Click(Offer.m_buyButton);
        // The slot stays null until the work has begun, hence the question mark.
        _play.RunUntil(() => At(PLACE)?.level == 1, seconds: 60, "built");
        _play.Until(() => Open == DialogType.ProductionInfo, "told about the farm");
        _play.Run(0.5);
        Assert.False(UiView.TopBar!.IsBackButton);               // the construction list has no back button

        _play.ClickAction(UiActionButtonType.UpgradeBuilding);
        _play.WaitFor(DialogType.Upgrade);
        _play.Rig.Click(Offer.m_instantButton);
        // Level and dialog are awaited together, as the next action is clicked in that dialog.
        _play.Until(() => At(PLACE)?.level == 2 && Open == DialogType.ProductionInfo, "grown at once");

        _play.ClickAction(UiActionButtonType.MoveBuilding);
        _play.Until(() => _play.Sees("Click the building that you want to move."), "told how to move");
        _play.LookAtCity();
        _play.ClickBuilding(PLACE);
        _play.Until(() => _play.Sees("Farm: click the new place."), "asked where to");
        _play.ClickBuilding(OTHER_PLACE);
        // The level has to move along: the old slot is empty and the new one has level 2, not 1.
        _play.Until(() => At(PLACE) == null && At(OTHER_PLACE)?.level == 2, "moved");
        Assert.False(UiView.SelectionModel.IsInMoveMode);

        _play.ClickBuilding(OTHER_PLACE);
        _play.ClickAction(UiActionButtonType.DestroyBuilding);
        _play.Click("Yes");
        _play.WaitFor(DialogType.Upgrading);
        _play.RunUntil(() => At(OTHER_PLACE) == null, seconds: 60, "torn down");
        // The selection must go together with the dialogs, or it would still point at the slot
        // that is now empty.
        _play.Until(() => !UiView.DialogManager!.HasOpenDialogs && !UiView.SelectionModel.IsValidSlot, "back in the city");
    }

    [Fact]
    public void Long_work_is_hurried_with_an_item()
    {
        // At such levels the work takes long enough for a speed-up of 300 seconds to count in
        // full.
        _play.EditBuilding(PALACE, palace => palace.Level = 9);
        _play.EditBuilding(FARM, farm => farm.Level = 9);
        _play.Reload();
        _play.ClickBuilding(FARM);
        _play.ClickAction(UiActionButtonType.UpgradeBuilding);
        _play.WaitFor(DialogType.Upgrade);
        _play.Rig.Click(Offer.m_buyButton);
        _play.WaitFor(DialogType.Upgrading);
        _play.Run(1);
        _play.Rig.Click(_play.Seen<UiBuildingProgress>().m_btSpeedUp);
        _play.WaitFor(DialogType.Inventory);
        // The end is a point in time, so it does not change while the test runs. An end at 5000
        // must become exactly 4700.
        long before = At(FARM)!.levelChange!.doneAt;
        // The list also has inactive rows, which cannot be clicked and are therefore left out.
        _play.Rig.Click(_play.Rig.FindAll<UiInventoryItemEntry>().First(row => row.SceneObject.ActiveInHierarchy && row.ItemId == "ITEM_SPEEDUP_300").m_btUse);
        _play.Until(() => At(FARM)!.levelChange!.doneAt == before - 300, "nearer to its end");
    }

    [Fact]
    public void A_farm_that_is_gone_while_the_player_looks_for_speed_ups_leaves_him_in_the_city()
    {
        // The high level makes the demolition last until the player has reached his inventory.
        _play.EditBuilding(FARM, farm => farm.Level = 12);
        _play.Reload();
        _play.ClickBuilding(FARM);
        _play.ClickAction(UiActionButtonType.DestroyBuilding);
        _play.Click("Yes");
        _play.WaitFor(DialogType.Upgrading);
        _play.Rig.Click(_play.Seen<UiBuildingProgress>().m_btSpeedUp);
        _play.WaitFor(DialogType.Inventory);
        // The farm disappears while the inventory, opened for its sake, is still on the screen.
        _play.Command("clock/finish_all");
        // Invalid stands for no open dialog: inventory and progress must both be gone.
        _play.WaitFor(DialogType.Invalid);
    }

    [Fact]
    public void Work_is_only_given_up_by_who_says_so()
    {
        _play.ClickBuilding(PALACE);
        _play.ClickAction(UiActionButtonType.UpgradeBuilding);
        _play.WaitFor(DialogType.Upgrade);
        _play.Rig.Click(Offer.m_buyButton);
        _play.WaitFor(DialogType.Upgrading);

        _play.Click("Cancel");
        _play.Click("No");
        // Leaves time for a wrongly sent cancellation to arrive, which the next line would then
        // notice.
        _play.Run(0.5);
        Assert.Equal((DialogType.Upgrading, CityBuildingState_UPGRADING), (Open, At(PALACE)!.cityBuildingState));
        _play.Click("Cancel");
        _play.Click("Yes");
        _play.Until(() => At(PALACE)!.cityBuildingState == CityBuildingState_IDLE && Open != DialogType.Upgrading, "given up");
        // Giving up must not count as finishing, so the level is still the first.
        Assert.Equal(1, At(PALACE)!.level);
    }

    [Fact]
    public void Levels_of_a_building_are_one_click_away_and_back()
    {
        _play.ClickBuilding(FARM);
        _play.WaitFor(DialogType.ProductionInfo);
        // The farm is the city's only source of its resource, so its share is the whole.
        Assert.True(_play.Sees("100% of the city's production"));
        _play.Rig.Click(_play.Seen<UiResourceBuilding>().m_btShowModifierlist);
        _play.WaitFor(DialogType.BuildingModifierList);
        Assert.True(_play.Sees("+600"));

        _play.Rig.Click(UiView.TopBar!.m_button);
        _play.WaitFor(DialogType.ProductionInfo);
    }
}
