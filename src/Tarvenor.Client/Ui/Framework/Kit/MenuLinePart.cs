namespace Tarvenor.Ui.Framework.Kit;

/// <summary>The look of an entry in a menu or an open dropdown.</summary>
public sealed class MenuLinePart : Component, IControlLook
{
    [field: Authored] public Plate Pick { get; set; }
    [field: Authored] public Image? Sign { get; set; }

    public void Show(ControlState state, bool focused, bool instant)
    {
        bool picked = focused || state is ControlState.Highlighted or ControlState.Pressed || Get<Toggle>() is { IsOn: true };
        Pick.SceneObject.SetActive(picked);
        Pick.Look = focused ? Looks.Focused(Looks.MenuPick) : Looks.MenuPick;
        if (Sign != null) Sign.Color = picked ? Theme.Gold400 : Theme.Sand300;
    }
}
