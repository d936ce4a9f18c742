/*
 * Follows one day's points from the server's statistics to the open missions page: kills are
 * booked, the first chest is opened, and time runs past midnight. The order matters, because the
 * chest must be open before the new day can be seen to reset it.
 */
using Tarvenor.Server.Services.Stats;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.DailyTasks;
using Tarvenor.Ui.Screens.Rewards;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

public sealed class DailyTaskTests : IDisposable
{
    const int HALF_A_DAY = 12 * 3600;

    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void Chest_opens_once_for_its_points_and_midnight_begins_a_new_day_on_the_open_page()
    {
        _play.PlayUntilCity();
        long player = _play.PlayerId;
        // The kills are booked directly on the server, so no battle has to be played.
        _play.Let(_ => _play.Server.Get<StatBook>().Add(player, "MONSTERS_KILLED", 2));
        _play.Click("Missions");
        _play.WaitFor(DialogType.Affairs);
        _play.Click("Daily tasks");
        _play.Until(() => _play.Sees("20 / 140 points"), "credited with the login and two beasts");

        ClickFirstChest();
        _play.Until(() => _play.Sees("Your daily reward"), "shown the rewards");
        _play.Run(1);
        _play.Rig.Click(_play.Rig.FindAll<UiUnboxingDialog>().Single().m_takeBtn);
        _play.Until(() => UiView.OverlayStack!.IsEmpty, "done with the rewards");
        // The opened chest can still be clicked, but now only displays its contents.
        ClickFirstChest();
        _play.Until(() => _play.Sees("Daily reward"), "shown what was in the chest");
        UiView.OverlayStack!.Close(OverlayType.ScheduledEventRewards, immediate: true);

        // Steps of 60 seconds cover the 43,200 seconds in 720 steps.
        _play.Run(HALF_A_DAY, step: 60);
        _play.Until(() => _play.Sees("10 / 140 points"), "on a new day");
        // The first tier, whose chest was opened before, must be ongoing again.
        Assert.Equal(DailyRewardsTierState.Ongoing, UiView.Data.DailyRewardsDataProvider.GetTierState(0));
    }

    void ClickFirstChest()
    {
        _play.Run(1);
        _play.Rig.Click(_play.Rig.FindAll<UiDailyRewardsTier>().Single(tier => tier.Index == 0 && tier.SceneObject.ActiveInHierarchy).m_chestButton);
    }
}
