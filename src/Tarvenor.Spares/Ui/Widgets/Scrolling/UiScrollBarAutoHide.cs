/*
 * Fades a scrollbar's handle in on movement and out after a pause. OnValueChanged starts the
 * fade-in and refills m_timer; OnFrame counts it down and starts the fade-out when it runs out.
 * The subscription made in OnWake lasts until the component is destroyed.
 */
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Scrolling;

/// <summary>Shows the handle of a scrollbar only while the list is being scrolled.</summary>
public sealed class UiScrollBarAutoHide : UiBehaviour
{
    /// <summary>The visible fraction from which on the handle stays hidden.</summary>
    const float ALL = 0.98f;
    const float IDLE = -1;

    /// <summary>Seconds.</summary>
    [Authored] public float m_fadeInDuration = 0.5f, m_fadeOutDuration = 2, m_hideDelay = 0.5f;

    Scrollbar? m_scrollbar;
    Graphic? m_image;
    float m_timer = IDLE;

    public void OnValueChanged(float value)
    {
        if (m_scrollbar!.Size >= ALL) return;
        m_timer = m_hideDelay;
        m_image?.CrossFadeAlpha(1, m_fadeInDuration, unscaled: true);
    }

    protected override void OnWake()
    {
        m_scrollbar = Get<Scrollbar>();
        m_image = m_scrollbar?.Handle?.Get<Graphic>();
        if (m_scrollbar != null) m_scrollbar.Changed += OnValueChanged;
    }

    protected override void OnDestroyed()
    {
        if (m_scrollbar != null) m_scrollbar.Changed -= OnValueChanged;
    }

    protected override void OnEnabled()
    {
        // A duration of 0 hides the handle at once, so it stays unseen until the first scroll.
        m_image?.CrossFadeAlpha(0, 0, unscaled: true);
        m_timer = m_hideDelay;
    }

    protected override void OnFrame()
    {
        // Zero or less means that no countdown is running, so each countdown starts the fade-out
        // once and not on every frame.
        if (m_timer <= 0) return;
        m_timer -= Time.Delta;
        if (m_timer > 0) return;
        m_timer = IDLE;
        m_image?.CrossFadeAlpha(0, m_fadeOutDuration, unscaled: true);
    }
}
