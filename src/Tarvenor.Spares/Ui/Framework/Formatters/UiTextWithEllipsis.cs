namespace Tarvenor.Ui.Framework.Formatters;

/// <summary>Cuts a single-line text that is wider than its rectangle and ends it with "...". It follows changes of the text and the rectangle.</summary>
public sealed class UiTextWithEllipsis : Component
{
    const string ELLIPSIS = "...";

    static readonly TextLayout s_layout = new();

    /// <summary>The text on the same object if null.</summary>
    [Authored] public Text? m_text;
    /// <summary>The rectangle that limits the width; the object's own if null.</summary>
    [Authored] public RectTransform? m_self;

    string m_originText = "";
    string? m_shortenedText;

    float PixelsPerUnit => m_text!.Settings(TextSettings.Unlimited).PixelsPerUnit;

    /// <summary>Returns true if somebody has set a new text, which is then fitted.</summary>
    public bool DetectTextChanges()
    {
        if (m_text!.Value == m_shortenedText) return false;
        m_originText = m_text.Value;
        ShortenText();
        return true;
    }

    public void ShortenText()
    {
        float ellipsis = CalcPreferredWidth(ELLIPSIS);
        float excess = CalcPreferredWidth(m_originText) - m_self!.Rect.Width;
        m_text!.Value = m_shortenedText = excess <= 0 ? m_originText : m_originText[..LengthWithout(excess + ellipsis)] + ELLIPSIS;
    }

    protected override void OnWake()
    {
        m_text ??= Get<Text>();
        m_self ??= SceneObject.Rect;
    }

    protected override void OnFrame() => DetectTextChanges();

    protected override void OnRectChanged()
    {
        if (IsActiveAndEnabled && !DetectTextChanges()) ShortenText();
    }

    /// <summary>Leaves the text's character widths in `s_layout`.</summary>
    float CalcPreferredWidth(string text)
    {
        Texts.Measure(text, m_text!.Settings(TextSettings.Unlimited), s_layout);
        return s_layout.PreferredWidth / PixelsPerUnit;
    }

    /// <summary>How many characters of the text measured last remain when more than `width` is cut from its end.
    /// Markup has no width, so no tag is split.</summary>
    int LengthWithout(float width)
    {
        int length = m_originText.Length;
        for (float cut = 0; length > 0 && cut <= width;) cut += s_layout.Characters[--length].Width / PixelsPerUnit;
        return length;
    }
}
