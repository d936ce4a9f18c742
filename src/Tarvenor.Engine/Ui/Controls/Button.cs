namespace Tarvenor.Engine;

/// A button that reacts to clicks and the Enter key.
public class Button : Selectable, IPointerClick, ISubmit
{
    public event Action? Clicked;

    /// Callbacks that a builder binds. In a clone, they call the cloned components.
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
