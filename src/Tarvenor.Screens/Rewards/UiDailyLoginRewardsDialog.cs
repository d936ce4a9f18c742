using Tarvenor.Frame.Application;
using Tarvenor.Model.DailyLogins;
using Tarvenor.Services.Trackers;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Rewards;

/// <summary>The gifts for logging in on successive days, and the time left to claim today's.</summary>
public sealed class UiDailyLoginRewardsDialog : UiServerDrivenView
{
    const int SECONDS_PER_DAY = 86400;

    bool m_wasReady;

    [Inject] public IDailyLoginService DailyLoginService { get; set; }
    [Inject] public UiOverlayClosedSignal OverlayClosedSignal { get; set; }
    [Inject] public ApplicationModel Application { get; set; }

    [Authored] public Text m_hint;
    [Authored] public UiList m_list;

    /// <summary>Says until when the gift of today can be claimed, or when there is the next one.</summary>
    public static string DescribeNextGift() =>
        UiTextTools.Localize(Data.DailyLoginDataProvider.IsCurrentDayClaimable()
            ? "base.daily_login.reward_unclaimed_claim_within"
            : "base.daily_login.locked_next_reward_pre_time")
        + " " + UiTextTools.FormatRemainingTime(SecondsLeft(), twoParts: true);

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var login = Data.DailyLoginDataProvider;
        bool isReady = login.IsCurrentDayClaimable();
        m_hint.Value = DescribeNextGift();
        if (isReady != m_wasReady || SecondsLeft() < 0) RequestStatus();
        m_wasReady = isReady;
        if (updateType == UiLogicEventType.OneSecondUpdate && m_list.GetEntryCount() == login.GetDaysCount()) return;
        m_list.BeginRefill();
        for (int day = 1; day <= login.GetDaysCount(); day++) ((UiDailyLoginRewardEntry)m_list.AddEntry()).SetDay(day);
        m_list.EndRefill();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.DailyLoginData | UiLogicEventType.OneSecondUpdate);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        OverlayClosedSignal.AddListener(OnOverlayClosed);
        LuminaAnswers.LogDailyLoginRewardsOpened();
        m_wasReady = Data.DailyLoginDataProvider.IsCurrentDayClaimable();
        RequestStatus();
    }

    protected override void RemoveListeners()
    {
        OverlayClosedSignal.RemoveListener(OnOverlayClosed);
        base.RemoveListeners();
    }

    /// <summary>Closes together with the unboxing overlay of a claimed chest.</summary>
    static void OnOverlayClosed(OverlayType overlay)
    {
        if (overlay == OverlayType.Unboxing) DialogManager?.CloseCurrent(DialogType.DailyLoginRewards);
    }

    static long SecondsLeft() => Data.DailyLoginDataProvider.GetNextRewardClaimableAt()
        + (Data.DailyLoginDataProvider.IsCurrentDayClaimable() ? SECONDS_PER_DAY : 0) - Data.ServerTimeDataProvider.CurrentTime;

    /// <summary>The server does not push the player's progress, and a new week may begin at the end of a day.</summary>
    void RequestStatus()
    {
        if (Application.IsHttpConnected) DailyLoginService.Status();
    }
}
