/*
 * Puts a given text on the clipboard, then has `UiToast` confirm it in the player's language.
 */
using Tarvenor.Frame.Devices;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Fields;

/// <summary>Copies a text to the clipboard and shows a confirmation.</summary>
public class UiAddTextToClipboard : Component
{
    [Authored] public string m_confirmationLocaKey = "base.ui.textcopiedconfirmation";

    public void AddTextToClipboard(string? text)
    {
        // Nothing to copy: the clipboard keeps what it holds, and no confirmation appears.
        if (string.IsNullOrEmpty(text)) return;
        Clipboard.CopyTextToClipboard(text);
        ShowConfirmationMessage(UiTextTools.Localize(m_confirmationLocaKey));
    }

    public void ShowConfirmationMessage(string text) => UiToast.Show(this, text);
}
