namespace Tarvenor.Ui.Framework.Kit;

/// <summary>The look of an entry in a menu or an open dropdown.</summary>
public sealed class MenuLinePart : Component, IControlLook
{
    [field: Authored] public SceneObject Pick { get; set; }
    [field: Authored] public Image? Sign { get; set; }

    public void Show(ControlState state, bool instant)
    {
        bool picked = state is ControlState.Highlighted or ControlState.Pressed || Get<Toggle>() is { IsOn: true };
        Pick.SetActive(picked);
        if (Sign != null) Sign.Color = picked ? Theme.Gold400 : Theme.Sand300;
    }
}
