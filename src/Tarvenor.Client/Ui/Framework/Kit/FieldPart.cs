namespace Tarvenor.Ui.Framework.Kit;

/// <summary>The look of an input field or a dropdown.</summary>
public sealed class FieldPart : Component, IControlLook
{
    [field: Authored] public Plate Face { get; set; }
    [field: Authored] public Look Normal { get; set; }
    [field: Authored] public Look Focused { get; set; }

    public void Show(ControlState state, bool instant) => Face.Look = state == ControlState.Pressed ? Focused : Normal;
}
