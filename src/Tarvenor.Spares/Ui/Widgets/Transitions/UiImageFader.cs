using System.Collections;

namespace Tarvenor.Ui.Widgets.Transitions;

/// <summary>Fades in a background after a delay, each time it is enabled.</summary>
public sealed class UiImageFader : Component
{
    [Authored] public Graphic m_background;
    [Authored] public float m_alphaEndValue = 0.5f;
    /// <summary>Seconds.</summary>
    [Authored] public float m_fadeInDurationSec = 0.5f, m_fadeInDelaySec = 0.5f;

    WaitSeconds m_fadeInDelay;

    protected override void OnWake() => m_fadeInDelay = new(m_fadeInDelaySec);

    protected override void OnEnabled()
    {
        StopAllCoroutines();
        m_background.CrossFadeAlpha(0, 0, unscaled: false);       // also ends a fade that is still running
        StartCoroutine(FadeIn());
    }

    IEnumerator FadeIn()
    {
        yield return m_fadeInDelay;
        m_background.CrossFadeAlpha(m_alphaEndValue, m_fadeInDurationSec, unscaled: false);
    }
}
