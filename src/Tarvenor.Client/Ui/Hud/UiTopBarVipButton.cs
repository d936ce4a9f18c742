/*
 * Shows the VIP level and animates it once the level-up overlay has closed. UpdateContent follows
 * player and feature flag events and sets visibility, fading and text. Independently of it, the
 * closing signal starts the Stress coroutine, which calls ShowPulse once per frame with a rising
 * progress. Both paths touch m_content, the one its active state and the other its scale.
 */
using System.Collections;
using Tarvenor.Model.Vip;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Hud;

/// <summary>The player's VIP level. It is pale while VIP is not active, and pulses after the celebration of a new level.</summary>
public sealed class UiTopBarVipButton : UiServerDrivenView
{
    const float PALE = 0.45f;

    /// <summary>
    /// The level whose text is set at present. It starts at -1, which no shown level equals, so the
    /// first level of 1 or more is always written.
    /// </summary>
    int m_currentDisplayedLevel = -1;
    /// <summary>
    /// Null until the first level-up overlay closes; afterwards it holds the latest pulse, even one
    /// that has ended.
    /// </summary>
    Routine? m_runningCoroutine;

    [Inject] public VipLevelUpOverlayClosedSignal VipLevelUpOverlayClosedSignal { get; set; }

    [Authored] public SceneObject m_content;
    [Authored] public Text m_level;
    [Authored] public CanvasGroup m_fading;
    [Authored] public UiButton m_button;
    /// <summary>Seconds.</summary>
    [Authored] public float m_highlightAnimDuration = 0.5f;
    [Authored] public float m_highlightScale = 1.2f;
    /// <summary>Crosses the button from left to right.</summary>
    [Authored] public RectTransform m_highlightGlow;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        int level = Data.PlayerDataProvider.GetVipLevel();
        m_content.SetActive(level > 0);
        if (level < 1) return;
        m_fading.Alpha = Data.VipDataProvider.IsActive() ? 1 : PALE;
        // The fading is set before this check, because VIP can start or lapse while the level
        // stays the same.
        if (level == m_currentDisplayedLevel) return;
        m_level.Value = UiTextTools.FormatVipLevel(level);
        m_currentDisplayedLevel = level;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // Without a dialog manager the comparison of null with true gives false, so the click
        // counts as not handled.
        m_button.SetClickCallback(_ => DialogManager?.OpenByType(DialogType.Vip, closeOthers: true, overrideAddToHistory: false) == true);
        UpdateEventType(UiLogicEventType.PlayerData | UiLogicEventType.FeatureFlagData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        VipLevelUpOverlayClosedSignal.AddListener(OnLevelUpOverlayClosed);
    }

    protected override void RemoveListeners()
    {
        VipLevelUpOverlayClosedSignal.RemoveListener(OnLevelUpOverlayClosed);
        base.RemoveListeners();
    }

    void OnLevelUpOverlayClosed()
    {
        // A pulse still under way is stopped first, or two coroutines would set the scale and the
        // glow in turn.
        UiBehaviour.StopCoroutineInRoutineRunner(m_runningCoroutine);
        m_runningCoroutine = UiBehaviour.StartCoroutineInRoutineRunner(Stress());
    }

    /// <summary>Runs on the shared runner, so that it ends even if the bar is hidden meanwhile.</summary>
    IEnumerator Stress()
    {
        for (float time = 0; time < m_highlightAnimDuration; time += Time.Delta)
        {
            ShowPulse(time / m_highlightAnimDuration);
            yield return null;
            // The shared runner goes on after this view is destroyed, so its existence is checked
            // after each wait, before the next step touches its objects.
            if (!this.Exists()) yield break;
        }
        // The loop ends without having shown progress 1. This call restores scale 1 and hides the
        // glow; with a duration of 0 it is the only step, and nothing is divided by zero.
        ShowPulse(1);
    }

    /// <param name="progress">0..1</param>
    void ShowPulse(float progress)
    {
        // The scale rises to the middle and falls again: with m_highlightScale 1.2, progress 0
        // gives 1, 0.25 gives 1.1, 0.5 gives 1.2 and 1 gives 1 again.
        float scale = Maths.Lerp(m_highlightScale, 1, MathF.Abs(2 * progress - 1));
        m_content.Transform.LocalScale = new(scale, scale, 1);
        m_highlightGlow.SceneObject.SetActive(progress < 1);
        (m_highlightGlow.AnchorMin, m_highlightGlow.AnchorMax) = (new(progress - 0.5f, 0), new(progress + 0.5f, 1));
    }
}
