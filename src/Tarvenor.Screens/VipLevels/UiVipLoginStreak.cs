/*
 * Shows which day of the VIP login streak has been claimed, the points of that day and of the
 * next, and the VIP level. When its listeners are added, it forgets the day shown last and asks
 * the service for the VIP status unless the streak data is valid. Each update reads the data anew,
 * but counts the points up only when the day has changed.
 */
using Tarvenor.Model.DailyLogins;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Tweens;

namespace Tarvenor.Ui.Screens.VipLevels;

/// <summary>Tells a VIP which points today's visit has brought, and that tomorrow's brings more.</summary>
public sealed class UiVipLoginStreak : UiServerDrivenView
{
    const string UNKNOWN_POINTS = "?";

    /// <summary>
    /// Day of the last update. Starting from 0, day 3 sets the counter going, and a second update
    /// with day 3 leaves it alone, so frequent updates don't restart the count.
    /// </summary>
    int m_shownDay;

    [Inject] public IDailyLoginService DailyLoginService { get; set; }

    [Authored] public Text m_loginPoints;
    [Authored] public UiNumberCounterAnimation m_pointsCounterAnimation;
    [Authored] public float m_pointsCounterDuration = 0.5f;
    [Authored] public StatPart m_claimedDay, m_pointsNextDay, m_level;
    [Authored] public UiButton m_okButton;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        int day = Data.VipDataProvider.GetCurrentClaimedLoginStreakDay();
        m_claimedDay.Show(UiTextTools.FormatNumberValue(day));
        m_pointsNextDay.Show(day == 0 ? UNKNOWN_POINTS : UiTextTools.FormatVipPoints(PointsOf(day + 1)));
        m_level.Show(UiTextTools.FormatVipLevel(Data.PlayerDataProvider.GetVipLevel()));
        // For day 0 the points are unknown, so neither this text nor the one for the next day asks
        // PointsOf.
        if (day == 0) m_loginPoints.Value = UNKNOWN_POINTS;
        else if (day != m_shownDay) m_pointsCounterAnimation.StartAnimation(0, PointsOf(day), m_pointsCounterDuration, UiModifierTarget.Invalid);
        m_shownDay = day;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_okButton.SetClickCallback(_ => DialogManager?.CloseCurrent(DialogType.VipLoginStreak) ?? true);
        UpdateEventType(UiLogicEventType.PlayerData | UiLogicEventType.VipLoginStreak);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        m_shownDay = 0;
        if (!Data.VipDataProvider.IsLoginStreakDataValid()) DailyLoginService.VipStatus();
    }

    static int PointsOf(int day) => (int)Data.StartupDataProvider.GetVipLoginStreakPoints(day);
}
