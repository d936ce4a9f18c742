/*
 * Runs the regular checks on tasks, VIP state, scheduled events and alliances whenever
 * OneSecondPassedSignal fires, then asks for the VIP login streak if a reward is due.
 * ServerTimeModel fires once for each missed second, so after a slow frame this can run several
 * times in a row.
 */
using Tarvenor.Model.Alliances;
using Tarvenor.Model.DailyLogins;
using Tarvenor.Model.FinishableTasks;
using Tarvenor.Model.Players;
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Model.Vip;
using Tarvenor.Ui.Framework.States;

namespace Tarvenor.Frame.ServerTime;

/// <summary>What has to be looked at once a second, because nobody tells when it happens.</summary>
public sealed class OneSecondPassedCommand : Command
{
    const int SECONDS_BETWEEN_VIP_REQUESTS = 10;

    [Inject] public FinishableTasksComponent FinishableTasksComponent { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public ScheduledEventModel ScheduledEventModel { get; set; }
    [Inject] public AlliancesDataModel AlliancesDataModel { get; set; }
    [Inject] public VipDailyLoginModel VipDailyLoginModel { get; set; }
    [Inject] public UiStateModel UiStateModel { get; set; }
    [Inject] public IDailyLoginService DailyLoginService { get; set; }

    public override void Execute()
    {
        FinishableTasksComponent.Tick();
        PlayerModel.CheckIfVipStateChanged();
        ScheduledEventModel.CheckIfStateChanged();
        AlliancesDataModel.OneSecondPassed();
        RequestVipLoginStreak();
    }

    void RequestVipLoginStreak()
    {
        long lastRequest = UiStateModel.LastVipLoginStreakRequestTime,
            claimableAt = VipDailyLoginModel.GetNextRewardClaimableAt(), now = ServerTimeModel.CurrentTime;
        // A negative request time, no VIP level or no claim time keeps the request from going out.
        if (lastRequest < 0 || PlayerModel.VipLevel < 1 || claimableAt < 1) return;
        // With a claim time of 100 and a last request at 95, the seconds up to 105 are passed over
        // and 106 sends.
        if (now < claimableAt || now <= lastRequest + SECONDS_BETWEEN_VIP_REQUESTS) return;
        DailyLoginService.VipStatus();
        // Noted without waiting for an answer, so a request that fails also waits out the gap.
        UiStateModel.LastVipLoginStreakRequestTime = now;
    }
}
