namespace Tarvenor.Engine;

enum WindowEventKind
{
    /// The mouse moved to `Position`.
    Moved,
    /// The mouse is outside the window now.
    Left,
    /// A mouse button (`Code`: 0 left, 1 right, 2 middle, then the rest) went down or up at `Position`. `Clicks` is 2 for the second press of a double click.
    ButtonDown,
    ButtonUp,
    /// `Delta` in notches: y away from the user, x to the right.
    Wheel,
    /// A finger (`Code`: its number, lowest free first) at `Position`. `Clicks` is 2 for the second touch of a double tap.
    TouchBegan,
    TouchMoved,
    TouchEnded,
    TouchCancelled,
    /// `Code` is the key's USB usage number (A = 4, Enter = 40, Escape = 41, F1 = 58 …). Letters go by what is printed on the user's
    /// keyboard, not by place. `Repeated` while it is held.
    KeyDown,
    KeyUp,
    /// `Text` was typed.
    Text,
    /// An input method shows `Text` that is not typed yet; empty when it is done.
    Composing,
    /// The window has another size or scale.
    Resized,
    FocusGained,
    FocusLost,
}

[Flags]
enum KeyModifiers : byte
{
    None = 0,
    Shift = 1,
    Control = 2,
    Alt = 4,
    /// The Windows or Command key.
    Super = 8,
}

/// One thing that the window reports. Each kind says which of the values it fills.
readonly record struct WindowEvent(WindowEventKind Kind, int Code = 0, Vector2 Position = default, Vector2 Delta = default,
    string Text = "", KeyModifiers Modifiers = default, bool Repeated = false, int Clicks = 1);
