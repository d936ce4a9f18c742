namespace Tarvenor.Ui.Framework.Kit;

/// <summary>The look of one toggle in a group of tabs or segments: the selected one is highlighted.</summary>
public sealed class ChoicePart : Component, IControlLook
{
    [field: Authored] public Plate Pick { get; set; }
    /// <summary>The look of `Pick` while the toggle is on.</summary>
    [field: Authored] public Look Chosen { get; set; }
    [field: Authored] public Text Caption { get; set; }
    /// <summary>The caption's colour while the toggle is off.</summary>
    [field: Authored] public Color Off { get; set; }

    public void Show(ControlState state, bool focused, bool instant)
    {
        bool on = Get<Toggle>() is { IsOn: true };
        Pick.SceneObject.SetActive(on || focused);
        Pick.Look = !on ? Looks.ChoiceFocused : focused ? Looks.Focused(Chosen) : Chosen;
        Caption.Color = on ? Theme.Gold400 : state is ControlState.Highlighted || focused ? Color.White : Off;
    }
}
