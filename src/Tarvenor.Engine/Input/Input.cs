namespace Tarvenor.Engine;

/// <summary>Touch and keyboard input, sampled once per frame. Input that a control of the user interface has consumed is not included.</summary>
public static class Input
{
    static readonly List<WindowEvent> s_waiting = [], s_events = [];
    static readonly Touches s_touches = new();
    static readonly WheelPinch s_pinch = new(s_touches);
    static readonly HashSet<Key> s_held = [], s_down = [], s_up = [];

    static Input() => Statics.OnReset(Reset);

    public static int TouchCount => s_touches.Count;
    public static Touch GetTouch(int i) => s_touches[i];

    /// <summary>True in the frame in which the key was pressed.</summary>
    public static bool KeyDown(Key key) => s_down.Contains(key);
    public static bool KeyUp(Key key) => s_up.Contains(key);
    public static bool KeyHeld(Key key) => s_held.Contains(key);
    /// <summary>The text that was entered in this frame.</summary>
    public static string Typed { get; private set; } = "";

    /// <summary>The time of the last input, in unscaled time.</summary>
    public static double LastAt { get; private set; }

    /// <summary>The position of the mouse; null outside the window.</summary>
    public static Vector2? Mouse { get; private set; }

    /// <summary>The events of this frame in chronological order.</summary>
    internal static IReadOnlyList<WindowEvent> Events => s_events;

    /// <summary>Adds an event as if it came from the window, for simulated players.</summary>
    internal static void Feed(in WindowEvent e) => s_waiting.Add(e);

    /// <summary>Processes the window's events up to the first one that has to wait for the next frame.</summary>
    internal static void Sample()
    {
        s_events.Clear();
        s_down.Clear();
        s_up.Clear();
        Typed = "";
        s_touches.BeginFrame();
        Host.Window.Read(s_waiting);
        if (s_waiting.Count > 0) LastAt = Time.UnscaledNow;
        int taken = 0;
        while (taken < s_waiting.Count && Take(s_waiting[taken])) taken++;
        for (int i = 0; i < taken; i++)
            if (!IsPassed(i)) s_events.Add(s_waiting[i]);
        s_waiting.RemoveRange(0, taken);
        s_pinch.Step();
    }

    internal static Key KeyOf(in WindowEvent e) => e.Code switch
    {
        88 => Key.Enter,                                            // numeric keypad
        >= 228 and <= 231 => (Key)(e.Code - 4),                     // the right Control, Shift, Alt and Super keys
        _ => (Key)e.Code,
    };

    /// <summary>Converts the mouse wheel to a pinch gesture where no control scrolls.</summary>
    internal static void Pinch(float notches, Vector2 at) => s_pinch.Add(notches, at);

    /// <summary>Marks a key as consumed by a control, so that no other code sees it.</summary>
    internal static void Swallow(Key key)
    {
        s_down.Remove(key);
        s_held.Remove(key);
    }
    internal static void SwallowText() => Typed = "";

    /// <summary>Skips all but the last of several mouse movements in a frame.</summary>
    static bool IsPassed(int i) =>
        s_waiting[i].Kind == WindowEventKind.Moved && i + 1 < s_waiting.Count && s_waiting[i + 1].Kind == WindowEventKind.Moved;

    static bool Take(in WindowEvent e)
    {
        switch (e.Kind)
        {
            case WindowEventKind.ButtonDown:
                return e.Code != 0 || (!s_pinch.StopsNow() && s_touches.Mouse(TouchPhase.Began, e.Position));
            case WindowEventKind.Moved:
                Mouse = e.Position;
                return s_touches.Mouse(TouchPhase.Moved, e.Position);
            case WindowEventKind.Left:
                Mouse = null;
                return true;
            case WindowEventKind.FocusLost when Mouse is { } at:        // another window may get the release
                return s_touches.Mouse(TouchPhase.Cancelled, at);
            case WindowEventKind.ButtonUp:
                return e.Code != 0 || s_touches.Mouse(TouchPhase.Ended, e.Position);
            case WindowEventKind.TouchBegan:
                return !s_pinch.StopsNow() && s_touches.Finger(e.Code, TouchPhase.Began, e.Position);
            case WindowEventKind.TouchMoved:
                return s_touches.Finger(e.Code, TouchPhase.Moved, e.Position);
            case WindowEventKind.TouchEnded:
                return s_touches.Finger(e.Code, TouchPhase.Ended, e.Position);
            case WindowEventKind.TouchCancelled:
                return s_touches.Finger(e.Code, TouchPhase.Cancelled, e.Position);
            case WindowEventKind.KeyDown:
                if (!e.Repeated && s_held.Add(KeyOf(e))) s_down.Add(KeyOf(e));
                return true;
            case WindowEventKind.KeyUp:
                if (s_held.Remove(KeyOf(e))) s_up.Add(KeyOf(e));
                return true;
            case WindowEventKind.Text:
                Typed += e.Text;
                return true;
            case WindowEventKind.Resized:
                Screen.TellResized();
                return true;
            default:
                return true;
        }
    }

    static void Reset()
    {
        s_waiting.Clear();
        s_events.Clear();
        s_touches.Clear();
        s_pinch.Clear();
        s_held.Clear();
        s_down.Clear();
        s_up.Clear();
        Typed = "";
        Mouse = null;
        LastAt = 0;
    }
}
