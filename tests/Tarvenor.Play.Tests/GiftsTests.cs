/*
 * Covers the presents a player receives: the daily login gift with the VIP notices that may follow
 * it, and the chest that a visiting ship brings. Each test enters the city itself, opens the gift
 * by its floater or from code, claims it and follows the dialogs that come after. Days pass on the
 * rig's clock, and the ship's arrival is set in the server's world.
 */
using Tarvenor.Model.CityResources;
using Tarvenor.Server.Services.Visitors;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Visitors;
using Tarvenor.Ui.Screens.Rewards;

namespace Tarvenor.Play.Tests;

public sealed class GiftsTests : IDisposable
{
    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void Each_day_brings_a_gift_and_the_first_one_makes_a_VIP()
    {
        _play.PlayUntilCity();
        var gift = _play.Rig.Find<UiDailyLoginRewardsFloater>("Daily gift");
        _play.Until(() => gift.m_caption!.Value == "Claim", "offered the gift of the day");
        _play.Run(1);
        _play.Rig.Click(gift);
        UiDailyLoginRewardEntry? today = null;
        // The assignment inside the condition keeps the entry found by the last poll, so it is not
        // null once the wait has ended.
        _play.Until(() => (today = _play.Rig.FindAll<UiDailyLoginRewardEntry>().FirstOrDefault(day => day.m_claimButton.SceneObject.ActiveInHierarchy))
            != null, "able to claim it");
        double food = Food();
        _play.Run(1);
        _play.Rig.Click(today!.m_claimButton);
        _play.WaitFor(DialogType.VipLevelUp);
        // At least 1000 more, not exactly, because the food is computed for the current time and
        // can grow while the notices open.
        Assert.True(Food() >= food + 1000);
        _play.Click("OK");
        _play.WaitFor(DialogType.VipLoginStreak);
        _play.Click("OK");
        _play.Until(() => gift.m_caption!.Value != "Claim", "told when there is the next one");
    }

    [Fact]
    public void The_gifts_stay_open_after_one_that_was_only_given_when_they_were_closed()
    {
        _play.PlayUntilCity();
        DialogType.DailyLoginRewards.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.DailyLoginRewards);
        var claim = _play.Delay("dailylogin/claim");          // not only its answer, because the notices come as pushes
        _play.Click("Claim");
        _play.Rig.Key(Key.Escape);
        _play.WaitFor(DialogType.Invalid);
        claim.SetResult();
        foreach (var notice in new[] { DialogType.VipLevelUp, DialogType.VipLoginStreak })
        {
            _play.WaitFor(notice);
            _play.Click("OK");
        }
        _play.WaitFor(DialogType.Invalid);
        DialogType.DailyLoginRewards.OpenDialog(closeOthers: true);
        // Leaves time for a late effect of the earlier claim to close the reopened dialog, which
        // must not happen.
        _play.Run(3);
        Assert.Equal(DialogType.DailyLoginRewards, UiView.DialogManager!.GetCurrentDialogType());
    }

    /// <summary>The second reward can still be claimed after a missed day. The dialog is open at each midnight.</summary>
    [Fact]
    public void Seven_gifts_make_a_cycle_that_begins_anew()
    {
        const int day = 86_400, missed = 2;
        _play.PlayUntilCity();
        _play.Run(1);
        // Eight rounds for a cycle of seven: gift 7 has index 6, and gift 8 has (8 - 1) % 7 = 0,
        // the first entry again.
        for (int gift = 1; gift <= 8; gift++)
        {
            // Needed in the first round only, as each round ends with the dialog open and lets
            // midnight pass over it.
            if (!UiView.DialogManager!.HasOpenDialogs) _play.Rig.Click(_play.Rig.Find<UiDailyLoginRewardsFloater>("Daily gift"));
            _play.WaitFor(DialogType.DailyLoginRewards);
            // A whole extra day goes by, in 288 steps of 300 seconds, and the entry with index 1
            // must still be the one on offer.
            if (gift == missed) _play.Run(day, step: 300);
            UiDailyLoginRewardEntry? offered = null;
            // SingleOrDefault throws if two entries can be claimed at once, so this also checks
            // that a missed day does not pile up gifts.
            _play.Until(() => (offered = _play.Rig.FindAll<UiDailyLoginRewardEntry>()
                .SingleOrDefault(e => e.m_claimButton.SceneObject.ActiveInHierarchy)) != null,
                $"offered gift {gift}");
            Assert.Equal((gift - 1) % 7, offered!.Index);
            _play.Run(1);
            _play.Until(() => !UiView.UiManager.WaitingForServiceResponse, "free to click while the client asks for nothing");
            _play.Rig.Click(offered.m_claimButton);
            _play.Until(() => UiView.DialogManager!.GetCurrentDialogType() != DialogType.DailyLoginRewards, "done with it");
            _play.Run(1);
            _play.LookAtCity();         // a daily offer may open automatically
            // Opened again on the same day to see that nothing more can be claimed, and then left
            // open for the next midnight.
            _play.Rig.Click(_play.Rig.Find<UiDailyLoginRewardsFloater>("Daily gift"));
            _play.WaitFor(DialogType.DailyLoginRewards);
            Assert.DoesNotContain(_play.Rig.FindAll<UiDailyLoginRewardEntry>(), e => e.m_claimButton.SceneObject.ActiveInHierarchy);
            _play.Run(day, step: 300);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Each_ship_brings_a_chest_that_opens_in_the_city_and_in_the_bazaar(bool isInBazaar)
    {
        _play.PlayUntilCity();
        // Moves the arrival of the only visitor to the server's present time. The restart
        // afterwards makes the client load the world with the ship already there.
        _play.Change(world => world.Table<VisitorRow>().Edit(world.Table<VisitorRow>().All.Single()).ArrivesAt = world.Now);
        _play.RestartGame();
        _play.PlayUntilCity();
        _play.Until(() => _play.Sees("Open"), "visited by the ship");
        // The chest floater is clicked in the same way in both cases; only the screen it is found
        // on differs.
        if (isInBazaar) DialogType.IngameSales.OpenDialog(closeOthers: true);
        _play.Run(2);
        _play.Rig.Click(_play.Seen<UiMysteryChestFloater>());
        _play.Until(() => _play.Sees("Sailor's gift"), "shown what the chest holds");
        _play.Run(1);
        _play.Rig.Click(_play.Rig.FindAll<UiUnboxingDialog>().Single().m_takeBtn);
        _play.Until(() => UiView.OverlayStack!.IsEmpty && !_play.Sees("Open"), "done with it");
    }

    /// <summary>
    /// Asks for the amount at the present second of the rig's clock, with the fraction cut off, and
    /// not for a stored number.
    /// </summary>
    double Food() => _play.Get<CityResourcesModel>().GetValue("ResourceName_FOOD", (long)_play.Clock.Exact);
}
