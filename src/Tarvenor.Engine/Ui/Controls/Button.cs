namespace Tarvenor.Engine;

/// A button that reacts to clicks and the Enter key.
public class Button : Selectable, IPointerClick, ISubmit, IClickMeaning
{
    public event Action? Clicked;

    /// Callbacks that a builder binds. In a clone, they call the cloned components.
    [field: Authored] public AuthoredEvent Calls { get; private set; } = new();

    /// Depends on captions, so that the second click of a double click is ignored if the button has changed in between.
    int IClickMeaning.ClickMeaning
    {
        get
        {
            List<Text> texts = [];
            GetAllInChildren(texts);
            return texts.Aggregate(0, static (hash, text) => HashCode.Combine(hash, text.Value));
        }
    }

    public void OnPointerClick(PointerEvent e) => Press();
    public void OnSubmit() => Press();

    void Press()
    {
        if (!IsActiveAndEnabled || !IsInteractable) return;
        Calls.Invoke();
        Clicked.Raise(this);
    }
}
