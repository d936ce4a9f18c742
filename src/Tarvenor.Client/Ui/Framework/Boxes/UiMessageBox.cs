using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Framework.Boxes;

/// The one box for questions, warnings and news. Whoever opens it replaces what it showed.
public sealed class UiMessageBox : UiBehaviour
{
    public const string LOCA_BT_YES = "base.ui.YES", LOCA_BT_NO = "base.ui.NO", LOCA_BT_OK = "base.ui.OK";

    /// What the answer is, goes back to the button.
    public delegate bool Callback(UiMessageBox box);

    [Authored] public UiOpenCloseAnimator m_animator;
    [Authored] public Text m_headline, m_description;
    [Authored] public Image m_picture;
    [Authored] public ButtonPart m_btOptionA, m_btOptionB, m_btOptionC, m_btOk;
    [Authored] public Button m_btClose;

    Action? m_closed;

    public bool IsOpen => m_animator.IsOpen;
    public Callback? CallbackButtonOptionA { get; set; }
    public Callback? CallbackButtonOptionB { get; set; }
    public Callback? CallbackButtonOptionC { get; set; }
    public Callback? CallbackButtonClose { get; set; }

    /// Raised once for the box that is shown now, however it ends: by a button, by the way back, or by a newer box.
    public event Action Closed { add => m_closed += value; remove => m_closed -= value; }

    public void Open(in MessageBoxParameters parameters)
    {
        TellClosed();
        SetDialogStyle(parameters);
        CallbackButtonOptionA = parameters.m_optionACallback;
        CallbackButtonOptionB = parameters.m_optionBCallback;
        CallbackButtonOptionC = parameters.m_optionCCallback;
        CallbackButtonClose = parameters.m_closeCallback;
        m_headline.Value = parameters.m_headline;
        m_description.Value = parameters.m_description;
        m_animator.Open();
    }

    /// Calls nobody back. Answers whether it was open.
    public bool Close()
    {
        bool wasOpen = IsOpen;
        m_animator.Close();
        CallbackButtonOptionA = CallbackButtonOptionB = CallbackButtonOptionC = CallbackButtonClose = null;
        TellClosed();
        return wasOpen;
    }

    protected override void OnFirstFrame()
    {
        Wire(m_btOptionA, () => CallbackButtonOptionA);
        Wire(m_btOptionB, () => CallbackButtonOptionB);
        Wire(m_btOptionC, () => CallbackButtonOptionC);
        Wire(m_btOk, () => CallbackButtonOptionA);
        m_btClose.Clicked += () => CallCallback(CallbackButtonClose);
    }

    void Wire(ButtonPart button, Func<Callback?> callback) => ((Button)button.Control).Clicked += () => CallCallback(callback());

    /// The box is closed before, so that the callback can open the next one.
    bool CallCallback(Callback? callback)
    {
        Close();
        return callback?.Invoke(this) ?? true;
    }

    void SetDialogStyle(in MessageBoxParameters p)
    {
        bool hasOptions = p.m_type is MessageBoxType.YesNo or MessageBoxType.TwoOptionsWithCancel or MessageBoxType.ThreeOptions;
        Show(m_btOk, p.m_type == MessageBoxType.OkOnly, p.m_okButtonText ?? UiTextTools.Localize(LOCA_BT_OK), p.m_overrideButtonStyle ? p.m_okButton : ButtonKind.Yellow);
        Show(m_btOptionA, hasOptions, p.m_optionAButtonText ?? UiTextTools.Localize(LOCA_BT_YES), p.m_overrideButtonStyle ? p.m_optionAButton : ButtonKind.Yellow);
        Show(m_btOptionB, hasOptions, p.m_optionBButtonText ?? UiTextTools.Localize(LOCA_BT_NO),
            p.m_overrideButtonStyle ? p.m_optionBButton : p.m_type == MessageBoxType.YesNo ? ButtonKind.Red : ButtonKind.Yellow);
        Show(m_btOptionC, p.m_type == MessageBoxType.ThreeOptions, p.m_optionCButtonText ?? UiTextTools.Localize(LOCA_BT_OK), p.m_overrideButtonStyle ? p.m_optionCButton : ButtonKind.Yellow);
        m_btClose.SceneObject.SetActive(p.m_type == MessageBoxType.TwoOptionsWithCancel);
    }

    static void Show(ButtonPart button, bool shown, string text, ButtonKind kind)
    {
        button.SceneObject.SetActive(shown);
        button.Caption!.Value = text;
        button.Kind = kind;
    }

    void TellClosed()
    {
        var closed = m_closed;
        m_closed = null;
        closed?.Invoke();
    }
}
