/*
 * Sets the transition of an object's `Selectable`; a value left unset here and in the parent
 * styles leaves the control as it is.
 */
namespace Tarvenor.Ui.Framework.Styles;

/// <summary>Whether a control's look follows the pointer.</summary>
public class UiSelectableStyle : UiComponentStyle
{
    public ControlTransition? Transition { get => field ?? Inherited?.Transition; init; }

    UiSelectableStyle? Inherited => ParentStyle<UiSelectableStyle>();

    public override void ApplyToGameObject(SceneObject target)
    {
        base.ApplyToGameObject(target);
        if (Transition is { } transition) target.Get<Selectable>()?.Transition = transition;
    }
}
