/*
 * Paints the check box from the toggle on the same object, read again at each Show, and from the
 * control state passed in.
 */
namespace Tarvenor.Ui.Framework.Kit;

/// <summary>The look of a toggle as a check box.</summary>
public sealed class CheckPart : Component, IControlLook
{
    [field: Authored] public Plate Face { get; set; }
    [field: Authored] public Image Tick { get; set; }
    [field: Authored] public Text Caption { get; set; }

    public void Show(ControlState state, bool instant)
    {
        bool on = Get<Toggle>() is { IsOn: true };
        // On outranks hover, so a ticked box looks the same under the pointer.
        Face.Look = on ? Looks.CheckOn : state == ControlState.Highlighted ? Looks.CheckHover : Looks.CheckOff;
        Tick.SceneObject.SetActive(on);
        Caption.Color = state == ControlState.Disabled ? Theme.Mist400 : Theme.Sand100;
    }
}
