using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Fields;

/// Copies a text, and says so.
public class UiAddTextToClipboard : Component
{
    /// More than that helps nobody.
    const int MOST_CHARACTERS = 262_144;

    [Authored] public string m_confirmationLocaKey = "base.ui.textcopiedconfirmation";

    public void AddTextToClipboard(string? text)
    {
        if (string.IsNullOrEmpty(text)) return;
        Device.CopyText(text.Length > MOST_CHARACTERS ? text[^MOST_CHARACTERS..] : text);
        ShowConfirmationMessage(UiTextTools.Localize(m_confirmationLocaKey));
    }

    public void ShowConfirmationMessage(string text) => UiToast.Show(this, text);
}
