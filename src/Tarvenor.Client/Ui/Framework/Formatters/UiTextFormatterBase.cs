using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Formatters;

/// Stands beside a text and knows how it has to look. Screens write to it instead of the text.
public abstract class UiTextFormatterBase : UiBehaviour
{
    /// Whatever the owner wants to read in a report of an error.
    public string? Data { get; set; }

    /// Setting what is shown already costs nothing, so screens may do it each second.
    public string Text
    {
        get => GetText();
        set
        {
            if (GetText() is not { Length: > 0 } shown || shown != value || IsOutdated()) SetText(value ?? "");
        }
    }

    /// For widgets that take a formatter or a bare text. With both, the formatter gets the words.
    public static void Write(UiTextFormatterBase? formatter, Text? text, string words)
    {
        if (formatter != null) formatter.Text = words;
        else text?.Value = words;
    }

    /// Somebody else has written over it.
    public abstract bool IsOutdated();
    public abstract string GetText();
    public abstract void SetText(string text);
}
