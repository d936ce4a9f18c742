/*
 * Looks up a guardian in an authored table and writes the alpha found there to the canvas group.
 * Names given as strings are converted first and then take the same path.
 */
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Widgets.Transitions;

/// <summary>Sets the alpha of a canvas group by guardian.</summary>
public sealed class UiAlphaByGuardian : Component
{
    public record struct AlphaByGuardian(GuardianName m_guardianName, float m_alpha = 1);

    const float DEFAULT_ALPHA = 1;

    [Authored] public AlphaByGuardian[] m_alphas = [];
    [Authored] public CanvasGroup m_canvasGroup;

    public void SetGuardian(string name) => SetGuardian(UiEnumHelper.ConvertGuardianNameString(name));

    public void SetGuardian(GuardianName name)
    {
        // The first match wins; a guardian without an entry gets 1.
        int at = Array.FindIndex(m_alphas, a => a.m_guardianName == name);
        m_canvasGroup.Alpha = at < 0 ? DEFAULT_ALPHA : m_alphas[at].m_alpha;
    }

    public void SetDefaultAlpha() => m_canvasGroup.Alpha = DEFAULT_ALPHA;
}
