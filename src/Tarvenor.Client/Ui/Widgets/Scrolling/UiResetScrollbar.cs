using System.Collections;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Scrolling;

/// <summary>Scrolls a list back to its top, or to where the player has left it.</summary>
public sealed class UiResetScrollbar : Component
{
    const float SLIDER_EQUALITY_EPSILON = 0.001f;

    static readonly WaitEndOfFrame m_waitForEndOfFrame = new();

    [Authored] public ScrollView m_target;
    [Authored] public bool m_resetOnEnable = true;

    /// <param name="position">1 for the top, 0 for the bottom.</param>
    public static void Reset(ScrollView? target, float position = 1)
    {
        if (target.Exists() && target!.Enabled && MathF.Abs(target.VerticalPosition - position) > SLIDER_EQUALITY_EPSILON) target.VerticalPosition = position;
    }

    public void Reset() => Reset(m_target);

    /// <summary>Waits for the layout of a list that was filled in this frame.</summary>
    public void ResetDelayed(float position = 1)
    {
        if (IsActiveAndEnabled) StartCoroutine(ResetLater(position));
        else Reset(m_target, position);
    }

    protected override void OnEnabled()
    {
        if (m_resetOnEnable && UiView.DialogManager?.GoingBack != true) Reset();
    }

    IEnumerator ResetLater(float position)
    {
        yield return m_waitForEndOfFrame;
        Reset(m_target, position);
    }
}
