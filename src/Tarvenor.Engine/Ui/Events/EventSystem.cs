namespace Tarvenor.Engine;

/// <summary>Dispatches pointer and keyboard events to the user interface. Without an enabled event system, there are none.</summary>
public sealed class EventSystem : Component
{
    /// <summary>The interval of hit tests for a resting pointer. They are expensive compared to an idle frame, and the delay is not noticeable.</summary>
    const int FRAMES_BETWEEN_LOOKS = 4;

    static readonly List<EventSystem> s_on = [];
    static int s_living;
    static EventSystem? s_standIn;

    readonly List<Pointer> _pointers = [new()];
    readonly KeyboardFocus _focus = new();

    static EventSystem() => Statics.OnReset(static () =>
    {
        s_on.Clear();
        s_living = 0;
        s_standIn = null;
    });
    public EventSystem() => s_living++;

    /// <summary>Raised before each press and each turn of the wheel, with the front-most object below the pointer.</summary>
    public static event Action<SceneObject?, PointerEvent>? Touched;

    /// <summary>The event system that was enabled last.</summary>
    public static EventSystem? Current => s_on.Count > 0 ? s_on[^1] : null;

    /// <summary>The distance in pixels after which a press becomes a drag.</summary>
    public int DragPixels { get; set; } = 10;

    /// <summary>The text field that gets the keys. Changing it ends the input in the old one.</summary>
    public InputField? Selected { get => _focus.Selected; set => _focus.Selected = value; }

    /// <summary>Calls the handlers on exactly this object with the given event, even if other objects cover it.</summary>
    public void Send<THandler>(SceneObject target, PointerEvent e) where THandler : class => Messages.Send<THandler>(target, e);

    /// <summary>Returns the front-most object at this point of the screen that accepts the pointer.</summary>
    public static SceneObject? FrontMost(Vector2 point) => HitTest.FrontMost(point, out _);

    /// <summary>As `FrontMost`, without what the canvas itself draws.</summary>
    public static SceneObject? FrontMostBehind(Canvas canvas, Vector2 point) => HitTest.FrontMost(point, behind: canvas);

    internal static void Deliver()
    {
        // Creates a default event system for scenes without one, such as previews of single scenes. A disabled one is respected.
        if (s_living == 0) s_standIn = new SceneObject("EventSystem", null, false, Scenes.Survivors).Add<EventSystem>();
        var system = Current;
        foreach (var e in Input.Events)
        {
            if (system != Current) system = Current;            // a handler may have disabled or replaced it
            try
            {
                system?.Tell(e);
            }
            catch (Exception x)
            {
                EngineLog.Report(x, system);
            }
        }
        Current?.LookAgain();
    }

    internal override void Attach()
    {
        s_on.Add(this);
        if (s_standIn != null && s_standIn != this) Life.Destroy(s_standIn.SceneObject);
        if (Input.Mouse is { } at) _pointers[0].Event.Position = at;
        _pointers[0].IsPresent = Input.Mouse != null;
    }
    internal override void Detach()
    {
        s_on.Remove(this);
        foreach (var pointer in _pointers) pointer.Cancel();
        Host.Window.Pointer = PointerShape.Arrow;
    }

    internal override void Freed()
    {
        s_living--;
        if (this == s_standIn) s_standIn = null;
    }

    void Tell(in WindowEvent e)
    {
        switch (e.Kind)
        {
            case WindowEventKind.Moved: _pointers[0].MoveTo(e.Position, DragPixels); break;
            case WindowEventKind.Left when !_pointers[0].IsDown: _pointers[0].Leave(); break;
            case WindowEventKind.FocusLost when _pointers[0].IsDown: _pointers[0].Cancel(); break;
            case WindowEventKind.ButtonDown when e.Code == 0: Press(_pointers[0], e); break;
            case WindowEventKind.ButtonUp when e.Code == 0: _pointers[0].Release(e.Position); break;
            case WindowEventKind.Wheel: Scroll(e.Delta); break;
            case WindowEventKind.TouchBegan: Press(Finger(e.Code), e); break;
            case WindowEventKind.TouchMoved: Finger(e.Code).MoveTo(e.Position, DragPixels); break;
            case WindowEventKind.TouchEnded:
                Finger(e.Code).Release(e.Position);
                Finger(e.Code).Leave();
                break;
            case WindowEventKind.TouchCancelled: Finger(e.Code).Cancel(); break;
            case WindowEventKind.KeyDown: _focus.OnKey(Input.KeyOf(e), e.Modifiers, e.Repeated); break;
            case WindowEventKind.Text: _focus.OnText(e.Text); break;
            case WindowEventKind.Composing: _focus.OnComposing(e.Text); break;
        }
    }

    void Press(Pointer pointer, in WindowEvent e)
    {
        pointer.MoveTo(e.Position, DragPixels);
        if (!pointer.Accepts(e.Clicks)) return;
        Touched?.Invoke(pointer.Over, pointer.Event);
        _focus.OnPress(pointer.Over);                           // a text field has to finish its input before the next control handles the press
        pointer.Press(e.Clicks);
    }

    /// <summary>Sends the wheel movement to the scroll handler below the mouse. If that is not a list, the wheel also zooms.</summary>
    void Scroll(Vector2 notches)
    {
        var pointer = _pointers[0];
        pointer.ExpectChange();
        Touched?.Invoke(pointer.Over, pointer.Event);
        if (Input.KeyHeld(Key.Shift)) notches = new(-notches.Y, 0);
        bool across = MathF.Abs(notches.X) > MathF.Abs(notches.Y);
        pointer.Event.Scroll = across ? 0 : notches.Y;
        pointer.Event.ScrollAcross = across ? notches.X : 0;
        var target = Messages.Find<IScroll>(pointer.Over);
        Messages.Send<IScroll>(target, pointer.Event);
        if (!across && target?.Get<ScrollView>() == null) Input.Pinch(notches.Y, pointer.Event.Position);
        pointer.Event.Scroll = pointer.Event.ScrollAcross = 0;
    }

    /// <summary>Repeats the hit test and updates the cursor, because objects move and open below a resting pointer.</summary>
    void LookAgain()
    {
        if (Time.Frame % FRAMES_BETWEEN_LOOKS != 0) return;
        foreach (var pointer in _pointers)
            if (pointer.IsPresent) pointer.Look();
        if (!_pointers[0].IsDown) Host.Window.Pointer = _pointers[0].Shape();
    }

    Pointer Finger(int number)
    {
        while (_pointers.Count <= number) _pointers.Add(new() { Event = { Id = _pointers.Count } });
        return _pointers[number];
    }
}
