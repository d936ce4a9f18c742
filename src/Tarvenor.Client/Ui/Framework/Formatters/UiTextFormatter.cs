using Tarvenor.Frame.Devices;

namespace Tarvenor.Ui.Framework.Formatters;

/// <summary>Shows a text in capitals, with enlarged initials, or with letter spacing.
/// Enlarged letters need a text with markup.</summary>
public sealed class UiTextFormatter : UiTextFormatterBase
{
    public enum Format
    {
        /// <summary>Enlarges initials and digits.</summary>
        SmallCaps = 0,
        LargeSpacing = 1,
        /// <summary>Shows lower-case letters as smaller capitals.</summary>
        SmallCapsNew = 2,
    }

    public const float DEFAULT_SCALE = 1.3f;

    [Authored] public Format m_format;
    [Authored] public float m_smallCapsScale = DEFAULT_SCALE;
    [Authored] public bool m_uppercase;
    /// <summary>Deactivates the object while the text is empty.</summary>
    [Authored] public bool m_disableTextWhenEmpty;

    string m_text = "";
    string? m_formattedText;

    /// <summary>The text on the same object. Its initial value is taken over.</summary>
    public Text TextField
    {
        get
        {
            if (field.Exists()) return field!;
            field = Get<Text>() ?? throw new InvalidOperationException($"There is no text beside the formatter on {Name} for \"{m_text}\" {Data}");
            if (m_text == "") m_text = field.Value;
            return field;
        }
    }

    public Format FormatType
    {
        get => m_format;
        set
        {
            if (value == m_format) return;
            m_format = value;
            FormatText();
        }
    }

    public bool Uppercase
    {
        get => m_uppercase;
        set
        {
            if (value == m_uppercase) return;
            m_uppercase = value;
            FormatText();
        }
    }

    public float SmallCapsScale
    {
        get => m_smallCapsScale;
        set
        {
            if (MathF.Abs(value - m_smallCapsScale) < 0.00001f) return;
            m_smallCapsScale = value;
            FormatText();
        }
    }

    public override string GetText() => m_text;
    public override bool IsOutdated() => m_formattedText == null || TextField.Value != m_formattedText;

    public override void SetText(string text)
    {
        _ = TextField;
        m_text = text;
        FormatText();
    }

    /// <summary>Takes over a text that was written to the text component directly.</summary>
    public void TakeOverText()
    {
        if (m_formattedText != null && IsOutdated()) m_text = TextField.Value;
    }

    /// <summary>Call this after a change of font or language.</summary>
    public void Reformat() => FormatText();

    public void FormatText()
    {
        var field = TextField;
        field.Value = m_formattedText = FormatText(m_text);
        if (!m_disableTextWhenEmpty) return;
        field.Enabled = m_formattedText != "";
        SceneObject.SetActive(m_formattedText != "");
    }

    public string FormatText(string text)
    {
        if (text == "" || !Enabled) return text;
        if (m_uppercase) text = Typography.Upper(text, VexelCultureInfo.CurrentCulture);
        return m_format switch
        {
            Format.SmallCaps => FormatSmallCaps(text),
            Format.LargeSpacing => FormatLargeSpacing(text),
            Format.SmallCapsNew => FormatSmallCapsNew(text),
            _ => text,
        };
    }

    public string FormatSmallCaps(string text) => HasScale ? Typography.LargeInitials(text, Maths.Round(TextField.FontSize * m_smallCapsScale)) : text;
    public string FormatSmallCapsNew(string text) => HasScale ? Typography.SmallCapitals(text, Maths.Round(TextField.FontSize / m_smallCapsScale)) : text;
    public static string FormatLargeSpacing(string text) => string.Join("  ", text.AsEnumerable());

    bool HasScale => MathF.Abs(m_smallCapsScale - 1) > 0.001f;
}
