namespace Tarvenor.Ui.Framework.Boxes;

/// Content and callbacks of a message box. All texts are localised already; a button whose text is null gets its default caption.
public record struct MessageBoxParameters
{
    public MessageBoxType m_type;
    /// True for news with several answers.
    public bool m_isNotice;
    public string m_headline, m_description;
    /// An icon's name, such as "symbol/warning"; empty for none.
    public string? m_picture;
    public string? m_optionAButtonText, m_optionBButtonText, m_optionCButtonText, m_okButtonText;
    /// If false, the button kinds below are ignored.
    public bool m_overrideButtonStyle;
    public ButtonKind m_optionAButton, m_optionBButton, m_optionCButton, m_okButton;
    /// The price of option A in ankhs, if its kind is `Instant`.
    public int m_cost;
    /// The name of what is bought for that price.
    public string? m_purchase;
    public UiMessageBox.Callback? m_optionACallback, m_optionBCallback, m_optionCCallback, m_closeCallback;
    /// The negative style, for warnings and for actions that cannot be undone.
    public bool m_disabledStyle;
    /// Copied below the text.
    public SceneObject? m_extraContent;

    public readonly bool HasOptions => m_type is MessageBoxType.YesNo or MessageBoxType.TwoOptionsWithCancel or MessageBoxType.ThreeOptions;
    public readonly bool IsQuestion => HasOptions && !m_isNotice;
}
