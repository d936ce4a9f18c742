/*
 * Shows one number and offers optional animations for it: counting, flying to a target and
 * emphasis. Each animation is skipped if its component is null, while the number itself is still
 * written.
 */
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Animations;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Tweens;

namespace Tarvenor.Ui.Widgets.Guardians;

/// <summary>A number of a guardian, such as its power. It can count up to a new value and fly to where the same number stands.</summary>
public class UiGuardianStat : UiListEntry
{
    [Authored] public Text m_value;
    [Authored] public CanvasGroup? m_canvasGroup;
    [Authored] public UiNumberCounterAnimation? m_optionalNumberCounterAnimation;
    [Authored] public UiAnimationController? m_optionalFlyToAnimationController, m_optionalEmphasizeAnimationController;

    /// <summary>
    /// The cast cuts off decimals: 1234.9 is formatted as 1234.
    /// </summary>
    public void SetTotalValue(double value) => m_value.Value = UiTextTools.FormatResourceValue((long)value);

    /// <param name="duration">In seconds.</param>
    public void Animate(float from, float to, float duration)
    {
        if (m_optionalNumberCounterAnimation is { } counter)
        {
            // The same format as in SetTotalValue, during and after the count, so that the text
            // does not change its form at the end.
            counter.FormatDelegateDuringAnimation = counter.FormatDelegateAtEndOfAnimation = static (value, _) => UiTextTools.FormatResourceValue((long)value);
            counter.StartAnimation(from, to, duration, UiModifierTarget.Invalid);
        }
        // Without a counter, this alone shows the new value.
        SetTotalValue(to);
    }

    public void FlyTo(SceneObject target, SceneObject temporaryParent)
    {
        m_optionalFlyToAnimationController?.FlyTo(target, temporaryParent, destroyAtEnd: true);
        // Makes the group invisible but leaves its object active, also if there is no fly
        // animation.
        m_canvasGroup?.Alpha = 0;
    }

    public void StopAnimation()
    {
        // The flight jumps to its end, whereas the counter is only stopped.
        m_optionalFlyToAnimationController?.StopAllAnimations(completeImmediately: true);
        m_optionalNumberCounterAnimation?.Stop();
    }

    public void Emphasize() => m_optionalEmphasizeAnimationController?.Play();
}
