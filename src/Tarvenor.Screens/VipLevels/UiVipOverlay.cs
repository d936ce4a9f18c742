using Tarvenor.Model.DailyLogins;
using Tarvenor.Model.Vip;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.VipLevels;

/// <summary>Celebrates a new VIP level and lists what it brings.</summary>
public sealed class UiVipOverlay : UiServerDrivenView
{
    const int FIRST_LEVEL = 1;

    [Inject] public VipLevelUpOverlayClosedSignal ClosedSignal { get; set; }
    [Inject] public IDailyLoginService DailyLoginService { get; set; }

    [Authored] public Text m_vipLevelText, m_headline, m_activeTime;
    [Authored] public UiSimpleVipFeatureList m_vipFeatureList;
    [Authored] public UiButton m_closeButton;
    [Authored] public UiOpenCloseAnimator m_dialog;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        bool isActive = Data.VipDataProvider.IsActive();
        m_activeTime.Value = isActive
            ? UiTextTools.FormatRemainingTime(Data.VipDataProvider.GetRemainingTime(), twoParts: true)
            : UiTextTools.Localize("base.vip.vip_inactive_msg");
        m_activeTime.Color = isActive ? Theme.Positive : Theme.Warning;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_closeButton.SetClickCallback(OnCloseBtn);
        m_dialog.FadeOutFinishedListeners += OnFadeFinished;
        UpdateEventType(UiLogicEventType.OneSecondUpdate);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        GameSounds.Play(GameSound.LevelUp);
        int level = Data.PlayerDataProvider.GetVipLevel();
        m_vipLevelText.Value = UiTextTools.GetVipLevelName(level);
        m_headline.Value = UiTextTools.Localize(level == FIRST_LEVEL ? "base.vip.vip_unlocked" : "base.vip.new_vip_level");
        m_vipFeatureList.SetData(level, showLocked: false);
        AllowLoginRewards();
    }

    /// <summary>For a new VIP nobody asks for them before, or the first one would be shown before the level that brings it.
    /// Points can also lift a player past the first level.</summary>
    void AllowLoginRewards()
    {
        if (!Data.VipDataProvider.IsLoginStreakDataValid()) DailyLoginService.VipStatus();
        Data.StateModel.LastVipLoginStreakRequestTime = Data.ServerTimeDataProvider.CurrentTime;
    }

    static bool OnCloseBtn(UiButton button) => DialogManager?.CloseCurrent(DialogType.VipLevelUp) ?? true;

    /// <summary>Also called when Escape has closed the overlay.</summary>
    void OnFadeFinished(UiOpenCloseAnimator animator) => ClosedSignal.Dispatch();
}
