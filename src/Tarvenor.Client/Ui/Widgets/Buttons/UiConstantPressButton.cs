using System.Collections;

namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>A button that reports each frame while it is held. The click still follows when it is released.</summary>
public sealed class UiConstantPressButton : UiButton, IPointerDown, IPointerUp
{
    const float PRESS_PHASE_DURATION = 1;
    static readonly WaitSeconds s_pressWaitThreshold = new(0.3f);
    static readonly WaitEndOfFrame s_waitForFrameEnd = new();

    /// <summary>Calls the click callback in each frame while the button is held, without sounds and cooldown.</summary>
    [Authored] public bool m_callClickCallbackWhilePress;
    Routine? m_routine;
    float m_timeSinceDown;

    /// <summary>Raised each frame with the seconds that the button has been held, and the whole seconds.</summary>
    public event Action<UiButton, float, int>? OnPressUpdate;

    public void OnPointerDown(PointerEvent e)
    {
        m_timeSinceDown = 0;
        StopCoroutine(m_routine);
        m_routine = StartCoroutine(Repeat());
    }

    public void OnPointerUp(PointerEvent e) => StopCoroutine(m_routine);

    IEnumerator Repeat()
    {
        yield return s_pressWaitThreshold;
        while (true)
        {
            OnPressUpdate?.Invoke(this, m_timeSinceDown, (int)(m_timeSinceDown / PRESS_PHASE_DURATION));
            if (m_callClickCallbackWhilePress) CallClickCallback();
            yield return s_waitForFrameEnd;
            m_timeSinceDown += Time.Delta;
        }
    }
}
