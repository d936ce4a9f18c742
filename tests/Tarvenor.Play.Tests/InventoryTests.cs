/*
 * Drives the inventory as a player would, through clicks, keys and the signals by which other
 * screens open it, and checks stock, prices and the dialogs that follow. The constructor brings a
 * game into the city; tests that need certain items then call Give, which changes the server and
 * restarts the client. Most steps click a row or button, wait with Until for the server's answer
 * to show in the client's models, and only then compare. Helpers such as Row, Choose and UseUp
 * find entries by item id, so the inventory has to be open in a category that lists the item.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Model.DivinePowers;
using Tarvenor.Model.Gear;
using Tarvenor.Model.Items;
using Tarvenor.Model.Troops;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Items;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Unlocks;
using Tarvenor.Ui.Screens.Inventories;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests using and buying items in the inventory.</summary>
public sealed class InventoryTests : IDisposable
{
    /// <summary>
    /// The server's BuildingRow.Slot and the client's level and remaining time are all looked up by
    /// this one number.
    /// </summary>
    const int PALACE = 1;

    readonly PlayRig _play = new();

    /// <summary>
    /// xUnit creates a new instance for each test case, so each begins in the city with a game of
    /// its own.
    /// </summary>
    public InventoryTests()
    {
        _play.PlayUntilCity();
        _play.Run(1);
    }

    public void Dispose() => _play.Dispose();

    /// <summary>
    /// Searched for on every access and not kept, because Give restarts the game and a list found
    /// earlier would belong to the old one.
    /// </summary>
    UiInventoryItemList List => _play.Rig.Find<UiInventoryItemList>("Content");

    [Fact]
    public void Chests_are_opened_and_things_bought()
    {
        ClickBottomBar(UiActionButtonType.Inventory);
        WaitForInventory();
        double gold = Stock(UiResourceType.Gold);
        _play.Rig.Click(Row("ITEM_CHEST_WELCOME").m_btUse);
        _play.Until(() => Amount("ITEM_CHEST_WELCOME") == 0 && Amount("ITEM_SPEEDUP_900") == 3, "richer by the chest");
        // Only a lower bound, so gold that arrives from elsewhere in the meantime does no harm.
        Assert.True(Stock(UiResourceType.Gold) >= gold + 1000);
        _play.Until(() => _play.Sees("Claim"), "shown what was in it");
        _play.Run(1);
        _play.Rig.Key(Key.Enter);
        _play.Until(() => !_play.Sees("Claim"), "back in the inventory");

        ClickBottomBar(UiActionButtonType.InventoryCategorySpeedUps);
        _play.Run(1);
        double ankhs = Stock(UiResourceType.Ankh);
        _play.Rig.Click(Row("ITEM_SPEEDUP_1800").m_btInstant);
        _play.Until(() => Amount("ITEM_SPEEDUP_1800") == 1, "owner of what he bought");
        // Exact, unlike the gold above: the purchase must cost 18 ankhs and nothing else may have
        // touched them.
        Assert.Equal(ankhs - 18, Stock(UiResourceType.Ankh));
    }

    [Fact]
    public void A_price_where_the_last_item_was_used_up_asks_first()
    {
        // The single chest is used up by the first click, while one of the two keys is left over.
        Give(("ITEM_CHEST_BRONZE", 1), ("ITEM_KEY_BRONZE", 2));
        ClickBottomBar(UiActionButtonType.Inventory);
        WaitForInventory();
        var details = _play.Seen<UiInventoryItemDetails>();
        _play.Rig.Click(details.m_btUse);
        _play.Until(() => _play.Sees("Claim"), "shown what was in the chest");
        // PointOf gives a place on the screen, so the click goes to whatever lies there now and
        // not to the button itself.
        _play.Rig.Click(TestRig.PointOf(details.m_btUse));          // an impatient click, beside what was in the chest
        _play.Click("Claim");
        Asks(details.m_btBuy, "Buy: Bronze key");

        ClickBottomBar(UiActionButtonType.InventoryCategoryResource);
        Asks(UseUp("ITEM_GOLD_1000").m_btInstant, "Buy and use: ");

        // Clicks the price and expects a question instead of a purchase: a second later the
        // message box is open and the ankhs are unchanged. Escape declines, so that the next call
        // starts without a box.
        void Asks(UiInstantButton price, string purchase)
        {
            _play.Run(2);
            double ankhs = Stock(UiResourceType.Ankh);
            _play.Rig.Click(price);
            _play.Run(1);
            Assert.Equal((true, ankhs), (UiView.MessageBox!.Box.IsOpen, Stock(UiResourceType.Ankh)));
            Assert.StartsWith(purchase, UiView.MessageBox.Box.m_description.Value);
            _play.Rig.Key(Key.Escape);
            _play.Run(1);
        }
    }

    /// <summary>In each case, the price stands where the last item was used up.</summary>
    [Fact]
    public void A_price_does_not_ask_if_the_player_has_done_something_else_since()
    {
        Give(("ITEM_BRICK_1000", 1));
        ClickBottomBar(UiActionButtonType.Inventory);
        WaitForInventory();
        ClickBottomBar(UiActionButtonType.InventoryCategoryResource);
        // Keeps only the row number. In the next category the same row holds another item, whose
        // price must be charged without a question.
        int row = UseUp("ITEM_GOLD_1000").Index;
        ClickBottomBar(UiActionButtonType.InventoryCategorySpeedUps);
        Buys(row);

        ClickBottomBar(UiActionButtonType.InventoryCategoryResource);
        var bricks = UseUp("ITEM_BRICK_1000");
        // Remembered before scrolling, to prove below that the wheel has moved the next row's
        // price to exactly this point. Otherwise the purchase would not cover the case of a price
        // that slides under the pointer.
        var place = TestRig.PointOf(bricks.m_btInstant);
        _play.Rig.Wheel(bricks, -1);
        _play.Run(1);
        Assert.Equal(place, TestRig.PointOf(Price(bricks.Index + 1)));
        Buys(bricks.Index + 1);

        // Fetches the entry anew at each call, since the category or the scroll position may have
        // changed what the row shows.
        UiInstantButton Price(int row) => ((UiInventoryItemEntry)List.GetEntry(row)!).m_btInstant;

        // Waits for the ankhs to fall. If a question came up instead, they would stay as they are
        // and the wait would not be met.
        void Buys(int row)
        {
            _play.Run(1);
            double ankhs = Stock(UiResourceType.Ankh);
            _play.Rig.Click(Price(row));
            _play.Until(() => Stock(UiResourceType.Ankh) < ankhs, "owner of what he bought");
        }
    }

    [Fact]
    public void Boost_tells_how_strong_it_is_before_it_is_bought()
    {
        // The signal carries no boost category, so it has to be in the state model before the
        // inventory opens.
        UiView.Data.StateModel.InventoryTimeBoostsContext = UiBoostCategory.ECONOMY;
        _play.Get<UiOpenInventorySignal>().Dispatch(UiInventoryContext.TimeBoostItem, UiResourceType.Invalid, false, 0);
        WaitForInventory();
        Assert.Equal("+25%", _play.Seen<UiInventoryItemDetails>().m_outcome.Value.Value);
    }

    [Theory]
    [InlineData("ITEM_BUILDER_24", "Keep your second builder")]
    [InlineData("ITEM_EXTRA_MARCH_24", "Keep your extra march")]
    public void Items_that_give_time_are_offered_all_together_and_then_extend_it(string item, string headlineAfterwards)
    {
        Give((item, 3));
        ClickBottomBar(UiActionButtonType.Inventory);
        WaitForInventory();
        ClickBottomBar(UiActionButtonType.InventoryCategorySpecial);
        _play.Run(1);
        var offer = Choose<UiPremiumUnlockOverlay>(item);
        // All three that the player owns are preselected.
        Assert.Equal(3, offer.m_slider.Value);

        // Uses two of the three, so that one is left with which to open the overlay again.
        offer.m_slider.SetSilently(2);
        _play.Rig.Click(offer.m_useButton);
        _play.Until(() => Amount(item) == 1, "left with one");
        _play.Run(1);
        // Time is running by now, so the headline speaks of keeping what the player has, and with
        // a single item left the area with the slider is gone.
        Assert.Equal(headlineAfterwards, Choose<UiPremiumUnlockOverlay>(item).m_headline.Value);
        Assert.False(offer.m_useAreaWithSlider.ActiveSelf);
    }

    [Fact]
    public void Fortifications_can_be_taken_out_of_the_bag()
    {
        const string TOWERS = "ITEM_FORTIFICATIONS_T1_50";
        Give((TOWERS, 1));
        ClickBottomBar(UiActionButtonType.Inventory);
        WaitForInventory();
        ClickBottomBar(UiActionButtonType.InventoryCategoryWar);
        _play.Run(1);
        _play.Rig.Click(Row(TOWERS).m_btUse);
        _play.Until(() => Amount(TOWERS) == 0, "used");
    }

    [Fact]
    public void Of_what_a_chest_may_hold_only_a_key_explains_itself()
    {
        ClickBottomBar(UiActionButtonType.Inventory);
        WaitForInventory();
        // Returns whether the tooltip is open after a click on the reward's label. It does not
        // close the tooltip, so the result is only telling while none is open beforehand.
        bool Explains(string reward)
        {
            _play.Rig.Click(TestRig.PointOf(_play.Rig.Label(reward)));
            return UiView.ToolTip!.m_openCloseAnimator.IsOpen;
        }
        // The order matters: the elements are evaluated from left to right, and a tooltip opened
        // by the key could still be open when the bricks are tried.
        Assert.Equal([false, true], [Explains("Bricks"), Explains("Bronze key")]);
        _play.Rig.Key(Key.Escape);
        // One Escape closes the tooltip only; the inventory behind it stays.
        Assert.Equal((false, DialogType.Inventory), (UiView.ToolTip!.m_openCloseAnimator.IsOpen, UiView.DialogManager!.GetCurrentDialogType()));
    }

    [Fact]
    public void The_last_minutes_of_a_work_are_free()
    {
        _play.Get<UiStartBuildingTaskSignal>().Dispatch(UiActionButtonType.UpgradeBuilding, UiBuildingType.Palace, PALACE, 2);
        // The work must have reached the client before the inventory is opened for it, as an
        // inventory for work that is not there closes again.
        _play.Until(() => Rest > 0, "at work");
        _play.Get<UiOpenInventorySignal>().Dispatch(UiInventoryContext.SpeedUpBuilding, UiResourceType.Invalid, false, 0);
        WaitForInventory();
        _play.Rig.Click(_play.Rig.Find<UiInventoryProgress>("Work").m_btFree);
        _play.Until(() => UiView.Data.BuildingDataProvider.GetLevel(PALACE) == 2, "done for free");
        _play.Until(() => UiView.DialogManager!.GetCurrentDialogType() == DialogType.Info, "led to what is new");
    }

    [Fact]
    public void Locked_chests_open_as_far_as_the_keys_reach_and_a_missing_key_is_sold()
    {
        Give(("ITEM_CHEST_BRONZE", 3), ("ITEM_KEY_BRONZE", 2));
        ClickBottomBar(UiActionButtonType.Inventory);
        WaitForInventory();
        Assert.Equal(["ITEM_CHEST_BRONZE", "ITEM_KEY_BRONZE", "ITEM_CHEST_WELCOME"], Enumerable.Range(0, List.GetEntryCount()).Select(List.GetItemId));
        // The welcome chest is preselected although it is last in the list.
        Assert.Equal("ITEM_CHEST_WELCOME", List.GetItemId(List.GetSelectedIndex()));

        _play.Rig.Click(Choose<UiCombineItemsOverlay>("ITEM_CHEST_BRONZE").m_openBtn);
        _play.Until(() => _play.Sees("Claim"), "shown what was in them");
        _play.Click("Claim");
        _play.Run(1);
        // Two keys open two of the three chests, which leaves one chest and no key.
        Assert.Equal((1, 0), (Amount("ITEM_CHEST_BRONZE"), Amount("ITEM_KEY_BRONZE")));

        double ankhs = Stock(UiResourceType.Ankh);
        var question = Choose<UiCombineItemsOverlay>("ITEM_CHEST_BRONZE");
        Assert.True(_play.Sees("Not enough keys"));
        _play.Rig.Key(Key.Enter);           // buys nothing
        _play.Run(1);
        Assert.Equal(0, Amount("ITEM_KEY_BRONZE"));
        _play.Rig.Click(question.m_buyKeyBtn);
        _play.Until(() => !_play.Sees("Not enough keys"), "owner of a key");
        _play.Run(1);
        // The same key that bought nothing before now opens the last chest, because its key is
        // there. The 30 ankhs checked below are the price of that one key.
        _play.Rig.Key(Key.Enter);
        _play.Until(() => Amount("ITEM_CHEST_BRONZE") == 0, "through with the chests");
        Assert.Equal(ankhs - 30, Stock(UiResourceType.Ankh));
    }

    [Fact]
    public void A_chest_that_the_server_refuses_to_open_shows_no_loot()
    {
        Give(("ITEM_CHEST_BRONZE", 1), ("ITEM_KEY_BRONZE", 1));
        ClickBottomBar(UiActionButtonType.Inventory);
        WaitForInventory();
        // Makes just the next items/use call fail, and with status 200, so the client cannot tell
        // the failure from the HTTP status.
        _play.Command("net/fail", ("service", "items"), ("method", "use"), ("status", 200), ("times", 1));
        _play.Rig.Click(Choose<UiCombineItemsOverlay>("ITEM_CHEST_BRONZE").m_openBtn);
        _play.Click("OK");
        _play.Run(1);
        // Chest and key are both still there, and the overlay that would show the loot has not
        // opened.
        Assert.Equal((1, 1, false), (Amount("ITEM_CHEST_BRONZE"), Amount("ITEM_KEY_BRONZE"), UiView.OverlayStack!.IsOpen(OverlayType.Unboxing)));
    }

    [Fact]
    public void The_proposal_follows_the_clock_until_the_player_chooses()
    {
        const string QUARTER = "ITEM_SPEEDUP_900";
        // This changes the server only. The client learns of the work through the restart in Give,
        // so Give has to come afterwards.
        _play.Change(world =>
        {
            var palace = world.Table<BuildingRow>().Edit(world.Table<BuildingRow>().All.First(b => b.Slot == PALACE));
            palace.State = Shr.CityBuildingState.CityBuildingState_UPGRADING;
            palace.StartedAt = world.Now;
            palace.DoneAt = world.Now + 5000;
            palace.Queue = 1;
        });
        Give((QUARTER, 9));
        _play.Get<UiOpenInventorySignal>().Dispatch(UiInventoryContext.SpeedUpBuilding, UiResourceType.Invalid, false, 0);
        WaitForInventory();
        Assert.Equal("Choose", Row(QUARTER).m_btUseLook.Caption!.Value);

        var question = Choose<UiInventoryUseMultipleItems>(QUARTER);
        // With almost 5000 seconds to go, five items of 900 take off 4500 and leave the rest to
        // the free end. Six would cover all of it (5400), which is why the slider ends there
        // although nine are owned.
        Assert.Equal((5, 6), (question.m_slider.Value, question.m_slider.Most));
        _play.Rig.Click(question.m_slider.Field);
        // Takes about 210 seconds of play, within the limit of 300. Below 4790, four items (3600)
        // are enough to reach the free end.
        _play.RunUntil(() => Rest < 4790, 300, "a quarter of an hour nearer to the free end");
        // While the field has the focus, the proposal is left alone, so that the clock does not
        // overwrite what the player is about to type.
        Assert.Equal(("5", 5), (question.m_slider.Field.Text, question.m_slider.Value));
        _play.Rig.Click(question.m_total);          // leaves the field
        _play.Run(2);
        // Out of the field, the proposal catches up with the clock and falls to four.
        Assert.Equal(("4", 4), (question.m_slider.Field.Text, question.m_slider.Value));
        _play.Rig.Click(question.m_slider.Field);
        _play.Rig.Type("3");
        // Gives the clock time to replace the typed number, which it must not do.
        _play.Run(3);
        _play.Rig.Key(Key.Enter);
        _play.Until(() => Amount(QUARTER) == 6 && Rest < 2100, "hurried by three of them");
        // Three items take 2700 off slightly less than 4790, which leaves somewhat less than 2090.
        // Two would leave about 2990 and four about 1190, both outside the range.
        Assert.InRange(Rest, 2000, 2100);
    }

    [Fact]
    public void The_inventory_stays_until_nothing_is_missing()
    {
        Give(("ITEM_GOLD_1000", 7));
        // Food is missing as well, so the inventory has to stay open after the gold is complete.
        UiView.Data.StateModel.AddInventoryResource(UiResourceType.Food, 5900);
        _play.Get<UiOpenInventorySignal>().Dispatch(UiInventoryContext.ResourceRequired, UiResourceType.Gold, false, 7500);
        WaitForInventory();
        _play.Rig.Click(Choose<UiInventoryUseMultipleItems>("ITEM_GOLD_1000").m_btOk);
        // The city has one of these from the start, so seven more make eight, and the three
        // proposed leave five.
        _play.Until(() => Amount("ITEM_GOLD_1000") == 5, "richer by the three that were missing");
        _play.Run(2);
        _play.Rig.Click(Choose<UiInventoryUseMultipleItems>("ITEM_GOLD_1000").m_btCancel);          // using more than necessary is allowed
        _play.Run(1);
        _play.Rig.Click(Row("ITEM_FOOD_1000").m_btUse);
        _play.Until(() => !UiView.DialogManager!.HasOpenDialogs, "back with enough of both");
    }

    [Fact]
    public void The_inventory_lists_only_what_it_was_opened_for_also_after_a_visit_to_the_shop()
    {
        DialogType.Modifiers.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Modifiers);
        Want(UiResourceType.Food);
        GoBack(DialogType.Modifiers);
        // Opens the inventory for food again, then for bricks straight from there without going
        // back. The last Escape of the test must still lead to the modifiers and not to the food.
        Want(UiResourceType.Food);
        Want(UiResourceType.Brick);
        // A row other than the first, so that it shows whether the selection survives the visit to
        // the shop.
        List.SetSelectedEntry(2, notify: true);
        DialogType.Payment.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Payment);
        GoBack(DialogType.Inventory);
        // Distinct leaves one element only if every row holds bricks, so leftovers of the food
        // list would fail here.
        Assert.Equal([UiResourceType.Brick], Enumerable.Range(0, List.GetEntryCount())
            .Select(row => UiView.Data.ItemsDataProvider.GetResourceType(List.GetItemId(row))).Distinct());
        Assert.Equal(2, List.GetSelectedIndex());
        GoBack(DialogType.Modifiers);

        void Want(UiResourceType resource)
        {
            _play.Get<UiOpenInventorySignal>().Dispatch(UiInventoryContext.ResourceType, resource, false, 1);
            WaitForInventory();
        }

        void GoBack(DialogType target)
        {
            _play.Rig.Key(Key.Escape);
            _play.WaitFor(target);
        }
    }

    [Fact]
    public void A_shield_that_holds_is_only_replaced_when_the_player_agrees()
    {
        const string SHIELD = "ITEM_SHIELD_8";
        Give((SHIELD, 1));          // a new city has a shield for a day
        _play.Get<UiOpenInventorySignal>().Dispatch(UiInventoryContext.ShieldUp, UiResourceType.Invalid, false, 0);
        WaitForInventory();
        _play.Rig.Click(Row(SHIELD).m_btUse);
        _play.Until(() => _play.Sees("Your current shield would last longer than the new one!") && _play.Sees("8h"), "warned");
        _play.Click("Cancel");
        _play.Run(1);
        // Declining must not use up the item, which is also needed for the second attempt.
        Assert.Equal(1, Amount(SHIELD));
        _play.Rig.Click(Row(SHIELD).m_btUse);
        _play.Click("Activate");
        _play.Until(() => Amount(SHIELD) == 0 && !UiView.DialogManager!.HasOpenDialogs, "back, under the new shield");
    }

    /// <summary>As on a slow line.</summary>
    [Fact]
    public void The_answer_to_a_used_item_leaves_the_inventory_open_that_was_opened_since()
    {
        const string SHIELD = "ITEM_SHIELD_24";
        Give((SHIELD, 1));
        long player = _play.PlayerId;
        // Takes away the shield of the new city, so that the click on Use sends the request at
        // once instead of asking first. Reload brings the change to the client.
        _play.Change(_ => _play.Server.Get<CityBook>().Shield(player, 0));
        _play.Reload();
        OpenShields();
        // Holds back the answer until SetResult is called, and has to be set up before the click
        // that sends the request.
        var late = _play.Delay("items/use");
        _play.Rig.Click(Row(SHIELD).m_btUse);
        _play.LookAtCity();
        OpenShields();
        late.SetResult();
        _play.Until(() => Amount(SHIELD) == 0, "under the shield");
        _play.Run(1);
        // The answer would have closed the inventory it was sent from, but that one was left long
        // ago; the one opened since must remain.
        Assert.Equal(DialogType.Inventory, UiView.DialogManager!.GetCurrentDialogType());

        void OpenShields()
        {
            _play.Get<UiOpenInventorySignal>().Dispatch(UiInventoryContext.ShieldUp, UiResourceType.Invalid, false, 0);
            WaitForInventory();
        }
    }

    [Fact]
    public void Materials_are_sold_by_the_piece_and_by_what_is_missing()
    {
        const UiResourceType LEAF = UiResourceType.CraftingMaterialIngredientCommon;
        double ankhs = Stock(UiResourceType.Ankh);
        ClickBottomBar(UiActionButtonType.Inventory);
        WaitForInventory();
        ClickBottomBar(UiActionButtonType.InventoryCraftingMaterials);
        _play.Run(1);
        _play.Rig.Click(Row(List.GetItemId(0)).m_multibuyButton!);
        var question = WaitFor<UiBuyMultipleItemsOverlay>();
        // One step up from a single piece, so two are bought.
        _play.Rig.Click(question.m_slider.More);
        _play.Rig.Click(question.m_btBuy);
        _play.Until(() => Stock(LEAF) == 2, "owner of two leaves");
        _play.Run(1);

        _play.Get<UiOpenInventorySignal>().Dispatch(UiInventoryContext.CraftingMaterialRequired, LEAF, false, 5);
        WaitForInventory();
        Assert.Equal(1, List.GetEntryCount());
        _play.Rig.Click(Row(List.GetItemId(0)).m_multibuyButton!);
        // Two of the five are there, so this click buys the missing three without asking for a
        // number. At 2 ankhs apiece, 2 and 3 leaves make the 10 checked below.
        _play.Until(() => Stock(LEAF) == 5 && !UiView.DialogManager!.HasOpenDialogs, "back with five");
        Assert.Equal(ankhs - 10, Stock(UiResourceType.Ankh));
    }

    [Fact]
    public void Work_that_is_not_there_takes_no_items()
    {
        foreach (var work in new[]
        {
            UiInventoryContext.SpeedUpBuilding, UiInventoryContext.SpeedUpTrain, UiInventoryContext.SpeedUpHeal, UiInventoryContext.SpeedUpCeremony,
            UiInventoryContext.SpeedUpMarch, UiInventoryContext.ResurrectGuardian, UiInventoryContext.SpeedUpDivinePower, UiInventoryContext.SpeedUpCrafting,
        })
        {
            UiView.SelectionModel.ItemTargetId = "ITEM_CHEST_BRONZE";       // set by an earlier screen
            _play.Get<UiOpenInventorySignal>().Dispatch(work, UiResourceType.Invalid, false, 0);
            // Must be checked before the wait: if the dialog never opened, the condition that none
            // is open would hold at once and prove nothing.
            Assert.True(UiView.DialogManager!.HasOpenDialogs);
            _play.Until(() => !UiView.DialogManager.HasOpenDialogs, $"back from {work}");
            _play.Run(1);
        }
    }

    [Fact]
    public void The_inventory_leads_back_once_the_work_is_done()
    {
        const string PLAN = "GEAR_TRINKET_COMMON_T1", POWER = "DP_FOOD_PRODUCTION_1";
        _play.Command("city/max_city");
        _play.Command("gear/add_materials", ("plan", PLAN), ("amount", 1));
        UiView.SelectionModel.SelectedDivinePowerId = POWER;
        Finish(UiInventoryContext.SpeedUpTrain, () => _play.Get<TroopOrders>().Train(UiTroopId.TROOP_T1_DAMAGER, 90, premiumCost: 0));
        Finish(UiInventoryContext.SpeedUpDivinePower, () => _play.Get<ResearchOrders>().Research(POWER, UiDivinePowerGroup.Wealth, level: 0, ankhs: 0));
        Finish(UiInventoryContext.SpeedUpCrafting,
            () => _play.Get<GearOrders>().Craft(UiView.Data.GuardianGearDataProvider.GetGuardianGearDefinition(PLAN)!));

        // Starts the work from the modifiers dialog, opens the inventory for it and then ends all
        // work on the clock. No key is pressed, so the return to the modifiers has to come from
        // the inventory itself.
        void Finish(UiInventoryContext work, Func<bool> order)
        {
            DialogType.Modifiers.OpenDialog(closeOthers: true);
            _play.WaitFor(DialogType.Modifiers);
            Assert.True(order());
            _play.Run(1);
            _play.Get<UiOpenInventorySignal>().Dispatch(work, UiResourceType.Invalid, false, 0);
            WaitForInventory();
            // Shows that the inventory stays while the work is running; otherwise the return below
            // could have happened too early.
            Assert.Equal(DialogType.Inventory, UiView.DialogManager!.GetCurrentDialogType());
            _play.Command("clock/finish_all");
            _play.WaitFor(DialogType.Modifiers);
        }
    }

    /// <summary>Adds the items on the server, and reloads the client's state.</summary>
    void Give(params (string Item, int Amount)[] items)
    {
        _play.Change(world =>
        {
            // Takes the owner of the first item row as the player, which needs a world where only
            // one player owns items.
            foreach (var (item, amount) in items) _play.Server.Get<ItemBook>().Add(world.Table<ItemRow>().All.First().Owner, item, amount, new());
        });
        // Entries, overlays and dialogs found before this call belong to the game that ends here,
        // so call Give first in a test.
        _play.RestartGame();
        _play.PlayUntilCity();
        _play.Run(1);
    }

    /// <summary>
    /// Uses the item with one click and waits until none is left, so the player must own exactly
    /// one. Returns its row, whose price button the callers need afterwards.
    /// </summary>
    UiInventoryItemEntry UseUp(string item)
    {
        _play.Run(1);
        var row = Row(item);
        _play.Rig.Click(row.m_btUse);
        _play.Until(() => Amount(item) == 0, "left without");
        return row;
    }

    /// <summary>
    /// For items whose Use button opens an overlay of type T instead of using them directly.
    /// </summary>
    T Choose<T>(string item) where T : Component
    {
        _play.Rig.Click(Row(item).m_btUse);
        return WaitFor<T>();
    }

    T WaitFor<T>() where T : Component
    {
        // Overlays may exist while they are hidden, so finding one is not enough; it has to be
        // active and enabled.
        _play.Until(() => _play.Rig.FindAll<T>().Exists(question => question.IsActiveAndEnabled), $"asked by {typeof(T).Name}");
        _play.Run(1);
        return _play.Seen<T>();
    }

    long Rest => UiView.Data.BuildingProgressProvider.GetRemainingTime(PALACE);

    /// <summary>
    /// Accepts any dialog that is loaded and fully open, whatever its type. A test that depends on
    /// the type has to check it itself.
    /// </summary>
    void WaitForInventory()
    {
        _play.Until(() => UiView.DialogManager!.GetCurrentDialog() is { Loaded: true, Dialog.State: UiOpenCloseAnimator.DialogState.Open }, "in the inventory");
        _play.Run(0.5);
    }

    static double Stock(UiResourceType type) => UiView.Data.CityResourcesDataProvider.GetValue(type);
    /// <summary>
    /// An item that the model does not know counts as 0, so waiting for 0 also works when the entry
    /// is removed.
    /// </summary>
    int Amount(string item) => _play.Get<ItemsModel>().GetItem(item)?.amount ?? 0;
    void ClickBottomBar(UiActionButtonType action) => _play.Rig.Click(UiView.ActionBar!.GetButton(action)!);

    /// <summary>
    /// Throws if the item is not listed, for example because another category is open.
    /// </summary>
    UiInventoryItemEntry Row(string item) =>
        Enumerable.Range(0, List.GetEntryCount()).Select(i => (UiInventoryItemEntry)List.GetEntry(i)!).First(row => row.ItemId == item);
}
