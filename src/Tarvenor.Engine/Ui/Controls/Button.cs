namespace Tarvenor.Engine;

/// Can be clicked, or pressed with Enter.
public class Button : Selectable, IPointerClick, ISubmit, IClickMeaning
{
    public event Action? Clicked;

    /// What a builder binds; a copy calls its own components.
    [field: Authored] public AuthoredEvent Calls { get; private set; } = new();

    /// A button with another caption or price is another button to the player.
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
