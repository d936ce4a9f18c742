using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Framework.Boxes;

/// <summary>Asks why the player reports a message. The reason has a minimum length.</summary>
public sealed class UiReportChatMessageBox : UiSpecialMessageBox
{
    [Authored] public UiButton m_cancelButton, m_confirmButton;
    [Authored] public InputField m_reasonInputField;
    /// <summary>So few that any word suffices, because nothing on the screen tells the number.</summary>
    [Authored] public int m_reasonMinChars = 3;
    Action<string>? m_confirmAction;
    /// <summary>The player goes on writing there afterwards.</summary>
    InputField? m_fieldBehind;

    /// <param name="confirmAction">Gets the reason.</param>
    public void Open(Action<string>? confirmAction)
    {
        m_confirmAction = confirmAction;
        m_reasonInputField.Text = "";
        UpdateConfirmButton(m_reasonInputField.Text);
        Open();
        m_fieldBehind = EventSystem.Current?.Selected;
        m_reasonInputField.Offer();
    }

    /// <summary>Called when the server has the report.</summary>
    public static void Thank() => UiView.MessageBox?.ShowInfo("base.chat.message_reported_headline", "base.chat.message_reported_text");

    protected override void OnWake()
    {
        base.OnWake();
        m_reasonInputField.Changed += UpdateConfirmButton;
        m_reasonInputField.Submitted += _ => m_confirmButton.PerformClick();
        m_cancelButton.SetClickCallback(_ => Cancel());
        m_confirmButton.SetClickCallback(_ => OnConfirmClicked());
        m_openCloseAnimator.FadeOutStartedListeners += _ => m_fieldBehind.OrNone()?.Offer(replaces: false);
    }

    void UpdateConfirmButton(string reason) => m_confirmButton.SetEnabled(reason.Length >= m_reasonMinChars);

    bool Cancel()
    {
        Close();
        return true;
    }

    bool OnConfirmClicked()
    {
        Close();
        m_confirmAction?.Invoke(m_reasonInputField.Text);
        return true;
    }
}
