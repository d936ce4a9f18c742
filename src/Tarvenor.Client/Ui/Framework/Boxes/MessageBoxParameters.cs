namespace Tarvenor.Ui.Framework.Boxes;

/// <summary>Content and callbacks of a message box. All texts are localised already; a button whose text is null gets its default caption.</summary>
public record struct MessageBoxParameters
{
    public MessageBoxType m_type;
    /// <summary>True for news with several answers.</summary>
    public bool m_isNotice;
    public string m_headline, m_description;
    /// <summary>An icon's name, such as "symbol/warning"; empty for none.</summary>
    public string? m_picture;
    public string? m_optionAButtonText, m_optionBButtonText, m_optionCButtonText, m_okButtonText;
    /// <summary>If false, the button kinds below are ignored.</summary>
    public bool m_overrideButtonStyle;
    public ButtonKind m_optionAButton, m_optionBButton, m_optionCButton, m_okButton;
    /// <summary>The price of option A in ankhs, if its kind is `Instant`.</summary>
    public int m_cost;
    /// <summary>The name of what is bought for that price.</summary>
    public string? m_purchase;
    public UiMessageBox.Callback? m_optionACallback, m_optionBCallback, m_optionCCallback, m_closeCallback;
    /// <summary>The negative style, for warnings and for actions that cannot be undone.</summary>
    public bool m_disabledStyle;
    /// <summary>Copied below the text.</summary>
    public SceneObject? m_extraContent;

    public readonly bool HasOptions => m_type is MessageBoxType.YesNo or MessageBoxType.TwoOptionsWithCancel or MessageBoxType.ThreeOptions;
    public readonly bool IsQuestion => HasOptions && !m_isNotice;
}
