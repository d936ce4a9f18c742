namespace Tarvenor.Engine;

/// <summary>The state of the mouse or of one touch in the user interface.</summary>
sealed class Pointer
{
    /// <summary>In seconds. A button that appears below a pointer takes no click for so long, because the player has aimed at what was there before.</summary>
    const double UNTIL_SEEN = 0.5;
    /// <summary>The same where the player has just clicked a control that is clicked in a row: he may go on, unaware that the row has ended.</summary>
    const double UNTIL_ROW_ENDS = 1.5;
    /// <summary>In pixels. A pointer that has moved further has been aimed again.</summary>
    const float AIMED_AGAIN = 40;

    /// <summary>Objects that the pointer has entered, the innermost first.</summary>
    readonly List<SceneObject> _entered = [];
    SceneObject? _over, _click;
    /// <summary>The target of the first press in the current series of clicks.</summary>
    ClickTarget _aimedAt;
    /// <summary>What the last look found, and what was there before. Null while the pointer is not present.</summary>
    ClickTarget? _below, _before;
    Vector2 _lookedAt, _changedAt;
    /// <summary>When the target has last changed by itself, and until when it is the player who moves it.</summary>
    double _changed = double.NegativeInfinity, _movedUntil;

    public readonly PointerEvent Event = new();
    public bool IsDown { get; private set; }
    /// <summary>False for a mouse that has not moved yet and for an ended touch.</summary>
    public bool IsPresent { get; set; }
    /// <summary>The front-most object below the pointer.</summary>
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

    /// <summary>Returns false if the target has changed just before the press, or since the first press of a double click:
    /// the player has not seen the new one yet.</summary>
    public bool Accepts(int clicks) =>
        clicks > 1 ? ClickTarget.Below(_over) == _aimedAt
            : Time.UnscaledNow >= _changed + (EndsRow ? UNTIL_ROW_ENDS : UNTIL_SEEN) || Vector2.Distance(Event.Position, _changedAt) > AIMED_AGAIN;

    /// <summary>Whether the player has last clicked a control that is clicked in a row, and another one is at its place now.</summary>
    bool EndsRow =>
        _aimedAt.IsClickedInARow && !ClickTarget.Below(_over).IsClickedInARow && Vector2.Distance(Event.Position, Event.PressPosition) <= AIMED_AGAIN;

    /// <summary>Presses at the current position.</summary>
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
        bool isMeant = Event.Clicks == 1 ? ClickTarget.Below(_over).DoesTheSameAs(_aimedAt) : Accepts(Event.Clicks);
        var click = Event.Pressed != null && _click.Exists() && Messages.Find<IPointerClick>(_over) == _click && isMeant ? _click : null;
        Messages.Send<IPointerUp>(Event.Pressed, Event);
        if (click != null) Messages.Send<IPointerClick>(click, Event);
        EndDrag();
    }

    /// <summary>Ends a press without a click. The pointer leaves first, so that the release does not look like one to the
    /// handlers that tell clicks themselves.</summary>
    public void Cancel()
    {
        Leave();
        if (!IsDown) return;
        IsDown = false;
        Messages.Send<IPointerUp>(Event.Pressed, Event);
        EndDrag();
    }

    /// <summary>Repeats the hit test, and sends enter and exit events.</summary>
    public void Look()
    {
        var over = HitTest.FrontMost(Event.Position, out var camera);
        Event.Camera = camera;
        if (over != _over) Enter(over);
        NoteChange();
    }

    /// <summary>Called when the player turns the wheel: what appears below the pointer then is what he looks for.</summary>
    public void ExpectChange() => _movedUntil = Time.UnscaledNow + UNTIL_SEEN;

    /// <summary>Returns the cursor of the nearest handler below the pointer.</summary>
    public PointerShape Shape() => Messages.First<IPointerShape>(_over)?.ShapeAt(Event) ?? PointerShape.Arrow;

    /// <summary>Called when the pointer has left the window or the touch has ended.</summary>
    public void Leave()
    {
        IsPresent = false;
        _below = _before = null;
        Enter(null);
    }

    /// <summary>Notices when a control changes or another one takes its place. What returns, as the edge of something that bounces, has been seen.</summary>
    void NoteChange()
    {
        var now = ClickTarget.Below(_over);
        if (_below is { } last && !now.DoesTheSameAs(last))
        {
            bool returns = _before is { } before && now.DoesTheSameAs(before);
            if (returns || Time.UnscaledNow < _movedUntil || now.Control?.Get<Button>() == null) _changed = double.NegativeInfinity;
            else if (!ClickTarget.Below(HitTest.FrontMost(_lookedAt, out _)).DoesTheSameAs(last)) (_changed, _changedAt) = (Time.UnscaledNow, _lookedAt);
            _before = last;
        }
        (_below, _lookedAt) = (now, Event.Position);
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
            if (_over != over) return;                          // a handler has moved or removed the pointer
        }
        int at = 0;
        for (var t = over?.Transform; t != null; t = t.Parent)
        {
            if (_entered.Contains(t.SceneObject)) return;       // its parents have been entered, too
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

    /// <summary>Called when another object than the pressed one handles the drag. The pressed object is released without a click.</summary>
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
