namespace Tarvenor.Engine;

/// Can be clicked, or pressed with Enter.
public class Button : Selectable, IPointerClick, ISubmit
{
    public event Action? Clicked;

    /// What a builder binds; a copy calls its own components.
    [field: Authored] public AuthoredEvent Calls { get; private set; } = new();

    public void OnPointerClick(PointerEvent e) => Press();
    public void OnSubmit() => Press();

    void Press()
    {
        if (!IsActiveAndEnabled || !IsInteractable) return;
        Calls.Invoke();
        Clicked.Raise(this);
    }
}
