namespace Tarvenor.Engine;

enum WindowEventKind
{
    /// <summary>The mouse has moved to `Position`.</summary>
    Moved,
    /// <summary>The mouse has left the window.</summary>
    Left,
    /// <summary>A mouse button was pressed or released at `Position`. `Code` is 0 for left, 1 for right and 2 for middle. `Clicks` is 2 for the second press of
    /// a double click.</summary>
    ButtonDown,
    ButtonUp,
    /// <summary>The mouse wheel. `Delta` is in notches: y is positive away from the user, x to the right.</summary>
    Wheel,
    /// <summary>A touch at `Position`. `Code` is its number, the lowest free one. `Clicks` is 2 for the second touch of a double tap.</summary>
    TouchBegan,
    TouchMoved,
    TouchEnded,
    TouchCancelled,
    /// <summary>`Code` is the key's USB usage id (A = 4, Enter = 40, Escape = 41, F1 = 58 …).
    /// Letters are identified by the keyboard layout, not by their position.
    /// `Repeated` is set while the key is held.</summary>
    KeyDown,
    KeyUp,
    /// <summary>`Text` was entered.</summary>
    Text,
    /// <summary>The preedit `Text` of an input method, which has not been entered yet. Empty at its end.</summary>
    Composing,
    /// <summary>The size or scale of the window has changed.</summary>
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
    /// <summary>The Windows or Command key.</summary>
    Super = 8,
}

/// <summary>An event of the window. The kind determines which of the values are set.</summary>
readonly record struct WindowEvent(WindowEventKind Kind, int Code = 0, Vector2 Position = default, Vector2 Delta = default,
    string Text = "", KeyModifiers Modifiers = default, bool Repeated = false, int Clicks = 1);
