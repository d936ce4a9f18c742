/*
 * Puts click sounds on a button, taking a sound that this style leaves unset from its parent
 * style.
 */
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Framework.Styles;

/// <summary>How a button sounds when it is pressed.</summary>
public sealed class UiButtonStyle : UiSelectableStyle
{
    public GameSound? AudioClipPositive { get => field ?? Inherited?.AudioClipPositive; init; }
    public GameSound? AudioClipNegative { get => field ?? Inherited?.AudioClipNegative; init; }

    UiButtonStyle? Inherited => ParentStyle<UiButtonStyle>();

    public override void ApplyToGameObject(SceneObject target)
    {
        // `GetOrAdd` runs only when there is a sound to set, so a style without sounds neither
        // adds a button nor changes one.
        if (AudioClipPositive is { } positive) target.GetOrAdd<UiButton>().m_clickPositive = positive;
        if (AudioClipNegative is { } negative) target.GetOrAdd<UiButton>().m_clickNegative = negative;
        base.ApplyToGameObject(target);
    }
}
