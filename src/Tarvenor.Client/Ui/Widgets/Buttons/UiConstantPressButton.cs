using System.Collections;

namespace Tarvenor.Ui.Widgets.Buttons;

/// Goes on telling its owner while it is held. The click still comes when it is let go.
public sealed class UiConstantPressButton : UiButton, IPointerDown, IPointerUp
{
    const float PRESS_PHASE_DURATION = 1;
    static readonly WaitSeconds s_pressWaitThreshold = new(0.3f);
    static readonly WaitEndOfFrame s_waitForFrameEnd = new();

    /// Without sound and without a pause between the calls.
    [Authored] public bool m_callClickCallbackWhilePress;
    Routine? m_routine;
    float m_timeSinceDown;

    /// Each frame: the seconds that it has been held, and how many whole ones.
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
