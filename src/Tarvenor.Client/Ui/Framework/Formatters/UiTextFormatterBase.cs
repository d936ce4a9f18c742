using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Formatters;

/// <summary>Base class for components that format the text on the same object. Views write to the formatter instead of the text.</summary>
public abstract class UiTextFormatterBase : UiBehaviour
{
    /// <summary>Additional information for error reports.</summary>
    public string? Data { get; set; }

    /// <summary>Setting the current value again is cheap.</summary>
    public string Text
    {
        get => GetText();
        set
        {
            if (GetText() is not { Length: > 0 } shown || shown != value || IsOutdated()) SetText(value ?? "");
        }
    }

    /// <summary>For views that have a formatter or only a text. If both are set, the formatter receives the words.</summary>
    public static void Write(UiTextFormatterBase? formatter, Text? text, string words)
    {
        if (formatter != null) formatter.Text = words;
        else text?.Value = words;
    }

    /// <summary>True if the text component has been changed directly.</summary>
    public abstract bool IsOutdated();
    public abstract string GetText();
    public abstract void SetText(string text);
}
