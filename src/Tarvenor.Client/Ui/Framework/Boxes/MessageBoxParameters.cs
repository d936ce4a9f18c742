namespace Tarvenor.Ui.Framework.Boxes;

/// What a message box shows and whom it calls. All texts are finished; a button without one takes the usual.
public record struct MessageBoxParameters
{
    public MessageBoxType m_type;
    public string m_headline, m_description;
    /// "symbol/warning"; empty for none.
    public string? m_picture;
    public string? m_optionAButtonText, m_optionBButtonText, m_optionCButtonText, m_okButtonText;
    /// Else each button has its usual kind.
    public bool m_overrideButtonStyle;
    public ButtonKind m_optionAButton, m_optionBButton, m_optionCButton, m_okButton;
    /// What option A takes in ankhs, if its kind is `Instant`.
    public int m_cost;
    /// What these ankhs buy.
    public string? m_purchase;
    public UiMessageBox.Callback? m_optionACallback, m_optionBCallback, m_optionCCallback, m_closeCallback;
    /// The other look: for warnings and for what cannot be undone.
    public bool m_disabledStyle;
    /// A copy of it stands below the text.
    public SceneObject? m_extraContent;
}
