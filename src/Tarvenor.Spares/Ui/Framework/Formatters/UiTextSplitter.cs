namespace Tarvenor.Ui.Framework.Formatters;

/// <summary>Distributes the words of a text over several texts.</summary>
public sealed class UiTextSplitter : UiTextFormatterBase
{
    public enum TextSplitCharacter
    {
        Whitespace = 0,
        Newline = 1,
    }

    [Authored] public UiTextFormatterBase[] m_formatters = [];
    [Authored] public TextSplitCharacter m_separator;
    string m_text = "";

    public override bool IsOutdated() => false;
    public override string GetText() => m_text;

    /// <summary>The last text receives all remaining words. Texts without a word are cleared.</summary>
    public override void SetText(string text)
    {
        m_text = text;
        string[] words = text.Split(m_separator == TextSplitCharacter.Whitespace ? " " : Environment.NewLine, StringSplitOptions.RemoveEmptyEntries);
        int last = m_formatters.Length - 1;
        for (int i = 0; i <= last; i++) m_formatters[i].Text = i >= words.Length ? "" : i == last ? string.Join(' ', words[i..]) : words[i];
    }
}
