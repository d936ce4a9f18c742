using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Framework.Styles;

/// <summary>Changes the kind of the button on the same object. The kind determines face and caption;
/// the definitions here style the button's other parts.</summary>
public sealed class UiButtonTypeSelector : Component
{
    /// <summary>The style that the target skins get for one kind of button.</summary>
    public readonly record struct StyleDefinition(ButtonKind Key, UiStyle Style, params UiSkin[] TargetSkins);

    [Authored] public StyleDefinition[] m_additionalEnabledStyles = [], m_additionalGreyOutStyles = [];
    [Authored] public UiSkin[] m_imageSkins = [];
    [Authored] public UiImageStyle? m_defaultImageStyle, m_greyOutImageStyle;
    [Authored] public UiSkin? m_buttonSkin;
    /// <summary>The definitions for the greyed-out state apply only if both are set.</summary>
    [Authored] public UiButtonStyle? m_defaultButtonStyle, m_greyOutButtonStyle;
    [Authored] public UiStyleSwitcher? m_greyOutStyleSwitcher;

    /// <summary>Only changes the look: the button can still be pressed.</summary>
    public bool GreyedOut
    {
        get => Part.Closed;
        set
        {
            if (value != Part.Closed) Part.Closed = value;
            UpdateButtonType();
        }
    }

    ButtonPart Part => Get<ButtonPart>()!;

    public void SetType(ButtonKind type)
    {
        if (type != Part.Kind) Part.Kind = type;
        UpdateButtonType();
    }

    public void UpdateButtonType()
    {
        var (kind, isGrey) = (Part.Kind, GreyedOut);
        foreach (var definition in isGrey ? m_additionalGreyOutStyles : m_additionalEnabledStyles)
            if (definition.Key == kind) definition.TargetSkins.SetStyle(definition.Style);
        if ((isGrey ? m_greyOutImageStyle : m_defaultImageStyle) is { } imageStyle) m_imageSkins.SetStyle(imageStyle);
        m_greyOutStyleSwitcher?.Disabled = isGrey;
        if (m_defaultButtonStyle != null && m_greyOutButtonStyle != null) m_buttonSkin?.SetStyle(isGrey ? m_greyOutButtonStyle : m_defaultButtonStyle);
    }
}
