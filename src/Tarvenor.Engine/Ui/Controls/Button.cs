namespace Tarvenor.Engine;

/// <summary>A button that reacts to clicks and the Enter key.</summary>
public class Button : Selectable, IPointerClick, ISubmit
{
    public event Action? Clicked;

    /// <summary>Callbacks that a builder binds. In a clone, they call the cloned components.</summary>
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
