/*
 * Researches divine powers through the temple screens and checks the outcome in the client's data
 * providers. Most tests call Open, which clicks a temple in the city, visits it and picks a power
 * with Choose, and then press buttons of Offer or Progress. Click lets the game run on for a
 * moment after each press, so many asserts can follow it directly, while Until and RunUntil cover
 * what takes longer. The constructor raises the palace, so that the temples are unlocked unless a
 * test lowers it again.
 */
using Tarvenor.Model.DivinePowers;
using Tarvenor.Ui.Data.Powers;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Affairs;
using Tarvenor.Ui.Screens.Inventories;
using Tarvenor.Ui.Screens.Temples;
using Tarvenor.Ui.Screens.Troops;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests research in the temples with clicks against the real server.</summary>
public sealed class TempleTests : IDisposable
{
    /// <summary>
    /// These are the building slots in the city that Open, EditBuilding and the upgrade command
    /// take.
    /// </summary>
    const int PALACE = 1, WAR = 2, WEALTH = 4;
    /// <summary>
    /// The first two powers belong to the temple of wealth, the last two to the temple of war.
    /// SPEARS stays blocked until ATTACK has level 1.
    /// </summary>
    const string FOOD = "DP_FOOD_PRODUCTION_1", BRICK = "DP_BRICK_PRODUCTION_1", ATTACK = "DP_TROOP_ATTACK_1", SPEARS = "DP_INFANTRY_ATTACK_1";

    readonly PlayRig _play = new();

    public TempleTests()
    {
        _play.PlayUntilCity();
        _play.Command("city/upgrade_building_to", new Req.Building { slotId = PALACE, newSlotId = 5 });
        _play.Reload();
    }

    public void Dispose() => _play.Dispose();

    static IDivinePowersDataProvider Powers => UiView.Data.DivinePowersDataProvider;
    /// <summary>
    /// The temple is looked up at each use, and Offer and Progress go through it, so they follow
    /// the screen shown now. The building dialog must therefore be open when any of the three is
    /// read.
    /// </summary>
    UiBuildingTemple Temple => _play.Seen<UiBuildingTemple>();
    UiTempleSelection Offer => Temple.m_details.m_selection;
    UiDivinePowerProgress Progress => Temple.m_details.m_inProgress;

    [Fact]
    public void Research_costs_what_is_shown_is_announced_and_raises_production()
    {
        Open(WEALTH, FOOD);
        // Both values are taken before the click, as the price and the gain are measured against
        // them.
        double gold = Stock(UiResourceType.Gold), production = FoodPerHour();
        // Adds up the gold among the first three cost entries and counts other resources as 0:
        // entries of 500 gold and 300 food would give 500.
        int price = Enumerable.Range(0, 3).Sum(i => Powers.GetCost(out var resource, FOOD, 0, i) is var amount && resource == UiResourceType.Gold ? amount : 0);
        // A price of 0 would make the checks on the text and the stock say little, so it is ruled
        // out first. N0 writes the number with group separators, as the button does.
        Assert.True(price > 0 && _play.Sees($"{price:N0}"));
        Click(Offer.m_btResearch);
        Assert.True(Progress.SceneObject.ActiveSelf && !Offer.m_btResearch.SceneObject.ActiveInHierarchy);
        Assert.InRange(gold - Stock(UiResourceType.Gold), price - 1, price);        // a little has been produced in the meantime

        _play.LookAtCity();
        // Levels count from 0 in the data provider, so the first level, shown as I, is read as 0.
        // The text has a no-break space before the numeral, and an ordinary space would not match.
        _play.RunUntil(() => _play.Rig.VisibleTexts().Any(text => text.Contains("Gift of wheat\u00A0I") && Powers.GetLevel(FOOD) == 0),
            120, "told of the new power");
        _play.Until(() => FoodPerHour() > production, "growing more food");
    }

    [Fact]
    public void Running_research_can_be_passed_with_ankhs_sped_up_and_cancelled()
    {
        // Level 4 in this command is level 3 in the client's count, which is the value the last
        // assert expects after the cancelled research.
        _play.Command("city/research_divine_power_to", new Req.DivinePower { id = FOOD, level = 4 });
        _play.Command("city/upgrade_building_to", new Req.Building { slotId = WEALTH, newSlotId = 5 });
        _play.Command("items/add", new Req.ItemBuy { itemId = "ITEM_SPEEDUP_60", amount = 1 });
        Open(WEALTH, FOOD);
        Click(Offer.m_btResearch);

        Choose(BRICK);
        // While FOOD is being researched, BRICK cannot be started in the ordinary way, but it can
        // still be finished at once for ankhs.
        Assert.False(Offer.m_btResearch.SceneObject.ActiveSelf);
        // The expected rest is worked out before the click, because the button's cost is that of
        // the level offered now.
        double ankhs = Stock(UiResourceType.Ankh) - Offer.m_btInstant.GetTotalCost();
        Click(Offer.m_btInstant);
        Assert.Equal((0, ankhs), (Powers.GetLevel(BRICK), Stock(UiResourceType.Ankh)));

        long end = Powers.GetFinishedTime(FOOD);
        Click(Progress.m_btSpeedUp);
        _play.WaitFor(DialogType.Inventory);
        // Single fails when the item has no visible row or more than one, so a wrong row cannot be
        // used by mistake.
        Click(_play.Rig.FindAll<UiInventoryItemEntry>().Single(row => row.SceneObject.ActiveInHierarchy && row.ItemId == "ITEM_SPEEDUP_60").m_btUse);
        var question = _play.Seen<UiInventoryUseMultipleItems>();
        // Brings the slider down to one item: from 5 it clicks four times, and from 1 not at all.
        // With more items the end would move by more than the 60 checked below.
        for (long tooMany = question.m_slider.Value - 1; tooMany > 0; tooMany--) Click(question.m_slider.Less);
        Click(question.m_btOk);
        Assert.Equal(end - 60, Powers.GetFinishedTime(FOOD));

        // The inventory has taken the temple's place, so the temple is opened anew from the city.
        _play.LookAtCity();
        Open(WEALTH, FOOD);
        Click(Progress.m_btCancel);
        _play.Click("Yes");
        _play.Until(() => Offer.m_btResearch.SceneObject.ActiveInHierarchy, "offered the same level again");
        Assert.Equal((3, false), (Powers.GetLevel(FOOD), Progress.SceneObject.ActiveSelf));
    }

    [Fact]
    public void A_locked_temple_says_what_unlocks_it_instead_of_its_level()
    {
        // Level 2 is just below the 3 that the temple of wealth needs, while the temple of war is
        // still open. The row is edited on the server, hence the reload.
        _play.EditBuilding(PALACE, palace => palace.Level = 2);
        _play.Reload();
        Open(WAR, ATTACK);
        Assert.Equal("Level 1", Temple.m_level.Value);
        // The temples form a ring of war, protection and wealth, so one step left from war arrives
        // at wealth.
        Click(Temple.m_btSwipeLeft);
        Assert.Equal((UiDivinePowerGroup.Wealth, ""), (Temple.PowerGroup, Temple.m_level.Value));
        Assert.True(_play.Sees("Unlocked at palace level 3"));
    }

    /// <summary>As on a slow line.</summary>
    [Fact]
    public void The_answer_to_one_research_leaves_the_page_of_the_next_power_open()
    {
        Open(WEALTH, FOOD);
        OpenLevels();
        // The delay must be set before the click that sends the request. It holds the answer back
        // until SetResult is called, by which time the page of BRICK is open.
        var late = _play.Delay("activate");
        // The page of levels has its own selection panel, so the button is looked up there and not
        // through Offer.
        Click(_play.Seen<UiTempleSelection>().m_btResearch);
        _play.Rig.Key(Key.Escape);
        _play.WaitFor(DialogType.Building);
        Choose(BRICK);
        OpenLevels();
        late.SetResult();
        _play.Until(() => Powers.GetFinishedTime(FOOD) > 0, "researching");
        // The finished time shows that the answer has arrived. This extra second gives a mistaken
        // closing of the page time to happen before the assert.
        _play.Run(1);
        Assert.Equal(DialogType.DivinePower, UiView.DialogManager!.GetCurrentDialogType());

        void OpenLevels()
        {
            Click(Temple.m_btLevels);
            _play.WaitFor(DialogType.DivinePower);
        }
    }

    /// <summary>As when all marches are out, and a power would bring another one.</summary>
    [Fact]
    public void The_way_from_the_map_to_a_power_ends_with_an_arrow_at_it()
    {
        new MapPlayer(_play).Enter();
        // The arrow follows its own id, so both the selected power and the one to point at are set
        // before the signal goes out.
        UiView.SelectionModel.SelectedDivinePowerId = UiView.SelectionModel.HelperArrowDivinePowerId = BRICK;
        _play.Get<UiGoToBuildingSignal>().Dispatch(UiBuildingType.TempleOfWealth, UiActionButtonType.VisitBuilding);
        _play.WaitFor(DialogType.Building);
        _play.Until(() => UiView.UiManager.m_indicatorArrow.IsActiveAndEnabled, "shown the power");
        // Following the arrow must leave BRICK selected; if it pointed at another entry, the
        // selection would change.
        _play.FollowArrow();
        Assert.Equal(BRICK, UiView.SelectionModel.SelectedDivinePowerId);
    }

    [Fact]
    public void The_arrow_at_a_power_is_not_left_over_when_escape_closes_the_temple()
    {
        UiView.SelectionModel.SelectedDivinePowerId = UiView.SelectionModel.HelperArrowDivinePowerId = BRICK;
        _play.Get<UiGoToBuildingSignal>().Dispatch(UiBuildingType.TempleOfWealth, UiActionButtonType.VisitBuilding);
        var arrow = UiView.UiManager.m_indicatorArrow;
        // Escape is pressed only when the arrow is fully opaque, so that a passing test means it
        // was really shown and then taken away.
        _play.Until(() => arrow.IsSeen && arrow.m_image.Color.A == 1, "shown the power");
        _play.Rig.Key(Key.Escape);
        _play.Run(1);
        Assert.Equal(0, arrow.m_image.Color.A);
    }

    [Fact]
    public void The_question_about_one_research_does_not_cancel_the_next()
    {
        Open(WEALTH, FOOD);
        Click(Offer.m_btResearch);
        Click(Progress.m_btCancel);
        // FOOD is finished while the question about cancelling it is still open. The next research
        // is then ordered without clicks, and Yes must not be applied to it.
        _play.Command("clock/finish_all");
        _play.Get<ResearchOrders>().Research(BRICK, UiDivinePowerGroup.Wealth, level: 0, ankhs: 0);
        _play.Click("Yes");
        _play.Run(1);
        Assert.Equal(BRICK, Powers.GetResearchingDivinePowerId(UiDivinePowerGroup.Wealth));
    }

    /// <summary>
    /// The order fails in two ways: the server answers with a refusal, or the connection breaks off
    /// without an answer.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Order_that_fails_leaves_the_offer_and_the_next_click_counts(bool isRefused)
    {
        Open(WEALTH, FOOD);
        if (isRefused) _play.Command("net/fail", ("service", "divinepower"), ("method", "activate"), ("status", 200), ("times", 1));
        else _play.Server.Disturb = http =>
        {
            // Only the research order is broken off. Returning true marks the request as dealt
            // with, and all others go on as usual.
            bool isLost = http.Request.Path.Value!.EndsWith("divinepower/activate");
            if (isLost) http.Abort();
            return Task.FromResult(isLost);
        };
        Click(Offer.m_btResearch);
        _play.Until(() => !Offer.m_btResearch.m_look.Busy, "free again");
        Assert.False(Progress.SceneObject.ActiveSelf);

        // The refusal was limited to one time, but the disturbance lasts until it is taken out
        // here, and would also break the second order.
        _play.Server.Disturb = null;
        _play.Click("OK");
        _play.Run(1);
        Click(Offer.m_btResearch);
        Assert.True(Progress.SceneObject.ActiveSelf);
    }

    [Fact]
    public void Blocked_power_leads_to_what_is_missing()
    {
        _play.Command("city/upgrade_building_to", new Req.Building { slotId = WAR, newSlotId = 2 });
        Open(WAR, SPEARS);
        Assert.True(_play.Sees("Battle spirit\u00A0I, level 1") && !Offer.m_btResearch.SceneObject.ActiveSelf && !Offer.m_btInstant.SceneObject.ActiveSelf);
        Click(Offer.m_btJumpToDivinePower);
        Assert.Equal(ATTACK, UiView.SelectionModel.SelectedDivinePowerId);

        // The jump has selected ATTACK, which is not blocked. Without gold its offer changes while
        // the page is open, from researching to buying resources.
        _play.Command("resource/set", new Shr.ResourceItemList { items = [new() { resourceName = "ResourceName_GOLD", amount = 0 }] });
        _play.Until(() => Offer.m_btBuyResources.SceneObject.ActiveSelf && !Offer.m_btResearch.SceneObject.ActiveSelf, "sent for gold");

        Choose("DP_TROOP_T2_DAMAGER");
        Click(Offer.m_btUpgradeBuilding);
        _play.RunUntil(() => UiView.DialogManager!.GetCurrentDialogType() != DialogType.Building, 5, "led to the temple itself");
    }

    [Fact]
    public void Buttons_and_swipes_lead_round_the_three_temples()
    {
        Open(WEALTH, FOOD);
        foreach (var group in new[] { UiDivinePowerGroup.War, UiDivinePowerGroup.Protection, UiDivinePowerGroup.Wealth })
        {
            Click(Temple.m_btSwipeRight);
            // The selected power has to change along with the temple, or the details would show a
            // power of the temple just left.
            Assert.Equal((group, group), (Temple.PowerGroup, Powers.GetGroup(UiView.SelectionModel.SelectedDivinePowerId)));
        }
        // A drag to the right steps back, from wealth to protection, so one click to the right
        // then returns to wealth.
        _play.Rig.Drag(Temple.m_divinePowerList, new(600, 0));
        _play.Run(0.5);
        Assert.Equal(UiDivinePowerGroup.Protection, Temple.PowerGroup);
        Click(Temple.m_btSwipeRight);
        Click(Temple.m_btLevels);
        _play.WaitFor(DialogType.DivinePower);
        Click(_play.Seen<UiTempleSelection>().m_btResearch);
        _play.WaitFor(DialogType.Building);
        Assert.True(Progress.SceneObject.ActiveSelf);
    }

    [Fact]
    public void Locked_troop_leads_to_its_power_and_is_trained_afterwards()
    {
        const int barracks = 34;
        const UiTroopId troop = UiTroopId.TROOP_T2_DAMAGER;
        _play.Command("city/upgrade_building_to", new Req.Building { slotId = WAR, newSlotId = 3 });
        _play.ClickBuilding(barracks);
        _play.ClickAction(UiActionButtonType.VisitBuilding);
        _play.WaitFor(DialogType.Building);
        var row = _play.Seen<UiTierCategoryList>().GetTroopEntryByTroopId(troop)!;
        // The row may lie outside the visible part of the list, where a click would miss it, so it
        // is scrolled into view first.
        row.GetInParents<ScrollView>(inactive: true)!.Show(row.SceneObject.Rect!);
        _play.Run(0.5);
        Click(row);
        Click(_play.Seen<UiTroopInfoBarracks>().m_btGoToTemple);
        _play.RunUntil(() => _play.Sees("Sharp spears\u00A0I, level 1"), 5, "told what the power needs");

        // Goes back along the chain of requirements, from the troop's power to SPEARS and from
        // there to ATTACK.
        Click(Offer.m_btJumpToDivinePower);
        Click(Offer.m_btJumpToDivinePower);
        // The order matters, since each power is unlocked by the one before it. Each research is
        // finished at once, as the temple would otherwise still be busy with it.
        foreach (string power in new[] { ATTACK, SPEARS, "DP_TROOP_T2_DAMAGER" })
        {
            Choose(power);
            Click(Offer.m_btResearch);
            _play.Command("clock/finish_all");
            _play.Run(0.5);
        }

        _play.Rig.Key(Key.Escape);
        _play.RunUntil(() => _play.Sees("Train now"), 5, "back at the unlocked troop");
        _play.Run(1);
        Click(_play.Seen<UiTroopInfoBarracks>().m_btInstant);
        Assert.True(UiView.Data.TroopDataProvider.GetAmountInCity(troop) > 0);
    }

    [Fact]
    public void Research_completes_its_mission()
    {
        var missions = UiView.Data.MissionsDataProvider;
        List<Resp.MissionData> open = [];
        missions.GetActiveResearchMissions(open);
        // First throws if no open mission asks for BRICK, so the test cannot pass without a
        // mission to complete.
        var mission = open.First(mission => mission.target == BRICK);
        Open(WEALTH, BRICK);
        Click(Offer.m_btResearch);
        Assert.True(missions.IsMissionInProgress(mission));
        Assert.Equal("building/TempleOfWealth", UiAffairsMissionsEntry.PictureOf(mission));
        _play.Command("clock/finish_all");
        _play.Until(() => UiView.Data.MissionsDataProvider.GetState(mission.id) == UiMissionState.Claimable, "done with the mission");
    }

    static double Stock(UiResourceType type) => UiView.Data.CityResourcesDataProvider.GetValue(type);
    static double FoodPerHour() => UiView.Data.CityResourcesDataProvider.GetOutputPerHour(UiResourceType.Food);

    /// <summary>
    /// Needs the city in view, as it starts with a click on the building, and ends with the power
    /// selected.
    /// </summary>
    void Open(int temple, string power)
    {
        _play.ClickBuilding(temple);
        _play.ClickAction(UiActionButtonType.VisitBuilding);
        _play.WaitFor(DialogType.Building);
        Choose(power);
    }

    /// <summary>
    /// Works only for powers of the temple shown now; for others the list has no entry and the test
    /// fails here.
    /// </summary>
    void Choose(string power) => Click(Temple.m_divinePowerList.GetDivinePowerEntry(power)!.m_button!);

    void Click(Component target)
    {
        // The 0.6 after the click gives the screen and the server time to react, which the asserts
        // right after a Click rely on.
        _play.Rig.Click(target);
        _play.Run(0.6);
    }
}
