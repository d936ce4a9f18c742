/*
 * Shows the VIP status in a header and switches between three pages by activating one and
 * deactivating the others. Pages are chosen by the context on opening, by the action bar or by the
 * header's two buttons, and all of these go through OpenTab, which keeps the page, the bar's
 * selection and the headline in step. UpdateContent refreshes the header: a pure one-second tick
 * redraws just the state and the time left, other updates also the player, the progress and the
 * login streak.
 */
using Tarvenor.Model.DailyLogins;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Unlocks;
using Tarvenor.Ui.Screens.Profiles;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.ProgressBars;

namespace Tarvenor.Ui.Screens.VipLevels;

/// <summary>The player's VIP level, how far the next one is and how long its bonuses last, above three pages:
/// items with points, bonuses, items with time.</summary>
public sealed class UiVip : UiServerDrivenView
{
    const string LOCA_BUTTON_ACTIVATE = "base.vip.button_activate", LOCA_BUTTON_EXTEND = "base.vip.button_extend";
    const string LOCA_LOGIN_STREAK_BONUS_DESC = "base.vip.dialog_login_streak_desc";
    const string LOCA_LOGIN_STREAK_BONUS_DESC_MAX_LEVEL = "base.vip.dialog_login_streak_desc_max_level";
    const string UNKNOWN_POINTS = "?";

    /// <summary>
    /// The level at the last full update, or -1 if there has been none since the view began
    /// listening. It lets UpdateContent notice a change of level.
    /// </summary>
    int m_lastVipLevel = -1;
    VipTabType m_openTab;

    [Inject] public UiExecuteBottomBarActionSignal ExecuteAction { get; set; }
    [Inject] public IDailyLoginService DailyLoginService { get; set; }

    [Authored] public UiDialog m_dialog;
    [Authored] public UiPlayerProfileImage m_playerProfileImage;
    [Authored] public Text m_playerVipLevel, m_state, m_remainingTime, m_nextLevel, m_loginStreak, m_tabHeadline;
    [Authored] public UiButton m_activateButton, m_progressBarClickArea;
    [Authored] public ButtonPart m_activateButtonLook;
    [Authored] public UiGenericProgressBar m_progressBar;
    [Authored] public SceneObject m_tabPoints, m_tabFeatures, m_tabTime;
    [Authored] public Animator m_levelUpAnimation;

    /// <summary>Shows a page. `Invalid` is that of the bonuses.</summary>
    public void OpenTab(VipTabType tab)
    {
        // Callers without a particular page in mind, such as UiBecomeVipOverlay without a context,
        // pass `Invalid`. Replacing it first keeps it out of m_openTab, and so out of the context
        // that GetCurrentPage returns.
        if (tab == VipTabType.Invalid) tab = VipTabType.VipFeatures;
        m_openTab = tab;
        m_tabPoints.SetActive(tab == VipTabType.VipPoints);
        m_tabFeatures.SetActive(tab == VipTabType.VipFeatures);
        m_tabTime.SetActive(tab == VipTabType.VipTime);
        m_activateButton.SceneObject.SetActive(tab != VipTabType.VipTime);      // it leads there
        var action = ActionOf(tab);
        if (ActionBar is { } bar) bar.SelectedAction = action;
        m_tabHeadline.Value = UiTextTools.Localize($"enums.UiActionButtonType.{action}");
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        bool isActive = Data.VipDataProvider.IsActive();
        ShowRemainingTime(isActive);
        // The tick is requested anew by each update and just while VIP is active. When the time
        // runs out, the next tick shows the inactive state and drops itself; a later player update
        // that finds VIP active brings it back.
        UpdateEventType(UiLogicEventType.PlayerData | UiLogicEventType.VipLoginStreak | (isActive ? UiLogicEventType.OneSecondUpdate : 0));
        // Compares the whole value, not a flag, so a tick that arrives combined with another event
        // still refreshes everything.
        if (updateType == UiLogicEventType.OneSecondUpdate) return;

        var player = Data.PlayerDataProvider.GetPlayerInfo();
        m_playerProfileImage.Initialize(player.avatar, isRallyInitiator: false, isLocalPlayer: true, player.id, isEnemy: false);
        m_playerVipLevel.Value = UiTextTools.GetVipLevelName(player.vipLevel);
        ShowProgress(player);
        // The first full update merely records the level: going from -1 to 4 plays nothing, a
        // later change from 4 to 5 does if VIP is active.
        if (m_lastVipLevel != -1 && m_lastVipLevel != player.vipLevel && isActive) m_levelUpAnimation.Flash();
        m_lastVipLevel = player.vipLevel;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // Evaluated when called, so the context names the page open at that moment and can reopen
        // it through AddListeners.
        m_dialog.GetCurrentPage = () => new VipContext(m_openTab);
        m_activateButton.SetClickCallback(_ => Open(VipTabType.VipTime));
        m_progressBarClickArea.SetClickCallback(_ => Open(VipTabType.VipPoints));
        UpdateEventType(UiLogicEventType.PlayerData | UiLogicEventType.VipLoginStreak | UiLogicEventType.OneSecondUpdate);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        ExecuteAction.AddListener(OnAction);
        // The streak data comes from the server. The header is drawn without waiting for it, and
        // the VipLoginStreak event, which UpdateContent subscribes to, refreshes it.
        if (!Data.VipDataProvider.IsLoginStreakDataValid()) DailyLoginService.VipStatus();
        Data.StateModel.ResetContext();
        OpenTab((LocalContext as VipContext)?.m_tabToShow ?? VipTabType.VipFeatures);
    }

    protected override void RemoveListeners()
    {
        ExecuteAction.RemoveListener(OnAction);
        if (ActionBar is { } bar) bar.SelectedAction = UiActionButtonType.Invalid;
        // Forgets the level, so that a change while the view was not listening does not play the
        // animation on return.
        m_lastVipLevel = -1;
        base.RemoveListeners();
    }

    static UiActionButtonType ActionOf(VipTabType tab) => tab switch
    {
        VipTabType.VipPoints => UiActionButtonType.VipPoints,
        VipTabType.VipTime => UiActionButtonType.VipTime,
        _ => UiActionButtonType.VipFeatures,
    };

    /// <summary>
    /// Reverses ActionOf by trying the three real pages. `Invalid` is left out because ActionOf
    /// maps it to the bonuses too, and an action that belongs to no page changes nothing.
    /// </summary>
    void OnAction(UiActionButtonType action)
    {
        foreach (var tab in new[] { VipTabType.VipPoints, VipTabType.VipFeatures, VipTabType.VipTime })
            if (ActionOf(tab) == action) OpenTab(tab);
    }

    bool Open(VipTabType tab)
    {
        OpenTab(tab);
        return true;
    }

    void ShowRemainingTime(bool isActive)
    {
        m_state.Value = UiTextTools.Localize(isActive ? "base.vip.state_active" : "base.vip.state_inactive");
        m_state.Color = m_remainingTime.Color = isActive ? Theme.Positive : Theme.Mist400;
        m_remainingTime.Value = isActive ? UiTextTools.FormatRemainingTime(Data.VipDataProvider.GetRemainingTime(), twoParts: true) : "";
        m_activateButtonLook.Caption!.Value = UiTextTools.Localize(isActive ? LOCA_BUTTON_EXTEND : LOCA_BUTTON_ACTIVATE);
    }

    void ShowProgress(UiPlayerInfo player)
    {
        var vip = Data.VipDataProvider;
        bool hasNextLevel = !vip.IsAtMaxVipLevel();
        m_progressBar.SceneObject.SetActive(hasNextLevel);
        m_nextLevel.SceneObject.SetActive(hasNextLevel);
        // Returning here also avoids asking for the points of a level beyond the highest.
        if (!hasNextLevel)
        {
            m_loginStreak.Value = UiTextTools.Localize(LOCA_LOGIN_STREAK_BONUS_DESC_MAX_LEVEL);
            return;
        }
        // The bar covers the current level alone, not the total. If level 3 began at 500 points
        // and level 4 at 1200, a player with 700 would have a maximum of 700 and a progress of
        // 200.
        int start = vip.GetRequiredPointsForLevel(player.vipLevel), end = vip.GetRequiredPointsForLevel(player.vipLevel + 1);
        m_progressBar.SetMaxValue(end - start);
        m_progressBar.SetProgress(player.vipPoints - start, vip.GetLevelProgress(), showAchieved: false);
        m_nextLevel.Value = UiTextTools.GetVipLevelName(player.vipLevel + 1);
        // Day 0 has no points to look up, so the text shows a question mark in their place.
        int day = vip.GetCurrentClaimedLoginStreakDay();
        string points = day == 0 ? UNKNOWN_POINTS : UiTextTools.FormatVipPoints((int)Data.StartupDataProvider.GetVipLoginStreakPoints(day));
        m_loginStreak.Value = UiTextTools.Fill(LOCA_LOGIN_STREAK_BONUS_DESC, UiTextTools.MakeColored(points, Theme.Gold400));
    }
}
