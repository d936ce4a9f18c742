namespace Tarvenor.Ui.Framework.Kit;

/// Dresses a line of a menu or of an open list.
public sealed class MenuLinePart : Component, IControlLook
{
    [field: Authored] public SceneObject Pick { get; set; }
    [field: Authored] public Image? Sign { get; set; }

    public void Show(ControlState state, bool focused, bool instant)
    {
        bool picked = focused || state is ControlState.Highlighted or ControlState.Pressed;
        Pick.SetActive(picked);
        if (Sign != null) Sign.Color = picked ? Theme.Gold400 : Theme.Sand300;
    }
}
