/*
 * Shows or hides its target by moving the pivot between the tween's minimum (shown) and maximum
 * (hidden), at once during a tutorial step and otherwise as a slide.
 */
using Tarvenor.Ui.Widgets.Floaters;
using Tarvenor.Ui.Widgets.Tweens;

namespace Tarvenor.Ui.Hud.Affairs;

/// <summary>Slides the task list out while a dialog is open.</summary>
public sealed class UiTaskOverlay : UiFloater
{
    readonly UiTweenRunner m_tweenRunner = new();
    bool m_active = true;

    [Authored] public UiFloatTween m_tween;
    [Authored] public RectTransform m_animationTarget;

    public override void SetActive(bool active)
    {
        if (active == m_active) return;
        m_active = active;
        if (Ingame?.TutorialStepActive == true)
        {
            // A slide still running would overwrite the pivot set below.
            m_tweenRunner.StopTween();
            m_animationTarget.Pivot = m_animationTarget.Pivot with { X = active ? m_tween.m_minValue : m_tween.m_maxValue };
            m_animationTarget.SceneObject.SetActive(active);
            return;
        }
        if (active) m_animationTarget.SceneObject.SetActive(true);
        m_tween.Callback = way => m_animationTarget.Pivot = m_animationTarget.Pivot with { X = way };
        // Showing clears the callback, so that an earlier, unfinished hide cannot switch the
        // target off.
        m_tweenRunner.CompletionCallback = active ? null : _ => m_animationTarget.SceneObject.SetActive(false);
        m_tweenRunner.StartTween(m_tween, reversed: active, reset: false);
    }
}
