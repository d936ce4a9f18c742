/*
 * Plays the army's screens with mouse and keyboard. A test sets up its troops, research or stocks
 * by command or directly in the server's tables, with a Reload where the client has to load the
 * change, and then reaches a building's dialog through Enter or OpenPage. Results are read from
 * the visible texts and from the providers behind UiView. The local Click lets the game run for
 * 0.6 seconds afterwards, whereas direct calls to the rig need a Run or Until of their own before
 * the next look.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Research;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Hospitals;
using Tarvenor.Ui.Screens.Inventories;
using Tarvenor.Ui.Screens.Modifiers;
using Tarvenor.Ui.Screens.Parades;
using Tarvenor.Ui.Screens.Troops;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Vocabulary;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Vocabulary.UiTroopId;

namespace Tarvenor.Play.Tests;

/// <summary>Tests barracks, stronghold, hospital, parade ground and bonus overview with clicks against the real server.</summary>
public sealed class ArmyTests : IDisposable
{
    const int PALACE = 1, STRONGHOLD = 7, HOSPITAL = 26, BARRACKS = 34;

    readonly PlayRig _play = new();
    /// <summary>
    /// Read after PlayUntilCity, when the player exists; rows added on the server are filed under
    /// this id.
    /// </summary>
    readonly long _player;

    public ArmyTests()
    {
        _play.PlayUntilCity();
        _player = _play.PlayerId;
    }

    public void Dispose() => _play.Dispose();

    static IUiLogicData Data => UiView.Data;
    UiTroopInfoBarracks Page => _play.Seen<UiTroopInfoBarracks>();
    UiHospital Hospital => _play.Seen<UiHospital>();

    [Fact]
    public void Troops_are_trained_for_the_shown_price_announced_and_dismissed()
    {
        OpenPage(BARRACKS, TROOP_T1_RANGED);
        Assert.Equal(50, Page.m_amountSlider.Value);
        TypeAmount(Page.m_amountSlider.Field, "12");
        // Twelve archers at 30 gold and 8 seconds each make 360 gold and 96 seconds. The text has
        // a non-breaking space between minutes and seconds.
        AssertSees("360", "1m\u00A036s");
        double gold = Stock(UiResourceType.Gold);
        _play.Rig.Key(Key.Enter);
        _play.Until(() => _play.Sees("(12)"), "shown the running order above the list");
        Assert.InRange(gold - Stock(UiResourceType.Gold), 359, 360);        // a little has been produced in the meantime

        _play.LookAtCity();
        // The limit of 100 seconds just covers the 96 that the order takes.
        _play.RunUntil(() => _play.Sees("New troops are ready: Reed archers"), 100, "told of the new troops");
        Assert.Equal(12, InCity(TROOP_T1_RANGED));

        OpenPage(BARRACKS, TROOP_T1_RANGED);
        Click(Page.m_btDestroy);
        var question = _play.Seen<UiDestroyTroopsOverlay>();
        TypeAmount(question.m_slider.Field, "5");
        _play.Rig.Key(Key.Enter);           // nobody gets them back, so it does not confirm
        _play.Run(1);
        Assert.Equal(12, InCity(TROOP_T1_RANGED));
        Click(question.m_btDestroy);
        _play.Until(() => _play.Sees("7 in the city") && !question.SceneObject.ActiveInHierarchy, "rid of five");
    }

    /// <summary>Also if the player has pressed a button there before.</summary>
    [Fact]
    public void Tab_leads_to_the_amount_and_enter_trains_it()
    {
        OpenPage(BARRACKS, TROOP_T1_RANGED);
        // Leaves the instant button as the last one pressed. If Enter still went to it below,
        // ankhs would be spent, which the final comparison would show; the stock is therefore read
        // after this purchase.
        Click(Page.m_btInstant);
        double ankhs = Stock(UiResourceType.Ankh);
        Click(Row(TROOP_T1_RANGED));
        _play.Rig.Key(Key.Tab);
        _play.Rig.Type("5");
        _play.Rig.Key(Key.Enter);
        _play.Until(() => _play.Sees("(5)"), "shown the running order");
        Assert.Equal(ankhs, Stock(UiResourceType.Ankh));
    }

    [Fact]
    public void A_running_order_can_be_passed_with_ankhs_sped_up_and_cancelled()
    {
        OpenPage(BARRACKS, TROOP_T1_RANGED);
        Click(Page.m_btBuy);
        Click(Row(TROOP_T1_DAMAGER));
        // While the archers are in training, the page of another troop offers neither a second
        // order nor a dismissal; the purchase with ankhs remains.
        Assert.False(Page.m_btBuy.SceneObject.ActiveSelf || Page.m_btDestroy.SceneObject.ActiveSelf);
        // The price is read before the click, as the page may show another one after the purchase.
        double ankhs = Stock(UiResourceType.Ankh) - Page.m_btInstant.GetTotalCost();
        Click(Page.m_btInstant);
        // The city starts with 30 of these troops, and the purchase adds 50.
        Assert.Equal((80, ankhs), (InCity(TROOP_T1_DAMAGER), Stock(UiResourceType.Ankh)));

        long end = Data.TroopProgressProvider.GetFinishedTime(TROOP_T1_RANGED);
        SpeedUpByAMinute(_play.Seen<UiBarracksProgress>().m_btSpeedUp);
        // Compares points in time and not remaining seconds, so the time spent on clicking does
        // not matter.
        Assert.Equal(end - 60, Data.TroopProgressProvider.GetFinishedTime(TROOP_T1_RANGED));

        Click(_play.Seen<UiBarracksProgress>().m_btCancel);
        _play.Click("Yes");
        _play.Until(() => !_play.Sees("(50)"), "rid of the order");
        Assert.Equal((UiTroopId.INVALID, 0), (Data.TroopProgressProvider.GetProducedTroopType(), InCity(TROOP_T1_RANGED)));
    }

    /// <summary>
    /// The status selects the way to fail: 0 cuts the connection in the server hook, any other
    /// value is handed to the net/fail command for a single request.
    /// </summary>
    [Theory]
    [InlineData(200)]       // refused
    [InlineData(0)]         // never answered
    public void An_order_that_fails_leaves_the_page_open_and_the_next_click_counts(int status)
    {
        OpenPage(BARRACKS, TROOP_T1_RANGED);
        _play.Server.Disturb = http =>
        {
            bool isLost = status == 0 && http.Request.Path.Value!.EndsWith("troops/produce");
            // Stays in force for each matching request until the hook is removed below, so a
            // repeated attempt of the client fails too.
            if (isLost) http.Abort();
            return Task.FromResult(isLost);
        };
        if (status != 0) _play.Command("net/fail", ("service", "troops"), ("method", "produce"), ("status", status), ("times", 1));
        Click(Page.m_btBuy);
        _play.Until(() => !Page.m_btBuy.m_look.Busy, "free again");
        Assert.Equal(UiTroopId.INVALID, Data.TroopProgressProvider.GetProducedTroopType());

        // The hook must be gone before the second click, which is expected to succeed.
        _play.Server.Disturb = null;
        _play.Click("OK");
        _play.Run(1);
        Click(Page.m_btBuy);
        Assert.Equal(TROOP_T1_RANGED, Data.TroopProgressProvider.GetProducedTroopType());
    }

    [Fact]
    public void Research_unlocks_a_troop_and_its_bonus_shows_with_its_source()
    {
        OpenPage(BARRACKS, TROOP_T2_DAMAGER);
        // A troop that is not researched yet can be bought in neither way; the page shows the way
        // to the temple instead.
        Assert.True(Page.m_btGoToTemple.SceneObject.ActiveSelf && !Page.m_btBuy.SceneObject.ActiveSelf && !Page.m_btInstant.SceneObject.ActiveSelf);
        Click(Page.m_btGoToTemple);
        Assert.Equal(UiBuildingType.TempleOfWar, UiView.SelectionModel.BuildingType);
        _play.Change(world =>
        {
            world.Table<ResearchRow>().Add(_player, "DP_TROOP_ATTACK_1", new() { Level = 5 });
            world.Table<ResearchRow>().Add(_player, "DP_TROOP_T2_DAMAGER", new() { Level = 1 });
        });
        // The research was written straight into the server's table, so the client has to load its
        // state again before the troop is unlocked for it.
        _play.Reload();

        OpenPage(BARRACKS, TROOP_T2_DAMAGER);
        Click(Page.m_btInstant);
        Assert.Equal(50, InCity(TROOP_T2_DAMAGER));

        _play.LookAtCity();
        _play.ClickBuilding(BARRACKS);
        _play.ClickAction(UiActionButtonType.ParadeGround);
        _play.WaitFor(DialogType.ParadeGround);
        AssertSees("80", "+10%", "1,705");        // (30 × 10 + 50 × 25) × 1.1
        var damage = _play.Rig.Find<UiArmyStat>("RelativeModifier TroopFieldDamage");
        Click(damage);
        AssertSees("Temple of war");
        _play.Run(1);
        _play.Rig.Key(Key.Enter);
        _play.Until(() => UiView.OverlayStack!.IsEmpty, "rid of the explanation");
        // Opened a second time to check that leaving for the city clears the explanation as well,
        // not just the Enter key.
        Click(damage);

        _play.LookAtCity();
        Assert.True(UiView.OverlayStack!.IsEmpty);
        UiView.ActionBar!.ExecuteAction(UiActionButtonType.ModifierOverview);
        _play.WaitFor(DialogType.Modifiers);
        // The row may lie outside the visible part of the list, so it is scrolled into reach
        // before the click.
        Click(ScrolledTo(
            _play.Rig.FindAll<UiModifierOverviewCategoryModifierEntry>().Single(row => row.Definition?.Target == UiModifierTarget.TroopFieldDamage)));
        AssertSees("+10%", "Temple of war");
    }

    [Fact]
    public void The_stronghold_builds_fortifications_and_leads_to_the_siege_phase()
    {
        _play.Command("city/upgrade_building_to", new Req.Building { slotId = PALACE, newSlotId = 3 });
        _play.Reload();
        OpenPage(STRONGHOLD, FORTIFICATION_T1_DAMAGER);
        Click(Page.m_btBuy);
        AssertSees("Stronghold", "(50)");

        // Simulates a click on a notification. Both buildings share the dialog, which stays open.
        _play.Get<UiGoToBuildingSignal>().Dispatch(UiBuildingType.Barracks, UiActionButtonType.VisitBuilding);
        _play.Run(1);
        AssertSees("Barracks", "River spears");
        // The order of 50 belongs to the stronghold and must not linger when the shared dialog
        // turns to the barracks.
        Assert.False(_play.Sees("(50)"));

        // Ends the order on the server, so that the parade ground can show the 50 fortifications
        // as finished.
        _play.Command("clock/finish_all");
        _play.LookAtCity();
        _play.Get<UiGoToBuildingSignal>().Dispatch(UiBuildingType.Stronghold, UiActionButtonType.BuildingInfo);
        _play.WaitFor(DialogType.Info);
        _play.ClickAction(UiActionButtonType.ParadeGround);
        _play.WaitFor(DialogType.ParadeGround);
        var towers = _play.Seen<UiParadeTroopEntry>();
        Assert.Equal((FORTIFICATION_T1_DAMAGER, 50), (towers.m_troopSlot.TroopType, towers.m_troopSlot.GetAmount()));
        Click(towers);
        AssertSees("Slinger posts");
        _play.Click("Main phase");
        _play.Run(0.2);
        Assert.Equal(TROOP_T1_DAMAGER, _play.Seen<UiParadeTroopEntry>().m_troopSlot.TroopType);
    }

    [Fact]
    public void The_wounded_are_healed_as_far_as_the_food_reaches_then_with_a_speed_up_and_with_ankhs()
    {
        _play.Change(_ => _play.Server.Get<BuildingBook>().Add(_player, HOSPITAL, Shr.BuildingType.BuildingType_HOSPITAL, 5));
        _play.Reload();
        _play.Command("troops/set", Troops((TROOP_T2_RANGED, 20), (TROOP_T1_DAMAGER, 100)));
        // As many are wounded as were set, 20 + 100 = 120, so nobody is fit and later counts in
        // the city are healed troops.
        _play.Command("troops/injuretroops", Troops((TROOP_T2_RANGED, 20), (TROOP_T1_DAMAGER, 100)));
        // Enough for exactly 80 of the wounded: 20 × 22 = 440 for the archers leaves 600, which
        // heals 60 spears at 10 each.
        _play.Command("resource/set", new Shr.ResourceItemList { items = [new() { resourceName = "ResourceName_FOOD", amount = 1040 }] });
        Enter(HOSPITAL);
        AssertSees("80 of 120 chosen");        // 20 for 22 food each, then 60 for 10 each
        _play.Click("Select none");
        // Unlike the first proposal, this choice goes beyond the stock of food, so the dialog
        // offers to get food and hides the button for healing.
        _play.Click("Select all");
        _play.Run(0.2);
        Assert.True(_play.Sees("Get Food") && !Hospital.m_startHealingProcessButton.SceneObject.ActiveSelf);

        var spears = _play.Rig.FindAll<UiHospitalTroopTierEntry>().Single(row => row.TroopId == TROOP_T1_DAMAGER && row.SceneObject.ActiveInHierarchy);
        // The long drag to the left brings the spears down to 0 and the plus button makes it 1;
        // with the 20 archers that gives the 21 in healing.
        _play.Rig.Drag(spears.m_troopSetupEntry.m_troopAmountSlider, new(-400, 0));
        Click(spears.m_troopSetupEntry.m_buttonPlus);
        Click(Hospital.m_startHealingProcessButton);
        Assert.Equal(21, Data.TroopHospitalProvider.GetTotalTroopAmountHealing());
        Click(Hospital.m_healingCancelButton);
        _play.Click("Yes");
        _play.Until(() => Data.TroopHospitalProvider.GetTotalTroopAmountInHospital() == 120, "back in bed");

        _play.Run(1);
        _play.Rig.Click(spears.m_troopSetupEntry.m_troopAmountSlider);
        // Held down for 0.6 seconds and then released, so the amount goes on rising during that
        // time.
        _play.Rig.Press(spears.m_troopSetupEntry.m_buttonPlus);
        _play.Run(0.6);
        _play.Rig.Release();
        int chosen = spears.m_troopSetupEntry.CurrentAmount;
        Assert.InRange(chosen, 55, 80);        // half of the slider, and more while the button was pressed, but no more than there is food for
        Click(Hospital.m_startHealingProcessButton);
        SpeedUpByAMinute(Hospital.m_healingSpeedUpButton);
        // Allows two seconds for each chosen spear less the minute saved: for 60 of them, 2 × 60 -
        // 60 = 60 seconds.
        _play.RunUntil(() => InCity(TROOP_T1_DAMAGER) == chosen, 2 * chosen - 60, "healed a minute sooner");

        // Clears a choice that may be left over, so that "Select all" starts from nothing.
        if (_play.Sees("Select none")) _play.Click("Select none");
        _play.Click("Select all");
        _play.Run(0.2);
        double ankhs = Stock(UiResourceType.Ankh) - Hospital.m_instantButton.GetTotalCost();
        Click(Hospital.m_instantButton);
        Assert.Equal((100, 20, ankhs), (InCity(TROOP_T1_DAMAGER), InCity(TROOP_T2_RANGED), Stock(UiResourceType.Ankh)));
        AssertSees("Everyone is well");
    }

    [Fact]
    public void Troops_eat_the_same_food_on_both_sides()
    {
        // So many troops make consumption outweigh production clearly within a single minute.
        _play.Command("troops/set", Troops((TROOP_T4_SIEGE, 90_000)));
        double before = Stock(UiResourceType.Food);
        _play.Run(60);
        // The net loss of 35,403 an hour comes to about 590 in 60 seconds, the middle of the
        // range.
        Assert.InRange(before - Stock(UiResourceType.Food), 570, 610);        // 36,003 consumed and 600 produced in an hour
        double onServer = _play.Ask(_ => _play.Server.Get<ResourceBook>().Amount(_player, Shr.ResourceName.ResourceName_FOOD));
        // One second is worth 35,403 / 3,600, or about 9.8 food, which the 10 on either side
        // cover.
        Assert.InRange(Stock(UiResourceType.Food) - onServer, -10, 10);       // the two clocks can differ by one second
    }

    static int InCity(UiTroopId type) => Data.TroopDataProvider.GetAmountInCity(type);
    static double Stock(UiResourceType type) => Data.CityResourcesDataProvider.GetValue(type);

    static Req.TroopDataList Troops(params (UiTroopId Type, int Amount)[] troops) =>
        new() { troops = [.. troops.Select(t => new Req.TroopData { troopId = UiEnumHelper.Convert(t.Type), amount = t.Amount })] };

    void AssertSees(params string[] texts)
    {
        // Takes a single snapshot, so the texts must be visible at the same moment; a failure
        // lists what was there instead.
        var seen = _play.Rig.VisibleTexts();
        Assert.True(texts.All(seen.Contains), $"saw only {string.Join(" | ", seen)}");
    }

    void Click(Component target)
    {
        _play.Rig.Click(target);
        _play.Run(0.6);
    }

    void Enter(int slot)
    {
        _play.ClickBuilding(slot);
        _play.ClickAction(UiActionButtonType.VisitBuilding);
        _play.WaitFor(DialogType.Building);
    }

    void OpenPage(int slot, UiTroopId type)
    {
        Enter(slot);
        Click(Row(type));
        // Makes a click that hit the wrong row fail here and not later with a puzzling price or
        // amount.
        Assert.Equal(type, Page.GetTroopType());
    }

    UiTroopEntry Row(UiTroopId type) => ScrolledTo(_play.Seen<UiTierCategoryList>().GetTroopEntryByTroopId(type)!);

    /// <summary>Scrolls with the mouse wheel until the row is in the middle half of its list.</summary>
    T ScrolledTo<T>(T row) where T : Component
    {
        var list = row.GetInParents<ScrollView>(inactive: false)!;
        // The distance is measured anew before each turn of the wheel, as the turn moves the row.
        // The pattern "is var off" always matches and merely names the value: at 600 the wheel
        // turns one notch in that direction, at 250 or less the loop ends. It also ends after 100
        // turns.
        for (int i = 0; i < 100 && TestRig.PointOf(row).Y - TestRig.PointOf(list).Y is var off && Math.Abs(off) > 250; i++)
        {
            _play.Rig.Wheel(list, Math.Sign(off));
            _play.Run(0.2);
        }
        return row;
    }

    void TypeAmount(InputField field, string amount)
    {
        _play.Rig.Click(field);
        // Selects the old amount so that typing replaces it: 50 becomes 12 and not a mixture of
        // both.
        _play.Rig.Key(Key.A, control: true);
        _play.Rig.Type(amount);
        _play.Run(1.5);        // a refresh in the meantime must not overwrite it
    }

    /// <summary>Opens the inventory, and returns to the panel.</summary>
    void SpeedUpByAMinute(UiSpeedUpButton button)
    {
        Click(button);
        _play.WaitFor(DialogType.Inventory);
        Click(_play.Rig.FindAll<UiInventoryItemEntry>().Single(row => row.SceneObject.ActiveInHierarchy && row.ItemId == "ITEM_SPEEDUP_60").m_btUse);
        var question = _play.Seen<UiInventoryUseMultipleItems>();
        // The question can propose several items. The surplus is calculated once before the first
        // click, so a proposal of 5 gives 4 clicks on "less" and leaves one item, which is one
        // minute.
        for (long tooMany = question.m_slider.Value - 1; tooMany > 0; tooMany--) Click(question.m_slider.Less);
        Click(question.m_btOk);
        // The inventory stays open after the use; Escape leads back to the dialog of the building,
        // where the caller goes on.
        _play.Rig.Key(Key.Escape);
        _play.WaitFor(DialogType.Building);
    }
}
