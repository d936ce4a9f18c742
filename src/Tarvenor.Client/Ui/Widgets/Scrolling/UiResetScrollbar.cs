using System.Collections;

namespace Tarvenor.Ui.Widgets.Scrolling;

/// <summary>Scrolls a list back to its top.</summary>
public sealed class UiResetScrollbar : Component
{
    const float SLIDER_EQUALITY_EPSILON = 0.001f;

    static readonly WaitEndOfFrame m_waitForEndOfFrame = new();

    [Authored] public ScrollView m_target;
    [Authored] public bool m_resetOnEnable = true;

    public static void Reset(ScrollView? target)
    {
        if (target.Exists() && target!.Enabled && MathF.Abs(target.VerticalPosition - 1) > SLIDER_EQUALITY_EPSILON) target.VerticalPosition = 1;
    }

    public void Reset() => Reset(m_target);

    /// <summary>Waits for the layout of a list that was filled in this frame.</summary>
    public void ResetDelayed()
    {
        if (IsActiveAndEnabled) StartCoroutine(ResetLater());
        else Reset();
    }

    protected override void OnEnabled()
    {
        if (m_resetOnEnable) Reset();
    }

    IEnumerator ResetLater()
    {
        yield return m_waitForEndOfFrame;
        Reset();
    }
}
