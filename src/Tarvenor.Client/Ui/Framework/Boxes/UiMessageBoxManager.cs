/*
 * Puts each question or notice into the one shared message box. The Show methods with text keys
 * differ in box type, captions and callbacks: they pack these into a MessageBoxParameters, and the
 * private Open adds headline, description and style and hands it to m_messageBox, so a new kind of
 * box needs little more than a new set of parameters. Windows of other screens take a second path:
 * Show moves their animator below this view and opens it, and Close with that animator ends it.
 * CloseFirstMessageBox serves both paths, because it searches the animators below this view.
 */
using System.Globalization;
using Tarvenor.Core;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Callback = Tarvenor.Ui.Framework.Boxes.UiMessageBox.Callback;

namespace Tarvenor.Ui.Framework.Boxes;

/// <summary>Shows message boxes. Texts are text keys, unless `localize` is false.</summary>
public sealed partial class UiMessageBoxManager : UiView
{
    /// <summary>
    /// Buffer for CloseFirstMessageBox, kept to avoid a new list per call. It is refilled on each
    /// search, so its content means nothing between calls.
    /// </summary>
    readonly List<UiOpenCloseAnimator> m_animators = [];
    [Authored] public UiMessageBox m_messageBox;
    /// <summary>Blocks clicks behind windows that are shown with `Show`.</summary>
    [Authored] public SceneObject? m_clickCatcher;

    public UiMessageBox Box => m_messageBox;

    /// <param name="allowClose">Whether it has a button.</param>
    /// <param name="negative">For bad news.</param>
    /// <param name="picture">Group and key of an icon.</param>
    public void ShowInfo(string headlineKey, string messageKey, Callback? cbkConfirm = null, bool localize = true,
        bool allowClose = true, bool negative = false, string picture = "") =>
        ShowInfo(headlineKey, messageKey, "", cbkConfirm, localize, allowClose, negative, picture);

    /// <summary>
    /// Without allowClose the box gets the type NeverClose, and caption and callback are dropped:
    /// cbkConfirm is then not passed on, and the box stays until code closes it.
    /// </summary>
    public void ShowInfo(string headlineKey, string messageKey, string buttonKey, Callback? cbkConfirm,
        bool localize = true, bool allowClose = true, bool negative = false, string picture = "") => Open(headlineKey, messageKey, localize, negative, new()
        {
            m_type = allowClose ? MessageBoxType.OkOnly : MessageBoxType.NeverClose,
            m_okButtonText = allowClose ? TextOrNone(buttonKey, localize) : null,
            m_optionACallback = allowClose ? cbkConfirm : null,
            m_picture = picture,
        });

    /// <summary>
    /// Uses the YesNo layout for a notice, and m_isNotice tells it apart from the questions of
    /// ShowDialog, which leave that flag unset. Without allowClose, both captions and both
    /// callbacks are dropped.
    /// </summary>
    public void ShowInfo(string headlineKey, string messageKey, string buttonKey, string buttonKey2, Callback? cbkConfirm, Callback? cbkcancel,
        bool localize = true, bool allowClose = true, bool negative = false, string picture = "") => Open(headlineKey,
            messageKey, localize, negative, allowClose ? new()
            {
                m_type = MessageBoxType.YesNo,
                m_isNotice = true,
                m_optionAButtonText = TextOrNone(buttonKey, localize),
                m_optionBButtonText = TextOrNone(buttonKey2, localize),
                m_optionACallback = cbkConfirm,
                m_optionBCallback = cbkcancel,
                m_picture = picture,
            } : new() { m_type = MessageBoxType.NeverClose, m_picture = picture });

    /// <summary>Also disables clicks beside all further boxes.</summary>
    public void ShowSunsetMessageInfo(string headlineKey, string messageKey, string buttonKey, Callback? cbkConfirm)
    {
        // This is the catcher of the message box, not the m_clickCatcher of this class. The box is
        // shared and the flag is not set back here, which is why later boxes are affected too. The
        // catcher must carry a Graphic.
        m_messageBox.m_clickCatcher.Get<Graphic>()!.PointerTarget = false;
        ShowInfo(headlineKey, messageKey, buttonKey, cbkConfirm);
    }

    /// <summary>
    /// The empty keys become null captions in TextOrNone, so no caption of the caller's reaches the
    /// box.
    /// </summary>
    public void ShowDialog(string headlineKey, string messageKey, Callback? cbkConfirm, Callback? cbkCancel, bool negative) =>
        ShowDialog(headlineKey, messageKey, "", "", cbkConfirm, cbkCancel, negative);

    /// <summary>
    /// A refusal arrives as option B. No m_closeCallback is set, unlike in
    /// ShowTwoOptionsWithCancelDialog.
    /// </summary>
    public void ShowDialog(string headlineKey, string messageKey, string yesButtonKey, string noButtonKey, Callback? cbkConfirm, Callback? cbkCancel,
        bool negative, bool localize = true, SceneObject? extraContent = null) => Open(headlineKey, messageKey, localize, negative, new()
        {
            m_type = MessageBoxType.YesNo,
            m_optionAButtonText = TextOrNone(yesButtonKey),
            m_optionBButtonText = TextOrNone(noButtonKey),
            m_optionACallback = cbkConfirm,
            m_optionBCallback = cbkCancel,
            m_extraContent = extraContent,
        });

    /// <summary>
    /// Cancelling has its own m_closeCallback, so the caller can tell it from choosing option B.
    /// </summary>
    public void ShowTwoOptionsWithCancelDialog(string headlineKey, string messageKey, string optionAKey,
        string optionBKey, Callback? cbkOptionA, Callback? cbkOptionB, Callback? cbkCancel,
        bool negative = false, bool localize = true, SceneObject? extraContent = null) => Open(headlineKey, messageKey, localize, negative, new()
        {
            m_type = MessageBoxType.TwoOptionsWithCancel,
            m_optionAButtonText = TextOrNone(optionAKey),
            m_optionBButtonText = TextOrNone(optionBKey),
            m_optionACallback = cbkOptionA,
            m_optionBCallback = cbkOptionB,
            m_closeCallback = cbkCancel,
            m_extraContent = extraContent,
        });

    /// <param name="messageParameters">Filled into the message.</param>
    public void ShowTwoOptionsWithInlineButtonDialog(string headlineKey, string messageKey, string optionAKey, string optionBKey, string optionInlineKey,
        Callback? cbkOptionA, Callback? cbkOptionB, Callback? cbkInline, string[]? messageParameters = null, bool negative = false, bool localize = true,
        SceneObject? extraContent = null, string picture = "")
    {
        // The placeholders stand in the localized text, not in the key, so the text is looked up
        // before it is filled. Open then gets localize: false, or it would take the finished
        // sentence for a key and look it up again.
        string message = Text(messageKey, localize);
        // The array supplies the arguments one by one: "Send {0} to {1}?" with "5" and "Memphis"
        // gives "Send 5 to Memphis?". A placeholder beyond the last entry throws a
        // FormatException. Null skips the formatting, so braces in the text then stay as they are.
        if (messageParameters != null) message = string.Format(CultureInfo.CurrentCulture, message, messageParameters);
        Open(Text(headlineKey, localize), message, localize: false, negative, new()
        {
            m_type = MessageBoxType.ThreeOptions,
            m_optionAButtonText = TextOrNone(optionAKey),
            m_optionBButtonText = TextOrNone(optionBKey),
            m_optionCButtonText = TextOrNone(optionInlineKey),
            m_optionACallback = cbkOptionA,
            m_optionBCallback = cbkOptionB,
            m_optionCCallback = cbkInline,
            m_extraContent = extraContent,
            m_picture = picture,
        });
    }

    /// <summary>Closes the box without an answer.</summary>
    public bool Close() => m_messageBox.IsOpen && m_messageBox.Close();
    /// <summary>Closes a question that was asked above the dialog. Notices stay.</summary>
    public void CloseAbove(IUiSceneLoader dialog) => m_messageBox.CloseAbove(dialog);

    /// <summary>Shows another screen's window as if it were a message box.</summary>
    public void Show(UiOpenCloseAnimator animator, bool showClickCatcher)
    {
        // The animator must be below this view, or CloseFirstMessageBox would not find it.
        if (animator.Transform.Parent != Transform) animator.Transform.SetParent(Transform, keepWorld: false);
        m_clickCatcher.SetSafeActive(showClickCatcher);
        animator.Open();
    }

    public void Close(UiOpenCloseAnimator animator)
    {
        m_clickCatcher.SetSafeActive(false);
        if (animator == m_messageBox.m_animator) m_messageBox.Close();      // so that its opener hears of it
        else animator.Close();
    }

    /// <summary>Closes the front box without an answer. Returns false if none is open.</summary>
    public bool CloseFirstMessageBox()
    {
        m_animators.Clear();
        GetAllInChildren(m_animators);
        // Later children are in front of earlier ones, so the last open animator is the front box.
        // If the first two of three are open, the second is closed.
        if (m_animators.FindLast(a => a.IsOpen) is not { } open) return false;
        Close(open);
        return true;
    }

    /// <summary>
    /// Fills in what all kinds of box share. These three values overwrite any that a caller put
    /// into the parameters.
    /// </summary>
    void Open(string headline, string message, bool localize, bool negative, MessageBoxParameters parameters) => m_messageBox.Open(parameters with
    {
        m_headline = Text(headline, localize),
        m_description = Text(message, localize),
        m_disabledStyle = negative,
    });

    static string Text(string key, bool localize) => localize ? UiTextTools.Localize(key, useCache: false) : key;
    /// <summary>
    /// An empty key means that the caller names no caption. It becomes null and is not looked up.
    /// </summary>
    static string? TextOrNone(string key, bool localize = true) => key.Length == 0 ? null : Text(key, localize);
}
