using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Framework.Boxes;

/// Shows message boxes to everybody who has to ask or to tell something.
public sealed class UiMessageBoxManager : UiView
{
    [Authored] public UiMessageBox m_messageBox;

    public UiMessageBox Box => m_messageBox;

    /// <param name="localize">The texts are keys, not finished.</param>
    /// <param name="allowClose">Whether it has a button.</param>
    /// <param name="negative">For bad news.</param>
    public void ShowInfo(string headlineKey, string messageKey, UiMessageBox.Callback? cbkConfirm = null, bool localize = true, bool allowClose = true, bool negative = false) =>
        ShowInfo(headlineKey, messageKey, "", cbkConfirm, localize, allowClose, negative);

    public void ShowInfo(string headlineKey, string messageKey, string buttonKey, UiMessageBox.Callback? cbkConfirm, bool localize = true, bool allowClose = true, bool negative = false) =>
        m_messageBox.Open(new()
        {
            m_type = allowClose ? MessageBoxType.OkOnly : MessageBoxType.NeverClose,
            m_headline = Text(headlineKey, localize),
            m_description = Text(messageKey, localize),
            m_okButtonText = allowClose ? TextOrNone(buttonKey, localize) : null,
            m_optionACallback = allowClose ? cbkConfirm : null,
            m_disabledStyle = negative,
        });

    public void ShowDialog(string headlineKey, string messageKey, UiMessageBox.Callback? cbkConfirm, UiMessageBox.Callback? cbkCancel, bool negative) =>
        ShowDialog(headlineKey, messageKey, "", "", cbkConfirm, cbkCancel, negative);

    public void ShowDialog(string headlineKey, string messageKey, string yesButtonKey, string noButtonKey,
        UiMessageBox.Callback? cbkConfirm, UiMessageBox.Callback? cbkCancel, bool negative, bool localize = true) => m_messageBox.Open(new()
        {
            m_type = MessageBoxType.YesNo,
            m_headline = Text(headlineKey, localize),
            m_description = Text(messageKey, localize),
            m_optionAButtonText = TextOrNone(yesButtonKey, true),
            m_optionBButtonText = TextOrNone(noButtonKey, true),
            m_optionACallback = cbkConfirm,
            m_optionBCallback = cbkCancel,
            m_disabledStyle = negative,
        });

    /// Closes the box without an answer.
    public bool Close() => m_messageBox.IsOpen && m_messageBox.Close();

    static string Text(string key, bool localize) => localize ? UiTextTools.Localize(key, useCache: false) : key;
    static string? TextOrNone(string key, bool localize) => key.Length == 0 ? null : Text(key, localize);
}
