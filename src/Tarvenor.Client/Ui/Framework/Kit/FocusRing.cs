namespace Tarvenor.Ui.Framework.Kit;

/// <summary>Frames the control that has the keyboard focus if it has no look of its own, such as a picture that can be clicked.</summary>
public sealed class FocusRing : Component
{
    SceneObject? _focused, _ring;

    protected override void OnLateFrame()
    {
        var focused = EventSystem.Current?.Selected;
        if (focused == _focused) return;
        _focused = focused;
        Life.Destroy(_ring);
        _ring = null;
        if (focused?.Rect == null || focused.Get<IControlLook>() != null) return;
        _ring = focused.Box("Focus").Free();
        _ring.Plate(Looks.ChoiceFocused);
    }
}
