/*
 * Drives a label from one number to another, one step per frame. StartAnimation stores the range
 * and resets the clock; from then on OnFrame adds the frame time and writes an interpolated value
 * until the progress reaches 1, when Finish writes the exact target and, if there is a second
 * label, the difference. The three format delegates are read each time a text is written, so they
 * must be set before the text they are meant for.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Widgets.Animations;

namespace Tarvenor.Ui.Widgets.Tweens;

/// <summary>Counts a label from one number to another, and can show the difference at the end.</summary>
public sealed class UiNumberCounterAnimation : Component
{
    public delegate string FormatDelegate(float value, UiModifierTarget target);

    const float MINIMUM_DURATION = 0.001f;

    [Authored] public Text m_text;
    [Authored] public string m_optionalPrefix = "", m_optionalPostfix = "";
    /// <summary>Shows the difference.</summary>
    [Authored] public Text? m_optionalFinalText;
    [Authored] public string m_optionalFinalPrefix = "", m_optionalFinalPostfix = "";
    /// <summary>Played when the difference appears.</summary>
    [Authored] public UiAnimationController? m_optionalFinalAnimationController;
    [Authored] public bool m_useDecimalCommas;

    bool m_running;
    float m_from, m_to, m_timeElapsed, m_normalizeFactor, m_delay;
    UiModifierTarget m_modifierTarget;

    public FormatDelegate? FormatDelegateDuringAnimation { get; set; }
    public FormatDelegate? FormatDelegateAtEndOfAnimation { get; set; }
    public FormatDelegate? FormatDelegateForFinalTextfield { get; set; }

    public void StartAnimation(float from, float to, float duration, UiModifierTarget target) => StartAnimation(from, to, duration, 0, target);

    /// <param name="delay">Counts as part of the duration: when it ends, the number has already advanced accordingly.</param>
    public void StartAnimation(float from, float to, float duration, float delay, UiModifierTarget target)
    {
        // The difference of an earlier run would otherwise stay visible during this one.
        m_optionalFinalText.SetSafeActive(false);
        m_from = from;
        m_to = to;
        m_timeElapsed = 0;
        m_delay = delay;
        m_modifierTarget = target;
        m_running = true;
        // The lower bound prevents a division by zero. A duration of 0 gives a factor of 1000, so
        // a frame of 0.016 s yields a progress of 16 and the count finishes at once.
        m_normalizeFactor = 1 / MathF.Max(duration, MINIMUM_DURATION);
    }

    /// <summary>
    /// The label keeps the number it has reached, and the difference is not shown.
    /// </summary>
    public void Stop() => m_running = false;

    protected override void OnFrame()
    {
        if (!m_running) return;
        m_timeElapsed += Time.Delta;
        // The label keeps its old text while waiting. With a delay of 1 and a duration of 4, the
        // first number written is about a quarter of the way.
        if (m_delay > m_timeElapsed) return;
        m_delay = 0;
        float progress = m_timeElapsed * m_normalizeFactor;
        if (progress < 1) m_text.Value = Format(FormatDelegateDuringAnimation, m_from + progress * (m_to - m_from), m_optionalPrefix, m_optionalPostfix);
        else Finish();
    }

    void Finish()
    {
        m_running = false;
        m_text.Value = Format(FormatDelegateAtEndOfAnimation, m_to, m_optionalPrefix, m_optionalPostfix);
        if (m_optionalFinalText.OrNone() is not { } final) return;
        final.SceneObject.SetActive(true);
        final.Value = Format(FormatDelegateForFinalTextfield, m_to - m_from, m_optionalFinalPrefix, m_optionalFinalPostfix);
        m_optionalFinalAnimationController.OrNone()?.Play();
    }

    /// <summary>
    /// A delegate that returns null falls back to the built-in format. A text from a delegate is
    /// used as it is, without prefix and postfix. The cast cuts off decimals, so 9.9 is shown as 9.
    /// </summary>
    string Format(FormatDelegate? format, float value, string prefix, string postfix) =>
        format?.Invoke(value, m_modifierTarget) ?? StringFormat.Format(m_useDecimalCommas ? "{0}{1:N0}{2}" : "{0}{1}{2}", prefix, (int)value, postfix);
}
