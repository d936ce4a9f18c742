/*
 * Runs a linear fade from m_alphaMin to m_alphaMax. StartAnim sets m_timer to 0, and OnFrame
 * raises it to 1 as the finished share of the fade. Enabling, becoming visible, FadeIn and FadeOut
 * can each start it. A canvas group takes precedence over the graphic's renderer as the target.
 */
namespace Tarvenor.Ui.Widgets.Transitions;

/// <summary>Fades a canvas group or a graphic.</summary>
public sealed class UiAlphaAnim : Component
{
    /// <summary>
    /// IDLE lies above 1, so IsRunning is false until a fade is started.
    /// </summary>
    const float SHORTEST = 0.00001f, IDLE = 2;

    [Authored] public float m_alphaMin;
    [Authored] public float m_alphaMax = 1;
    /// <summary>Seconds.</summary>
    [Authored] public float m_duration = 1;
    [Authored] public bool m_triggerOnEnable = true, m_triggerOnBecameVisible = true;
    [Authored] public CanvasGroup? m_canvasGroup;

    CanvasRenderer? m_renderer;
    float m_invDuration, m_timer = IDLE;

    public bool IsRunning => m_timer < 1;

    public float Alpha
    {
        get => m_canvasGroup.OrNone()?.Alpha ?? m_renderer?.Alpha ?? 1;
        set
        {
            if (m_canvasGroup.Exists()) m_canvasGroup!.Alpha = value;
            else if (m_renderer != null) m_renderer.Alpha = value;
        }
    }

    /// <summary>Returns false without a target or a duration.</summary>
    public bool StartAnim()
    {
        if ((!m_canvasGroup.Exists() && m_renderer == null) || m_duration < SHORTEST) return false;
        // A duration of 4 seconds gives 0.25, so a frame of 0.1 seconds advances m_timer by 0.025.
        m_invDuration = 1 / m_duration;
        m_timer = 0;
        Alpha = m_alphaMin;
        return true;
    }

    public void FadeIn(float duration) => Fade(0, 1, duration);
    public void FadeOut(float duration) => Fade(1, 0, duration);

    /// <summary>
    /// Stops a running fade. After FadeOut m_alphaMin is 1, so this makes the target opaque again.
    /// </summary>
    public void Reset() => (m_timer, Alpha) = (IDLE, m_alphaMin);

    protected override void OnWake()
    {
        if (!m_canvasGroup.Exists()) m_renderer = Get<Graphic>()?.Renderer;
    }

    protected override void OnEnabled()
    {
        if (m_triggerOnEnable) StartAnim();
    }

    protected override void OnBecameVisible()
    {
        if (m_triggerOnBecameVisible) StartAnim();
    }

    protected override void OnFrame()
    {
        if (!IsRunning) return;
        m_timer = Math.Min(1, m_timer + m_invDuration * Time.Delta);
        Alpha = m_alphaMin + (m_alphaMax - m_alphaMin) * m_timer;
    }

    /// <summary>
    /// Overwrites the authored range and duration, so a later start on enable repeats this fade.
    /// </summary>
    void Fade(float from, float to, float duration)
    {
        m_alphaMin = from;
        m_alphaMax = to;
        m_duration = duration;
        StartAnim();
    }
}
