namespace Tarvenor.Ui.Framework.Kit;

/// <summary>The look of one toggle in a group of tabs or segments: the selected one is highlighted.</summary>
public sealed class ChoicePart : Component, IControlLook
{
    [field: Authored] public Plate Pick { get; set; }
    [field: Authored] public Text Caption { get; set; }
    /// <summary>The caption's colour while the toggle is off.</summary>
    [field: Authored] public Color Off { get; set; }

    public void Show(ControlState state, bool instant)
    {
        bool on = Get<Toggle>() is { IsOn: true };
        Pick.SceneObject.SetActive(on);
        Caption.Color = on ? Theme.Gold400 : state is ControlState.Highlighted ? Color.White : Off;
    }
}
