namespace Tarvenor.Engine;

/// One mouse or finger on its way over the user interface.
sealed class Pointer
{
    /// Objects that the pointer has entered, the innermost first.
    readonly List<SceneObject> _entered = [];
    SceneObject? _over, _click;
    /// What the first press of the current series of clicks was aimed at.
    ClickTarget _aimedAt;

    public readonly PointerEvent Event = new();
    public bool IsDown { get; private set; }
    /// A mouse that was never moved and a finger that was lifted are nowhere.
    public bool IsPresent { get; set; }
    /// The front-most object below the pointer.
    public SceneObject? Over => _over.OrNone();

    public void MoveTo(Vector2 at, int dragPixels)
    {
        Event.Delta = at - Event.Position;
        Event.Position = at;
        IsPresent = true;
        Look();
        if (!IsDown || Event.Delta == Vector2.Zero || !Event.DragTarget.Exists()) return;
        if (!Event.IsDragging)
        {
            if (Event.UseDragThreshold && Vector2.Distance(at, Event.PressPosition) < dragPixels) return;
            Event.IsDragging = true;
            Messages.Send<IBeginDrag>(Event.DragTarget, Event);
        }
        if (Event.DragTarget != Event.Pressed) LetGo();
        Messages.Send<IDrag>(Event.DragTarget, Event);
    }

    /// False for the later presses of a double click if the first one was aimed at something else: the player has not seen what is there now.
    public bool Accepts(int clicks) => clicks == 1 || ClickTarget.Below(_over) == _aimedAt;

    /// Presses at the current position.
    public void Press(int clicks)
    {
        var e = Event;
        if (clicks == 1) _aimedAt = ClickTarget.Below(_over);
        e.Clicks = clicks;
        e.PressPosition = e.Position;
        e.Delta = Vector2.Zero;
        e.UseDragThreshold = true;
        e.IsDragging = false;
        IsDown = true;
        _click = Messages.Find<IPointerClick>(_over);
        e.Pressed = Messages.Find<IPointerDown>(_over) ?? _click;
        e.DragTarget = Messages.Find<IDrag>(_over);
        Messages.Send<IPointerDown>(e.Pressed, e);
        Messages.Send<IPotentialDrag>(e.DragTarget, e);
    }

    public void Release(Vector2 at)
    {
        if (!IsDown) return;
        Event.Position = at;
        Look();
        IsDown = false;
        var click = _click.Exists() && Messages.Find<IPointerClick>(_over) == _click && Accepts(Event.Clicks) ? _click : null;
        Messages.Send<IPointerUp>(Event.Pressed, Event);
        if (click != null) Messages.Send<IPointerClick>(click, Event);
        EndDrag();
    }

    /// Ends a press without a click.
    public void Cancel()
    {
        if (IsDown)
        {
            IsDown = false;
            Messages.Send<IPointerUp>(Event.Pressed, Event);
            EndDrag();
        }
        Leave();
    }

    /// Finds what is below the pointer now, and tells who was left and entered.
    public void Look()
    {
        var over = HitTest.FrontMost(Event.Position, out var camera);
        Event.Camera = camera;
        if (over == _over) return;
        Enter(over);
    }

    /// The cursor that the nearest handler below the pointer asks for.
    public PointerShape Shape() => Messages.First<IPointerShape>(_over)?.ShapeAt(Event) ?? PointerShape.Arrow;

    /// The pointer is nowhere any more.
    public void Leave()
    {
        IsPresent = false;
        Enter(null);
    }

    void Enter(SceneObject? over)
    {
        _over = over;
        for (int i = 0; i < _entered.Count; i++)
        {
            var left = _entered[i];
            if (left.Exists() && IsAround(left, over)) continue;
            _entered.RemoveAt(i--);
            Messages.Send<IPointerExit>(left, Event);
            if (_over != over) return;                          // the handler moved the pointer on, or off
        }
        int at = 0;
        for (var t = over?.Transform; t != null; t = t.Parent)
        {
            if (_entered.Contains(t.SceneObject)) return;       // and so is everything around it
            _entered.Insert(at++, t.SceneObject);
            Messages.Send<IPointerEnter>(t.SceneObject, Event);
            if (_over != over) return;
        }
    }

    static bool IsAround(SceneObject outer, SceneObject? inner)
    {
        for (var t = inner?.Transform; t != null; t = t.Parent)
            if (t.SceneObject == outer) return true;
        return false;
    }

    /// A drag went to another object than the press: the pressed one gets its release, but no click.
    void LetGo()
    {
        var pressed = Event.Pressed;
        Event.Pressed = _click = null;
        Messages.Send<IPointerUp>(pressed, Event);
    }

    void EndDrag()
    {
        if (Event.IsDragging) Messages.Send<IEndDrag>(Event.DragTarget, Event);
        Event.IsDragging = false;
        Event.Pressed = Event.DragTarget = _click = null;
    }
}
