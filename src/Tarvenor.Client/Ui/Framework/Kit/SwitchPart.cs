namespace Tarvenor.Ui.Framework.Kit;

/// <summary>The look of a toggle as a switch: the knob is on the right while it is on.</summary>
public sealed class SwitchPart : Component, IControlLook
{
    [field: Authored] public Plate Track { get; set; }
    [field: Authored] public Plate Knob { get; set; }
    [field: Authored] public Text Caption { get; set; }

    public void Show(ControlState state, bool instant)
    {
        bool on = Get<Toggle>() is { IsOn: true }, off = state == ControlState.Disabled;
        Track.Look = off ? Looks.SwitchDisabled : on ? Looks.SwitchOn : Looks.SwitchOff;
        Knob.Color = Caption.Color = off ? Theme.Mist400 : Theme.Sand100;
        var side = new Vector2(on ? 1 : 0, 0.5f);
        const float edge = 5, size = 30;
        Knob.SceneObject.Rect!.Hang(side, side, side, new(on ? -edge : edge, 0), new(size));
    }
}
