using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Formatters;

/// Base class for components that format the text on the same object. Views write to the formatter instead of the text.
public abstract class UiTextFormatterBase : UiBehaviour
{
    /// Additional information for error reports.
    public string? Data { get; set; }

    /// Setting the current value again is cheap.
    public string Text
    {
        get => GetText();
        set
        {
            if (GetText() is not { Length: > 0 } shown || shown != value || IsOutdated()) SetText(value ?? "");
        }
    }

    /// For views that have a formatter or only a text. If both are set, the formatter receives the words.
    public static void Write(UiTextFormatterBase? formatter, Text? text, string words)
    {
        if (formatter != null) formatter.Text = words;
        else text?.Value = words;
    }

    /// True if the text component has been changed directly.
    public abstract bool IsOutdated();
    public abstract string GetText();
    public abstract void SetText(string text);
}
