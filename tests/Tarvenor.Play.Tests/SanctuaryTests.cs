/*
 * Plays through ceremonies in the sanctuary: starting, claiming, buying, cancelling and replacing
 * them. The constructor leaves each test with the sanctuary's dialog open. From there the tests
 * press buttons of `Offers` and `Panel` and compare stocks of worship and ankhs before and after.
 * Most clicks go through the local `Click`, which also lets time pass, so the lines after it can
 * check the result directly.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Ui.Data.Ceremonies;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Ceremonies;
using Tarvenor.Ui.Screens.Inventories;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests ceremonies with clicks against the real server.</summary>
public sealed class SanctuaryTests : IDisposable
{
    const int PALACE = 1, SANCTUARY = 6;

    readonly PlayRig _play = new();

    public SanctuaryTests()
    {
        _play.PlayUntilCity();
        // The sanctuary is closed below palace level 5, so the palace is raised and the city
        // reloaded before it can be visited.
        _play.Command("city/upgrade_building_to", new Req.Building { slotId = PALACE, newSlotId = 5 });
        _play.Reload();
        Open();
    }

    public void Dispose() => _play.Dispose();

    static ICeremoniesDataProvider Ceremonies => UiView.Data.CeremoniesDataProvider;
    UiSanctuary Panel => _play.Seen<UiSanctuary>();
    /// <summary>
    /// Searched again at each use. Index 0 is therefore the first offer at that moment, which is a
    /// different ceremony once the earlier one has been bought.
    /// </summary>
    UiCeremoniesEntry[] Offers => [.. _play.Rig.FindAll<UiCeremoniesEntry>().Where(row => row.SceneObject.ActiveInHierarchy)];

    [Fact]
    public void Ceremony_is_held_and_brings_the_worship_that_was_shown()
    {
        double worship = Stock(UiResourceType.Worship);
        Click(Offers[0].m_btStart);
        // While one ceremony runs, no offer may show its start button.
        Assert.True(_play.Sees("In progress") && Offers.All(offer => !offer.m_btStart.SceneObject.ActiveSelf));

        _play.LookAtCity();
        _play.Command("clock/finish_all");
        _play.RunUntil(() => _play.Rig.VisibleTexts().Any(text => text.EndsWith("Claim your worship!")), 30, "told that it is over");
        Open();
        _play.RunUntil(() => Panel.m_progress.m_btClaim.SceneObject.ActiveSelf, 5, "offered the worship");
        // Read before the claim, because the progress with its amount is gone afterwards. The gain
        // is then formatted like the text, with group separators and no decimals.
        var shown = _play.Rig.VisibleTexts();
        Click(Panel.m_progress.m_btClaim);
        Assert.Contains($"{Stock(UiResourceType.Worship) - worship:N0}", shown);
        Assert.True(Stock(UiResourceType.Worship) > worship && !Panel.m_progress.SceneObject.ActiveSelf);
    }

    [Fact]
    public void Running_ceremony_can_be_passed_with_ankhs_and_cancelled()
    {
        Click(Offers[0].m_btStart);
        // The price is read before the purchase, since afterwards the first offer may be another
        // one.
        double ankhs = Stock(UiResourceType.Ankh) - Offers[0].m_btInstant.GetTotalCost(), worship = Stock(UiResourceType.Worship);
        Click(Offers[0].m_btInstant);
        Assert.Equal(ankhs, Stock(UiResourceType.Ankh));
        Assert.True(Stock(UiResourceType.Worship) > worship);

        Click(Panel.m_progress.m_btCancel);
        _play.Click("Yes");
        // A negative id means that no ceremony is running.
        _play.Until(() => Ceremonies.GetCeremonyInProgress() < 0 && Offers[0].m_btStart.SceneObject.ActiveSelf, "free for another");
    }

    /// <summary>The list is at its top, so the wheel moves nothing.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_price_asks_first_where_another_ceremony_was_bought(bool hasTurnedTheWheelSince)
    {
        int offers = Offers.Length;
        var place = TestRig.PointOf(Offers[0].m_btInstant);
        _play.Rig.Click(place);
        // The next offer has to move up to exactly the same point, or the second click would not
        // test a double purchase.
        _play.Until(() => Offers.Length < offers && TestRig.PointOf(Offers[0].m_btInstant) == place, "shown the next one in its place");
        if (hasTurnedTheWheelSince) _play.Rig.Wheel(Offers[0].m_head, 1);
        _play.Run(1);
        double ankhs = Stock(UiResourceType.Ankh);
        _play.Rig.Click(place);
        _play.Run(1);
        // Without the wheel, the second click opens a question and spends nothing. Turning the
        // wheel in between counts as a deliberate act, so the same click buys at once.
        Assert.Equal(!hasTurnedTheWheelSince, UiView.MessageBox!.Box.IsOpen);
        Assert.Equal(!hasTurnedTheWheelSince, Stock(UiResourceType.Ankh) == ankhs);
    }

    [Fact]
    public void Refused_ceremony_stays_on_offer()
    {
        int offers = Offers.Length;
        // Only one call fails, so the second attempt below goes through.
        _play.Command("net/fail", ("service", "ceremony"), ("method", "start"), ("status", 200), ("times", 1));
        Click(Offers[0].m_btStart);
        _play.Click("OK");
        _play.Run(1);
        Assert.Equal((offers, false), (Offers.Length, _play.Sees("In progress")));
        Click(Offers[0].m_btStart);
        Assert.True(_play.Sees("In progress"));
    }

    [Fact]
    public void New_offers_are_bought_for_the_shown_price()
    {
        int offers = Offers.Length;
        Click(Offers[0].m_btInstant);
        // One offer has to be missing first. Only then does the return to the full number show
        // that new ceremonies came.
        Assert.Equal(offers - 1, Offers.Length);

        var buy = AskForOthers().m_instantButton;
        double ankhs = Stock(UiResourceType.Ankh) - buy.GetTotalCost();
        Click(buy);
        _play.Until(() => UiView.OverlayStack!.IsEmpty && Offers.Length == offers, "shown new ceremonies");
        Assert.Equal(ankhs, Stock(UiResourceType.Ankh));
    }

    /// <summary>As on a slow line.</summary>
    [Fact]
    public void The_answer_to_one_purchase_leaves_the_next_question_open()
    {
        int offers = Offers.Length;
        Click(Offers[0].m_btInstant);
        var question = AskForOthers();
        // Holds the answer back until `SetResult`, so it has to be set up before the purchase is
        // clicked.
        var late = _play.Delay("items/consume");
        Click(question.m_instantButton);
        Click(question.m_cancel);
        AskForOthers();
        // The first answer arrives while the second question is open, and it must not close that
        // one.
        late.SetResult();
        _play.Until(() => Offers.Length == offers, "shown new ceremonies");
        _play.Run(1);
        // `question` was fetched for the first question, so this counts on the second being shown
        // by the same object.
        Assert.True(question.IsActiveAndEnabled);
    }

    /// <summary>
    /// The free button exists in two places, the sanctuary's panel and the inventory. Both must
    /// finish the ceremony and end in the sanctuary's dialog.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Researched_free_time_finishes_a_ceremony_early(bool inInventory)
    {
        double worship = Stock(UiResourceType.Worship);
        _play.Command("city/research_divine_power_to", new Req.DivinePower { id = "DP_CEREMONY_FREE_TIME_1", level = 1 });
        Click(Offers[0].m_btStart);
        long id = Ceremonies.GetCeremonyInProgress();
        if (inInventory)
        {
            Click(Panel.m_progress.m_btSpeedUp);
            _play.WaitFor(DialogType.Inventory);
        }
        var free = inInventory ? _play.Seen<UiInventoryProgress>().m_btFree : Panel.m_progress.m_btAutoClaim;
        Assert.False(free.SceneObject.ActiveInHierarchy);

        // Stops 5 seconds before the free time begins. With 600 seconds left and 60 free, it runs
        // 535, and the button has to appear soon after.
        _play.Run(Ceremonies.GetRemainingSecs(id) - Ceremonies.GetFreeSpeedUpTime() - 5, step: 1);
        _play.RunUntil(() => free.SceneObject.ActiveInHierarchy, 20, "offered the last minute for free");
        Click(free);
        Assert.True(Stock(UiResourceType.Worship) > worship);
        _play.WaitFor(DialogType.Building);
    }

    /// <summary>
    /// Asks for other ceremonies and stops at the question for the item, with nothing bought yet.
    /// The second of waiting lets the overlay settle before callers click in it.
    /// </summary>
    UiUseItemConfirmationOverlay AskForOthers()
    {
        Click(Panel.m_btRefresh);
        _play.Click("Yes");
        _play.Until(() => _play.Sees("Needed"), "offered the item");
        _play.Run(1);
        return _play.Seen<UiUseItemConfirmationOverlay>();
    }

    static double Stock(UiResourceType type) => UiView.Data.CityResourcesDataProvider.GetValue(type);

    void Open()
    {
        _play.ClickBuilding(SANCTUARY);
        _play.ClickAction(UiActionButtonType.VisitBuilding);
        _play.WaitFor(DialogType.Building);
    }

    /// <summary>
    /// Without the time after the click, the server's answer and the new display might not be there
    /// yet when the caller checks them.
    /// </summary>
    void Click(Component target)
    {
        _play.Rig.Click(target);
        _play.Run(0.6);
    }
}
