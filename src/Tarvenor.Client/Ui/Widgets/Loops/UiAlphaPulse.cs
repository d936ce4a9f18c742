namespace Tarvenor.Ui.Widgets.Loops;

/// <summary>Pulses the alpha of the canvas group on the same object, or of its graphic if there is no group.</summary>
public sealed class UiAlphaPulse : Component
{
    [Authored] public float m_min = 0.8f, m_max = 1;
    /// <summary>Pulses per second.</summary>
    [Authored] public float m_speed = 1;
    [Authored] public bool m_resetOnStop;
    /// <summary>Follows the game time, so that all synchronized pulses of one speed are in step.</summary>
    [Authored] public bool m_synchronized;
    CanvasRenderer? m_renderer;
    CanvasGroup? m_canvasGroup;
    float m_defaultAlpha;
    double m_timer;

    /// <summary>Lasts until the next frame unless the component is disabled.</summary>
    public void ForceAlpha(float alpha) => SetAlpha(alpha);

    public void SetAlpha(float alpha)
    {
        if (m_canvasGroup != null) m_canvasGroup.Alpha = alpha;
        else m_renderer?.Alpha = alpha;
    }

    protected override void OnWake()
    {
        m_renderer = Get<Graphic>()?.Renderer;
        m_canvasGroup = Get<CanvasGroup>();
        m_defaultAlpha = m_canvasGroup?.Alpha ?? m_renderer?.Alpha ?? 1;
    }

    protected override void OnFrame()
    {
        m_timer = m_synchronized ? Time.Now * m_speed : m_timer + Time.Delta * m_speed;
        SetAlpha(Maths.Lerp(m_min, m_max, 0.5f + 0.5f * (float)Math.Sin(Math.Tau * m_timer)));
    }

    protected override void OnDisabled()
    {
        if (m_resetOnStop) SetAlpha(m_defaultAlpha);
    }
}
