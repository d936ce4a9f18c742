/*
 * Runs an endless cycle in OnFrame: a text fades in for m_blinkDuration, fades out for as long,
 * and gives way to the next one in m_texts. The phase flag and the elapsed time decide the alpha,
 * and Initialize supplies the texts.
 */
using Tarvenor.Ui.Framework.Formatters;

namespace Tarvenor.Ui.Widgets.Transitions;

/// <summary>Shows several texts in turn, each of which fades in and out.</summary>
public sealed class UiSimpleTextBlinker : Component
{
    [Authored] public Text m_text;
    [Authored] public UiTextFormatter m_textFormatter;
    /// <summary>The seconds of one fade in either direction.</summary>
    [Authored] public float m_blinkDuration = 1;
    [Authored] public Curve m_animationCurve = Curve.EaseInOut(0, 0, 1, 1);

    readonly List<string> m_texts = [];
    float m_animationTimeElapsed;
    int m_index;
    bool m_fadingIn = true;

    public void Initialize(string first, string second)
    {
        Initialize([first, second]);
        m_animationTimeElapsed = 0;
        m_index = 0;
        m_fadingIn = true;
        m_textFormatter.Text = first;
    }

    /// <summary>The current text stays until it has faded out.</summary>
    public void Initialize(string[] texts)
    {
        m_texts.Clear();
        m_texts.AddRange(texts);
    }

    protected override void OnFrame()
    {
        m_animationTimeElapsed += Time.Delta;
        if (m_animationTimeElapsed > m_blinkDuration)
        {
            // Only the end of a fade-out changes the text, so this must come before the flag
            // flips.
            if (!m_fadingIn) ShowNext();
            (m_fadingIn, m_animationTimeElapsed) = (!m_fadingIn, 0);
        }
        float share = Maths.Clamp01(m_animationTimeElapsed / m_blinkDuration);
        m_text.Renderer.Alpha = m_animationCurve.Evaluate(m_fadingIn ? share : 1 - share);
    }

    void ShowNext()
    {
        if (m_texts.Count == 0) return;
        // The remainder also brings an index from a longer, replaced list back into range: 4 with
        // two new texts gives 5 % 2 = 1.
        m_index = (m_index + 1) % m_texts.Count;
        m_textFormatter.Text = m_texts[m_index];
    }
}
