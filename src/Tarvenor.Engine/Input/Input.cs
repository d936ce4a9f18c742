namespace Tarvenor.Engine;

/// Touches and keys, read once a frame. What a text field or another control takes is not seen here.
public static class Input
{
    static readonly List<WindowEvent> s_waiting = [], s_events = [];
    static readonly Touches s_touches = new();
    static readonly WheelPinch s_pinch = new(s_touches);
    static readonly HashSet<Key> s_held = [], s_down = [], s_up = [];

    static Input() => Statics.OnReset(Reset);

    public static int TouchCount => s_touches.Count;
    public static Touch GetTouch(int i) => s_touches[i];

    /// True in the frame in which the key went down.
    public static bool KeyDown(Key key) => s_down.Contains(key);
    public static bool KeyUp(Key key) => s_up.Contains(key);
    public static bool KeyHeld(Key key) => s_held.Contains(key);
    /// Text typed in this frame.
    public static string Typed { get; private set; } = "";

    /// When the player last did anything, in unscaled time.
    public static double LastAt { get; private set; }

    /// Where the mouse is; none outside the window.
    public static Vector2? Mouse { get; private set; }

    /// What happened in this frame, in order.
    internal static IReadOnlyList<WindowEvent> Events => s_events;

    /// As if the window had told it; for simulated players.
    internal static void Feed(in WindowEvent e) => s_waiting.Add(e);

    /// Takes what the window told, up to the first thing that needs a frame of its own.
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
        88 => Key.Enter,                                            // number pad
        >= 228 and <= 231 => (Key)(e.Code - 4),                     // right-hand Control, Shift, Alt, Super
        _ => (Key)e.Code,
    };

    /// No control scrolls there, so the wheel zooms.
    internal static void Pinch(float notches, Vector2 at) => s_pinch.Add(notches, at);

    /// A control used the key: for everybody else it was never pressed.
    internal static void Swallow(Key key)
    {
        s_down.Remove(key);
        s_held.Remove(key);
    }
    internal static void SwallowText() => Typed = "";

    /// A fast mouse moves many times a frame; only where it ends matters.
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
