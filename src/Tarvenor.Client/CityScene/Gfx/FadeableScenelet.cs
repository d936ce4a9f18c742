/*
 * Runs one fade at a time as a coroutine and passes each colour to `SetColor`, which subclasses
 * apply to their material or line. A new fade starts from its own first colour, not from the one
 * currently shown.
 */
using System.Collections;

namespace Tarvenor.CityScene.Gfx;

/// <summary>An effect that fades between two colours.</summary>
public abstract class FadeableScenelet : Component
{
    Routine? m_fade;

    /// <summary>The colour while the effect is off, and while it is on.</summary>
    [Authored] public Color m_StartColor = Color.Black, m_fadeToColor = Color.White;

    public void FadeIn(float duration) => StartFade(m_StartColor, m_fadeToColor, duration);
    public void FadeOut(float duration) => StartFade(m_fadeToColor, m_StartColor, duration);

    protected abstract void SetColor(Color color);

    void StartFade(Color from, Color to, float duration)
    {
        if (!SceneObject.ActiveInHierarchy) return;
        // Otherwise two fades would overwrite each other's colour.
        StopCoroutine(m_fade);
        m_fade = StartCoroutine(Fade(from, to, duration));
    }

    IEnumerator Fade(Color from, Color to, float duration)
    {
        for (float elapsed = 0; elapsed < duration; elapsed += Time.Delta)
        {
            SetColor(Color.Lerp(from, to, elapsed / duration));
            yield return null;
        }
        // The loop ends before the share reaches 1, so the final colour is set here. A duration of
        // zero comes straight to this line, without a division.
        SetColor(to);
    }
}
