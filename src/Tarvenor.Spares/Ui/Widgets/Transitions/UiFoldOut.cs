/*
 * Drives the target's height through a low-pass filter that holds the wanted height. Changing the
 * state only gives the filter a new goal; each frame then takes one step and writes the result.
 * When the source's height differs from the last one seen, the filter is set to the wanted height
 * instead, which also places the target on the first frame if the source has a height.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Transitions;

/// <summary>Folds a target rectangle out to the height of a source, or in to 0. Folding is smooth;
/// a change of the source's height is followed at once.</summary>
public sealed class UiFoldOut : UiBehaviour
{
    const float SMALLEST_CHANGE = 0.1f;

    /// <summary>The state at the start.</summary>
    [Authored] public bool m_expand = true;
    [Authored] public float m_speed = 0.1f;
    [Authored] public RectTransform? m_target, m_source;

    readonly LowPassFilter m_smoothHeight = new(0.1f, 1);
    bool m_state;
    float m_lastSourceHeight;

    public void SetState(bool expand)
    {
        if (expand == m_state) return;
        m_state = expand;
        SetSmoothTargetHeight(GetSuggestedTargetHeight());
    }

    public float GetSuggestedTargetHeight() => m_state && m_source != null ? GetHeight(m_source) : 0;

    public void SetSmoothTargetHeight(float value) => m_smoothHeight.TargetValue = value;

    public void SetTargetHeight(float value)
    {
        if (m_target != null) SetHeight(m_target, value);
    }

    public static float GetHeight(RectTransform source) => source.SizeDelta.Y;

    public static void SetHeight(RectTransform destination, float height)
    {
        // Compares with the height in place, so small steps add up until they count: 40.06 over 40
        // is skipped, 40.12 is written.
        if (MathF.Abs(GetHeight(destination) - height) >= SMALLEST_CHANGE) destination.SizeDelta = destination.SizeDelta with { Y = height };
    }

    protected override void OnWake()
    {
        m_smoothHeight.Speed = m_speed;
        m_state = m_expand;
    }

    protected override void OnFrame()
    {
        if (m_source == null || m_target == null) return;
        if (GetHeight(m_source) != m_lastSourceHeight)
        {
            m_lastSourceHeight = GetHeight(m_source);
            m_smoothHeight.Set(GetSuggestedTargetHeight());
        }
        SetTargetHeight(m_smoothHeight.Process());
    }
}
