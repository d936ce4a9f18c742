/*
 * Blends a text, and optionally its shadow, between rest and flash colours. m_currentTime swings
 * between 0 and m_transitionTime: OnFrame moves it and blends by its share, and Turn handles both
 * ends, where it sets the exact colours, reverses the direction and may disable the component.
 * Enabling the component starts a new run.
 */
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Widgets.Effects;

namespace Tarvenor.Ui.Widgets.Transitions;

/// <summary>Flashes a text a number of times, then disables itself.</summary>
public sealed class UiFlasher : Component
{
    [Authored] public Text m_text;
    [Authored] public UiShadowEffect? m_shadow;
    /// <summary>Defines the colours between the flashes.</summary>
    [Authored] public UiTextStyle m_textStyle;
    /// <summary>The colours of the flash.</summary>
    [Authored] public Color m_toColor, m_toShadowColor;
    [Authored] public bool m_integrateShadow;
    /// <summary>The seconds of one fade in either direction.</summary>
    [Authored] public float m_transitionTime = 0.2f;
    /// <summary>
    /// Counts returns to the rest colours. With 2, a run that ends at rest takes four fades, while
    /// one that stays in the flashed state adds a fifth; at 0.2 seconds each, that is about 0.8 or
    /// 1 second.
    /// </summary>
    [Authored] public int m_numberOfFlashes = 2;
    /// <summary>Ends in the colours of the flash.</summary>
    [Authored] public bool m_stayInFlashedState = true;

    float m_currentTime;
    int m_currentFlashCounter;
    bool m_fadingToTo;

    Color RestColor => m_textStyle.Color ?? Color.White;
    Color RestShadowColor => m_textStyle.ShadowColor ?? Color.Black;

    public void ResetFlashCounter() => m_currentFlashCounter = 0;

    public void UpdateColors(Color text, Color shadow)
    {
        m_text.Color = text;
        if (m_integrateShadow && m_shadow.Exists()) m_shadow!.EffectColor = shadow;
    }

    /// <summary>
    /// While the component stays enabled, the next frame blends over these colours again.
    /// </summary>
    public void ResetColor(bool disableAfter)
    {
        UpdateColors(RestColor, RestShadowColor);
        if (disableAfter) Enabled = false;
    }

    protected override void OnEnabled()
    {
        m_currentTime = 0;
        m_currentFlashCounter = 0;
        m_fadingToTo = true;
    }

    protected override void OnFrame()
    {
        m_currentTime += m_fadingToTo ? Time.Delta : -Time.Delta;
        if (m_fadingToTo && m_currentTime >= m_transitionTime) Turn(m_transitionTime, m_toColor, m_toShadowColor, ends: m_stayInFlashedState);
        else if (!m_fadingToTo && m_currentTime <= 0)
        {
            // Raised before Turn, whose end check must already include this flash.
            m_currentFlashCounter++;
            Turn(0, RestColor, RestShadowColor, ends: !m_stayInFlashedState);
        }
        else
        {
            // Reached only between the two ends; a m_transitionTime of 0 turns on every frame
            // instead, so it never becomes the divisor.
            float share = m_currentTime / m_transitionTime;
            UpdateColors(Color.Lerp(RestColor, m_toColor, share), Color.Lerp(RestShadowColor, m_toShadowColor, share));
        }
    }

    void Turn(float time, Color text, Color shadow, bool ends)
    {
        (m_currentTime, m_fadingToTo) = (time, !m_fadingToTo);
        UpdateColors(text, shadow);
        if (ends && m_currentFlashCounter >= m_numberOfFlashes) Enabled = false;
    }
}
