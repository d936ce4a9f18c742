namespace Tarvenor.Ui.Framework.Kit;

/// Dresses one of several toggles that stand side by side: the one that is on lies on a lit plate.
public sealed class ChoicePart : Component, IControlLook
{
    [field: Authored] public Plate Pick { get; set; }
    [field: Authored] public Text Caption { get; set; }
    /// Of the caption while it is off.
    [field: Authored] public Color Off { get; set; }

    public void Show(ControlState state, bool focused, bool instant)
    {
        bool on = Get<Toggle>() is { IsOn: true };
        Pick.SceneObject.SetActive(on);
        Caption.Color = on ? Theme.Gold400 : state is ControlState.Highlighted || focused ? Color.White : Off;
    }
}
