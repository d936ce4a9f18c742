/*
 * Gives each assigned image one grey whose red, green and blue equal the brightness, on waking and
 * at each later SetBrightness, and passes over empty slots.
 */
namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>Dims several images together. It replaces their colours, alpha included.</summary>
public sealed class UiSpriteDarkener : Component
{
    [Authored] public Image?[] m_targets = [];
    [Authored] public float m_brightness = 1;

    public void SetBrightness(float brightness)
    {
        m_brightness = brightness;
        foreach (var target in m_targets) target.OrNone()?.Color = new(brightness, brightness, brightness);
    }

    protected override void OnWake() => SetBrightness(m_brightness);
}
