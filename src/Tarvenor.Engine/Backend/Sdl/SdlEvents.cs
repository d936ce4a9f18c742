/*
 * Drains SDL's queue and appends matching window events, in order, to the caller's list. Size,
 * quit and full-screen events also act directly on the window or the app. Positions become pixels
 * with y pointing up, using the window's current size and density. Three things outlive a call:
 * the numbers of the touching fingers, the click counter, and whether SDL has missed a button
 * release.
 */
using SDL;
using static SDL.SDL3;

namespace Tarvenor.Engine;

/// <summary>Converts SDL events to window events.</summary>
sealed unsafe class SdlEvents(SdlWindow window)
{
    /// <summary>
    /// The index is the finger's number, and a default id marks a free slot. Slots are never
    /// removed, because that would renumber the fingers still down.
    /// </summary>
    readonly List<SDL_FingerID> _fingers = [];
    readonly ClickCounter _clicks = new();
    /// <summary>True if another window got the release of a button. SDL then ignores the next press, but not its release.</summary>
    bool _missesPress;

    /// <summary>
    /// Adds to the list without clearing it. Event types without a case are dropped.
    /// </summary>
    public void Read(List<WindowEvent> into)
    {
        // Advances once per call, before the events, so presses read in the same call have no time
        // between them.
        _clicks.Advance(Time.UnscaledDelta);
        SDL_Event e;
        while (SDL_PollEvent(&e))
        {
            switch (e.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT:
                case SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                    App.Quit();
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                case SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_SCALE_CHANGED:
                    // Measured before the event is added, since positions later in this loop
                    // already need the new height and density.
                    window.Measure();
                    into.Add(new(WindowEventKind.Resized));
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_RESIZED: window.RememberSize(); break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                    // Finds buttons that SDL still believes held although the system reports them
                    // as up.
                    _missesPress = (SDL_GetMouseState(null, null) & ~SDL_GetGlobalMouseState(null, null)) != 0;
                    into.Add(new(WindowEventKind.FocusGained));
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST: into.Add(new(WindowEventKind.FocusLost)); break;

                case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                    into.Add(new(WindowEventKind.Moved, Position: Place(e.motion.x, e.motion.y)));
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE: into.Add(new(WindowEventKind.Left)); break;
                case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN:
                case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP:
                    var (button, place) = (Button(e.button.button), Place(e.button.x, e.button.y));
                    // After a missed release, the next button event may be a lone release. The
                    // press is then added here first, so that the release below has its partner.
                    // Either kind of button event clears the flag.
                    if (e.button.down || _missesPress) into.Add(Counted(new(WindowEventKind.ButtonDown, button, place)));
                    if (!e.button.down) into.Add(new(WindowEventKind.ButtonUp, button, place));
                    _missesPress = false;
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                    var delta = new Vector2(e.wheel.x, e.wheel.y);
                    // A flipped wheel reports opposite signs, so negating restores the usual
                    // direction.
                    if (e.wheel.direction == SDL_MouseWheelDirection.SDL_MOUSEWHEEL_FLIPPED) delta = -delta;
                    into.Add(new(WindowEventKind.Wheel, Position: Place(e.wheel.mouse_x, e.wheel.mouse_y), Delta: delta));
                    break;

                case SDL_EventType.SDL_EVENT_FINGER_DOWN: Touch(WindowEventKind.TouchBegan, e.tfinger, into); break;
                case SDL_EventType.SDL_EVENT_FINGER_MOTION: Touch(WindowEventKind.TouchMoved, e.tfinger, into); break;
                case SDL_EventType.SDL_EVENT_FINGER_UP: Touch(WindowEventKind.TouchEnded, e.tfinger, into); break;
                case SDL_EventType.SDL_EVENT_FINGER_CANCELED: Touch(WindowEventKind.TouchCancelled, e.tfinger, into); break;

                // Must precede the general key case, or F11 would be passed on as a press. Repeats
                // are swallowed, so holding the key toggles only once.
                case SDL_EventType.SDL_EVENT_KEY_DOWN when e.key.scancode == SDL_Scancode.SDL_SCANCODE_F11:
                    if (!e.key.repeat) window.ToggleFullScreen();
                    break;
                case SDL_EventType.SDL_EVENT_KEY_DOWN:
                case SDL_EventType.SDL_EVENT_KEY_UP:
                    into.Add(new(e.key.down ? WindowEventKind.KeyDown : WindowEventKind.KeyUp, Code(e.key.scancode, e.key.key),
                        Modifiers: Modifiers(e.key.mod), Repeated: e.key.repeat));
                    break;
                case SDL_EventType.SDL_EVENT_TEXT_INPUT: into.Add(new(WindowEventKind.Text, Text: e.text.GetText() ?? "")); break;
                case SDL_EventType.SDL_EVENT_TEXT_EDITING: into.Add(new(WindowEventKind.Composing, Text: e.edit.GetText() ?? "")); break;
            }
        }
    }

    /// <summary>SDL's coordinates start at the top left, and are not in pixels on high-density displays.</summary>
    Vector2 Place(float x, float y) => new(x * window.Density, window.Height - y * window.Density);

    /// <summary>Sets the click count for presses of the left button and the first touch.</summary>
    WindowEvent Counted(WindowEvent e) =>
        e is { Kind: WindowEventKind.ButtonDown or WindowEventKind.TouchBegan, Code: 0 } ? e with { Clicks = _clicks.Press(e.Position, window.Density) } : e;

    /// <summary>
    /// Fingers 7 and 8 get the numbers 0 and 1. If 7 lifts, the next finger becomes 0 while 8 stays
    /// 1.
    /// </summary>
    void Touch(WindowEventKind kind, SDL_TouchFingerEvent e, List<WindowEvent> into)
    {
        int number = _fingers.IndexOf(e.fingerID);
        if (number < 0)
        {
            // A finger whose start was not seen has no number, so its other events are ignored.
            if (kind != WindowEventKind.TouchBegan) return;
            number = _fingers.IndexOf(default);                     // the lowest free number
            if (number < 0)
            {
                number = _fingers.Count;
                _fingers.Add(default);
            }
            _fingers[number] = e.fingerID;
        }
        // Finger coordinates run from 0 to 1 from the top left: y = 0.25 in a height of 800 gives
        // 600.
        into.Add(Counted(new(kind, number, new(e.x * window.Width, (1 - e.y) * window.Height))));
        // Freed only after the event has been added with its number.
        if (kind is WindowEventKind.TouchEnded or WindowEventKind.TouchCancelled) _fingers[number] = default;
    }

    /// <summary>SDL's numbers are 1 for left, 2 for middle and 3 for right.</summary>
    static int Button(byte button) => button switch { 2 => 2, 3 => 1, _ => button - 1 };

    /// <summary>Scancodes are USB usage ids already. Letters are mapped by the keyboard layout. If a layout has no Latin letters, SDL returns the one at the
    /// same position of another layout.</summary>
    static int Code(SDL_Scancode place, SDL_Keycode sign)
    {
        const int A = (int)SDL_Scancode.SDL_SCANCODE_A, Z = (int)SDL_Scancode.SDL_SCANCODE_Z;
        // 'a' becomes 4 and 'q' 20, wherever the layout puts them.
        int letter = (int)sign - 'a' + A;
        if (letter is >= A and <= Z) return letter;
        // On a French layout, the key at the place of M types a comma. It gives 0, because the key
        // that types M already reports that code.
        return (int)place is >= A and <= Z ? 0 : (int)place;
    }

    /// <summary>
    /// Each mask covers the left and right key, so either one suffices. Locks such as Caps Lock are
    /// left out.
    /// </summary>
    static KeyModifiers Modifiers(SDL_Keymod held) =>
        ((held & SDL_Keymod.SDL_KMOD_SHIFT) != 0 ? KeyModifiers.Shift : 0)
        | ((held & SDL_Keymod.SDL_KMOD_CTRL) != 0 ? KeyModifiers.Control : 0)
        | ((held & SDL_Keymod.SDL_KMOD_ALT) != 0 ? KeyModifiers.Alt : 0)
        | ((held & SDL_Keymod.SDL_KMOD_GUI) != 0 ? KeyModifiers.Super : 0);
}
