using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Hud;

/// The player's level as a VIP. It is pale while he is none, and swells when the level grows.
public sealed class UiTopBarVipButton : UiServerDrivenView
{
    const float PALE = 0.45f;

    int m_currentDisplayedLevel = -1;

    [Authored] public SceneObject m_content;
    [Authored] public Text m_level;
    [Authored] public CanvasGroup m_fading;
    [Authored] public UiButton m_button;
    [Authored] public Animator m_highlight;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        int level = Data.PlayerDataProvider.GetVipLevel();
        m_content.SetActive(level > 0);
        if (level < 1) return;
        m_fading.Alpha = Data.VipDataProvider.IsActive() ? 1 : PALE;
        if (level == m_currentDisplayedLevel) return;
        m_level.Value = UiTextTools.FormatVipLevel(level);
        if (m_currentDisplayedLevel > 0 && level > m_currentDisplayedLevel) m_highlight.Flash();
        m_currentDisplayedLevel = level;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button.SetClickCallback(_ => DialogManager?.OpenByType(DialogType.Vip, closeOthers: true, overrideAddToHistory: false) == true);
        UpdateEventType(UiLogicEventType.PlayerData | UiLogicEventType.FeatureFlagData);
    }
}
