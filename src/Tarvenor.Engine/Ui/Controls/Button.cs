namespace Tarvenor.Engine;

/// <summary>A button that reacts to clicks.</summary>
public class Button : Selectable, IPointerClick
{
    public event Action? Clicked;

    /// <summary>Callbacks that a builder binds. In a clone, they call the cloned components.</summary>
    [field: Authored] public AuthoredEvent Calls { get; private set; } = new();

    /// <summary>The only answer of a window. Enter presses it once the player has had the time to see it, unless he is writing in the same window.</summary>
    [field: Authored] public bool IsDefault { get; set; }

    public void OnPointerClick(PointerEvent e) => Press();

    /// <summary>Does what a click does.</summary>
    public void Press()
    {
        if (!IsActiveAndEnabled || !IsInteractable) return;
        Calls.Invoke();
        Clicked.Raise(this);
    }
}
