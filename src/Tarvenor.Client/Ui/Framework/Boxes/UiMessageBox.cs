using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Framework.Boxes;

/// <summary>The general message box. Opening it while it is open replaces its content.</summary>
public sealed class UiMessageBox : UiBehaviour
{
    public const string LOCA_BT_YES = "base.ui.YES", LOCA_BT_NO = "base.ui.NO", LOCA_BT_OK = "base.ui.OK";

    /// <summary>The result is passed on to the button's own click callback.</summary>
    public delegate bool Callback(UiMessageBox box);

    [Authored] public UiOpenCloseAnimator m_animator;
    [Authored] public ClickCatcher m_clickCatcher;
    [Authored] public Text m_headline, m_description;
    [Authored] public Image m_picture;
    [Authored] public ButtonPart m_btOptionA, m_btOptionB, m_btOptionC, m_btOk, m_btClose;
    /// <summary>Replaces option A if that costs ankhs.</summary>
    [Authored] public UiInstantButton m_btInstant;
    [Authored] public SceneObject m_foot;
    [Authored] public List<Animator> m_flashAnimatorsWhenTabbed = [];
    /// <summary>Extra content is inserted after this object.</summary>
    [Authored] public SceneObject m_extraContentHeader;

    MessageBoxType m_type;
    string m_purchase = "";
    SceneObject? m_extraContent;
    Action<bool>? m_closed;
    IUiSceneLoader? m_dialog;
    /// <summary>The player goes on writing there after a question.</summary>
    InputField? m_fieldBehind;

    public bool IsOpen => m_animator.IsOpen;
    public Callback? CallbackButtonOptionA { get; set; }
    public Callback? CallbackButtonOptionB { get; set; }
    public Callback? CallbackButtonOptionC { get; set; }
    public Callback? CallbackButtonClose { get; set; }
    /// <summary>Kept longer than the others, because the question about a high price is shown in the same box before this is called.</summary>
    public Callback? CallbackButtonInstant { get; set; }

    /// <summary>Raised once when the current message ends: with true after a button's callback has run,
    /// with false if the box was closed without an answer or has been opened again.</summary>
    public event Action<bool> Closed { add => m_closed += value; remove => m_closed -= value; }

    public void Open(in MessageBoxParameters parameters)
    {
        if (IsOpen) Close();            // so that no click or key that was meant for the last message answers this one
        m_type = parameters.m_type;
        m_dialog = parameters.IsQuestion ? Ingame?.DialogManager?.GetCurrentDialog() : null;
        MessageBoxButtons.Show(this, parameters);
        CallbackButtonOptionA = parameters.m_optionACallback;
        CallbackButtonOptionB = parameters.m_optionBCallback;
        CallbackButtonOptionC = parameters.m_optionCCallback;
        CallbackButtonClose = parameters.m_closeCallback;
        if (m_btInstant.SceneObject.ActiveSelf) CallbackButtonInstant = parameters.m_optionACallback;
        m_purchase = parameters.m_purchase ?? m_purchase;
        m_headline.Value = parameters.m_headline;
        m_description.Value = parameters.m_description;
        ShowPicture(parameters.m_picture ?? "");
        if (parameters.m_extraContent != null) AddExtraContent(parameters.m_extraContent);
        m_animator.Open();
        // A "y" for "Yes" is not meant for the name that the question is about.
        if (parameters.IsQuestion && EventSystem.Current is { } events) (m_fieldBehind, events.Selected) = (events.Selected, null);
        GameSounds.Play(parameters.m_disabledStyle ? GameSound.Fault : GameSound.Open);
    }

    /// <summary>Calls none of the button callbacks. Returns true if the box was open.</summary>
    public bool Close()
    {
        bool wasOpen = IsOpen;
        m_animator.Close();
        m_fieldBehind.OrNone()?.Offer(replaces: false);
        m_fieldBehind = null;
        CallbackButtonOptionA = CallbackButtonOptionB = CallbackButtonOptionC = CallbackButtonClose = null;
        Life.Destroy(m_extraContent);
        m_extraContent = null;
        var closed = m_closed;
        m_closed = null;
        closed?.Invoke(false);
        return wasOpen;
    }

    /// <summary>Closes a question that was asked above the dialog. Notices stay.</summary>
    public void CloseAbove(IUiSceneLoader dialog)
    {
        if (IsOpen && m_dialog == dialog) Close();
    }

    protected override void OnFirstFrame()
    {
        Wire(m_btOptionA, () => CallbackButtonOptionA);
        Wire(m_btOptionB, () => CallbackButtonOptionB);
        Wire(m_btOptionC, () => CallbackButtonOptionC);
        Wire(m_btOk, () => CallbackButtonOptionA);
        Wire(m_btClose, () => CallbackButtonClose);
        m_btInstant.SetSuccessClickCallback(_ => CallCallback(CallbackButtonInstant), () => m_purchase);
        m_btInstant.SetFailureClickCallback(_ => Close());
        m_clickCatcher.OnClick += _ => OnTapBeside();
    }

    void Wire(ButtonPart button, Func<Callback?> callback) => button.Get<UiButton>()!.SetClickCallback(_ => CallCallback(callback()));

    /// <summary>Closes the box first, so that the callback can open it again.</summary>
    bool CallCallback(Callback? callback)
    {
        var closed = m_closed;
        m_closed = null;
        Close();
        bool result = callback?.Invoke(this) ?? true;
        if (!IsOpen) CallbackButtonInstant = null;
        closed?.Invoke(true);
        return result;
    }

    void OnTapBeside()
    {
        switch (m_type)
        {
            case MessageBoxType.OkOnly: CallCallback(CallbackButtonOptionA); break;
            case MessageBoxType.YesNo or MessageBoxType.TwoOptionsWithCancel:
                foreach (var animator in m_flashAnimatorsWhenTabbed) animator.Flash();
                break;
            default: CallCallback(CallbackButtonOptionB); break;
        }
    }

    void ShowPicture(string picture)
    {
        m_picture.Transform.Parent!.SceneObject.SetActive(picture.Length > 0);
        if (picture.Length > 0) m_picture.Show(picture);
    }

    void AddExtraContent(SceneObject content)
    {
        m_extraContent = Life.Clone(content, m_extraContentHeader.Transform.Parent);
        m_extraContent.Transform.SiblingIndex = m_extraContentHeader.Transform.SiblingIndex + 1;
        m_extraContent.SetActive(true);
    }
}
