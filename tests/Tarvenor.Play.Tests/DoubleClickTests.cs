/*
 * Clicks twice on buttons whose place may be taken by something else after the first click, such
 * as a speed-up that costs ankhs. DoubleClick lets the game run between the two clicks, so the
 * second meets whatever screen is there by then. The tests compare the ankhs, the open dialog and
 * the resulting state with what a single click should give. Other tests check a question followed
 * by another and repeated clicks on the way back.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Model.Items;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Actions;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Ui.Screens.Inventories;
using Tarvenor.Ui.Screens.Temples;
using Tarvenor.Ui.Screens.Troops;
using Tarvenor.Vocabulary;
using static Tarvenor.Vocabulary.UiActionButtonType;

namespace Tarvenor.Play.Tests;

/// <summary>Double-clicks everything. Each action must happen only once, and no ankhs may be spent.</summary>
public sealed class DoubleClickTests : IDisposable
{
    const int PALACE = 1, STOREHOUSE = 13, WEALTH = 4, BARRACKS = 34;
    /// <summary>In seconds: the time between two clicks, in which the server can respond and the next screen can open.</summary>
    const double PAUSE = 0.4;

    readonly PlayRig _play = new();

    public DoubleClickTests()
    {
        _play.PlayUntilCity();
        _play.Run(1);
    }

    public void Dispose() => _play.Dispose();

    static IUiLogicData Data => UiView.Data;
    /// <summary>
    /// Read anew from the client's data on each use, so tests keep the earlier amount in a local
    /// variable.
    /// </summary>
    static double Ankhs => Data.CityResourcesDataProvider.GetValue(UiResourceType.Ankh);
    static DialogType Dialog => UiView.DialogManager!.GetCurrentDialogType();

    [Fact]
    public void Building_inventory_and_missions()
    {
        double ankhs = Ankhs;
        DoubleClick(_play.TurnTo(STOREHOUSE));
        Assert.Equal((STOREHOUSE, DialogType.ProductionInfo), (UiView.SelectionModel.BuildingSlotId, Dialog));
        var onIcon = new Vector2(0, 24);        // the position at which "Finish now" appears
        DoubleClick(TestRig.PointOf(_play.Seen<UiBuildingActionBar>().GetActionButton(UpgradeBuilding)!) + onIcon);
        Assert.Equal((DialogType.Upgrade, ankhs), (Dialog, Ankhs));
        // The first click starts the upgrade. If the second took effect on the dialog that
        // follows, the state would no longer be Upgrading.
        DoubleClick(_play.Seen<UiBuildingOffer>().m_buyButton);
        Assert.Equal((UiBuildingState.Upgrading, DialogType.Upgrading), (Data.BuildingDataProvider.GetStatus(STOREHOUSE), Dialog));
        _play.LookAtCity();
        _play.Command("clock/finish_all");

        DoubleClick(UiView.ActionBar!.GetButton(Inventory)!);
        DoubleClick(UiView.ActionBar.GetButton(InventoryCategoryResource)!);
        DoubleClick(_play.Rig.FindAll<UiInventoryItemEntry>().Single(row => row.SceneObject.ActiveInHierarchy && row.ItemId == "ITEM_GOLD_1000").m_btUse);
        // None of the item is left and no ankhs are gone, so the second click has not bought
        // another one.
        Assert.Equal((0, ankhs), (Amount("ITEM_GOLD_1000"), Ankhs));
        _play.LookAtCity();

        _play.Command("city/upgrade_building_to", new Req.Building { slotId = STOREHOUSE, newSlotId = 3 });
        DoubleClick(UiView.ActionBar.GetButton(Affairs)!);
        int claims = 0;
        // The hook sees each request to the server and counts the claims. Returning false lets the
        // request go on as usual.
        _play.Server.Disturb = http =>
        {
            if (http.Request.Path.Value!.EndsWith("/claim")) claims++;
            return Task.FromResult(false);
        };
        DoubleClick(_play.Rig.Label("Claim"));
        Assert.Equal((1, DialogType.Affairs), (claims, Dialog));
        DoubleClick(_play.Rig.Label("Go there"));
        Assert.True(UiView.UiManager.m_indicatorArrow.IsSeen);
        // The claimed reward may add ankhs, so only a loss counts as a failure here.
        Assert.True(Ankhs >= ankhs);
    }

    [Fact]
    public void Plus_counts_twice_and_training_starts_without_a_speed_up()
    {
        double ankhs = Ankhs;
        Visit(BARRACKS);
        DoubleClick(_play.Seen<UiTierCategoryList>().GetTroopEntryByTroopId(UiTroopId.TROOP_T1_RANGED)!);
        var page = _play.Seen<UiTroopInfoBarracks>();
        long amount = page.m_amountSlider.Value;
        // A slider is the exception where both clicks must count: from 50 it goes to 48 and back
        // to 50. Less comes first and so makes room for the two steps up.
        DoubleClick(page.m_amountSlider.Less);
        Assert.Equal(amount - 2, page.m_amountSlider.Value);
        DoubleClick(page.m_amountSlider.More);
        Assert.Equal(amount, page.m_amountSlider.Value);
        DoubleClick(page.m_btBuy);
        // Troops are in training and the ankhs are unchanged, so the second click has not paid for
        // a speed-up.
        Assert.Equal((UiTroopId.TROOP_T1_RANGED, DialogType.Building, ankhs), (Data.TroopProgressProvider.GetProducedTroopType(), Dialog, Ankhs));
    }

    [Fact]
    public void Research_is_bought_once_and_started_without_being_finished()
    {
        _play.Command("city/upgrade_building_to", new Req.Building { slotId = PALACE, newSlotId = 5 });
        _play.Command("city/upgrade_building_to", new Req.Building { slotId = WEALTH, newSlotId = 5 });
        _play.Reload();
        Visit(WEALTH);
        var offer = _play.Seen<UiBuildingTemple>().m_details.m_selection;
        // The price is read before the click. With 1000 ankhs and a price of 300, 700 must remain;
        // a second purchase would leave 400.
        double rest = Ankhs - offer.m_btInstant.GetTotalCost();
        DoubleClick(offer.m_btInstant);
        Assert.Equal(rest, Ankhs);
        DoubleClick(offer.m_btResearch);
        // The research must still be in progress, since a second click that took effect could have
        // finished it for ankhs.
        Assert.True(_play.Seen<UiBuildingTemple>().m_details.m_inProgress.SceneObject.ActiveSelf);
        Assert.Equal((DialogType.Building, rest), (Dialog, Ankhs));
    }

    [Fact]
    public void A_question_that_follows_another_is_not_answered_unread()
    {
        var boxes = UiView.MessageBox!;
        int answers = 0;
        // Serves both as the opener and as the answer callback. The first call passes null and is
        // not counted; each answer opens the next box with its button in the same place.
        bool AskAgain(Ui.Framework.Boxes.UiMessageBox? box)
        {
            if (box != null) answers++;
            boxes.ShowDialog("base.ui.OK", "base.ui.OK", AskAgain, null, negative: false);
            return true;
        }
        AskAgain(null);
        _play.Run(1);
        DoubleClick(boxes.Box.m_btOptionA);
        // The second click falls on the new box. If it were accepted, the count would be 2.
        Assert.Equal(1, answers);
    }

    /// <summary>
    /// Both cases click more often than the two windows that are opened, so there are clicks to
    /// spare that could reach the shop.
    /// </summary>
    [Theory]
    [InlineData(6, PAUSE)]
    [InlineData(3, 1)]
    public void Clicks_on_the_way_back_lead_out_of_all_windows_but_not_into_the_shop(int clicks, double pause)
    {
        foreach (var window in new[] { DialogType.Mail, DialogType.CreateMail })
        {
            window.OpenDialog(closeOthers: true);
            _play.WaitFor(window);
        }
        _play.Run(1);
        var wayBack = TestRig.PointOf(UiView.TopBar!.m_button);
        for (int click = 1; click <= clicks; click++)
        {
            // At the short pause the click number rises, as in a series of fast clicks. At one
            // second each press counts as a new single click.
            _play.Rig.Press(wayBack, pause == PAUSE ? click : 1);
            _play.Rig.Release();
            _play.Run(pause, step: 0.05f);
        }
        Assert.Equal(DialogType.Invalid, Dialog);
    }

    /// <summary>
    /// An item that the player does not own counts as 0.
    /// </summary>
    int Amount(string item) => _play.Get<ItemsModel>().GetItem(item)?.amount ?? 0;

    void Visit(int slot)
    {
        _play.Get<UiGoToSlotSignal>().Dispatch(slot, VisitBuilding);
        _play.WaitFor(DialogType.Building);
    }

    void DoubleClick(EngineObject target) => DoubleClick(TestRig.PointOf(target));

    void DoubleClick(Vector2 point)
    {
        // The pause runs in steps of 0.05 seconds, about 8 frames between the clicks. The 1.5
        // seconds afterwards let late effects show before the caller checks.
        _play.Rig.DoubleClick(point, () => _play.Run(PAUSE, step: 0.05f));
        _play.Run(1.5);
    }
}
