namespace Tarvenor.Engine;

/// <summary>A scrollable view of larger content, with dragging, inertia and the mouse wheel.</summary>
public class ScrollView : Component, IPotentialDrag, IBeginDrag, IDrag, IEndDrag, IScroll
{
    /// <summary>The exponential rate per second with which a movement of the wheel is animated.</summary>
    const float WHEEL_RUSH = 18;
    /// <summary>In seconds. For this time after a wheel movement, the wheel does not scroll the view around this one.</summary>
    const double WHEEL_STAYS_SECONDS = 0.4;

    Vector2 _velocity, _grabbedAt, _contentAt, _lastPosition, _wheel;
    Rect _lastView, _lastContent;
    double _lastWheel = double.NegativeInfinity;
    bool _dragging, _movesBars;

    /// <summary>Raised when the content has moved for any reason, with the new normalised position.</summary>
    public event Action<Vector2>? Scrolled;

    [field: Authored] public RectTransform? Content { get; set; }
    /// <summary>The rectangle that clips the content; null for that of the scroll view itself.</summary>
    [field: Authored] public RectTransform? Viewport { get; set; }
    [field: Authored] public bool Horizontal { get; set; }
    [field: Authored] public bool Vertical { get; set; } = true;
    [field: Authored] public ScrollMovement Movement { get; set; }
    /// <summary>The time in seconds to spring back.</summary>
    [field: Authored] public float Elasticity { get; set; } = 0.1f;
    /// <summary>True if the content continues to move after it has been released.</summary>
    [field: Authored] public bool Inertia { get; set; } = true;
    /// <summary>The fraction of the velocity that is left after a second.</summary>
    [field: Authored] public float Deceleration { get; set; } = 0.135f;
    /// <summary>In units per notch of the wheel.</summary>
    [field: Authored] public float WheelStep { get; set; } = 104;
    [field: Authored] public Scrollbar? HorizontalBar { get; set; }
    [field: Authored] public Scrollbar? VerticalBar { get; set; }

    /// <summary>The velocity of the content in units per second.</summary>
    public Vector2 Velocity { get => _velocity; set => _velocity = value; }

    /// <summary>0 is left and bottom, 1 is right and top. Values outside this range mean that the content was dragged beyond its ends.</summary>
    public Vector2 NormalizedPosition
    {
        get => new(HorizontalPosition, VerticalPosition);
        set
        {
            HorizontalPosition = value.X;
            VerticalPosition = value.Y;
        }
    }
    public float HorizontalPosition { get => Position(Axis.Horizontal); set => SetNormalizedPosition(value, Axis.Horizontal); }
    public float VerticalPosition { get => Position(Axis.Vertical); set => SetNormalizedPosition(value, Axis.Vertical); }

    internal RectTransform View => Viewport.OrNone() ?? SceneObject.Rect!;

    /// <summary>Stops all movements at the current position.</summary>
    public void Stop() => _velocity = _wheel = Vector2.Zero;

    /// <summary>Scrolls until the whole element is visible, with an animation.</summary>
    public void Show(RectTransform part)
    {
        if (!Content.Exists()) return;
        var (view, area) = (View.Rect, ScrollRange.AreaOf(part, View));
        _velocity = Vector2.Zero;
        _wheel = new(Horizontal ? ScrollRange.WayInto(area.X, area.Width, view.X, view.Width) : 0,
            Vertical ? ScrollRange.WayInto(area.Y, area.Height, view.Y, view.Height) : 0);
    }

    /// <summary>Also called by scrollbars.</summary>
    protected virtual void SetNormalizedPosition(float value, Axis axis)
    {
        if (!Content.Exists()) return;
        Layouts.CompleteNow();
        var (view, content) = (View.Rect, ScrollRange.AreaOf(Content!, View));
        bool upright = axis == Axis.Vertical;
        float hidden = upright ? content.Height - view.Height : content.Width - view.Width;
        float start = upright ? view.Y - content.Y : view.X - content.X;
        if (hidden <= 0) value = upright ? 1 : 0;           // content that fits is aligned to the top left
        Move(axis, start - value * hidden);
        Pace(axis) = 0;
        (upright ? ref _wheel.Y : ref _wheel.X) = 0;
        ShowPosition();
    }

    public virtual void OnPotentialDrag(PointerEvent e) => Stop();

    public virtual void OnBeginDrag(PointerEvent e)
    {
        if (GoesAcross(e) && Outer is { } outer)
        {
            e.DragTarget = outer.SceneObject;
            outer.OnBeginDrag(e);
            return;
        }
        if (!IsActiveAndEnabled || !Content.Exists()) return;
        Stop();
        Rects.ScreenToLocal(View, e.Position, e.Camera, out _grabbedAt);
        _contentAt = Content!.AnchoredPosition;
        _dragging = true;
    }

    public virtual void OnDrag(PointerEvent e)
    {
        if (!_dragging || !Content.Exists() || !Rects.ScreenToLocal(View, e.Position, e.Camera, out var at)) return;
        var way = _contentAt + at - _grabbedAt - Content!.AnchoredPosition;
        if (!Horizontal) way.X = 0;
        if (!Vertical) way.Y = 0;
        if (Movement != ScrollMovement.Free)
        {
            var beyond = Beyond(way);
            way += beyond;
            if (Movement == ScrollMovement.Elastic)
                way -= new Vector2(ScrollPhysics.Stretch(beyond.X, View.Size.X), ScrollPhysics.Stretch(beyond.Y, View.Size.Y));
        }
        Content.AnchoredPosition += way;
    }

    public virtual void OnEndDrag(PointerEvent e)
    {
        _dragging = false;
        _lastContent = default;         // checks again whether the content has to spring back
    }

    public virtual void OnScroll(PointerEvent e)
    {
        if (!IsActiveAndEnabled || !Content.Exists()) return;
        var outer = Outer;
        var step = WheelWay(e, outer) * WheelStep;
        bool atEnd = step == Vector2.Zero || Beyond(_wheel + step * 0.01f) != Vector2.Zero;
        if (atEnd && outer != null && Time.UnscaledNow - _lastWheel > WHEEL_STAYS_SECONDS)
        {
            outer.OnScroll(e);
            return;
        }
        if (step == Vector2.Zero) return;
        _lastWheel = Time.UnscaledNow;
        _velocity = Vector2.Zero;
        _wheel += step;
        _wheel += Beyond(_wheel);
    }

    protected override void OnLateFrame()
    {
        if (!Content.Exists()) return;
        float seconds = Time.UnscaledDelta;
        if (_dragging)
        {
            if (Inertia) _velocity = Vector2.Lerp(_velocity, (Content!.AnchoredPosition - _lastPosition) / seconds, Math.Min(1, seconds * 10));
        }
        else if (_velocity != Vector2.Zero || _wheel != Vector2.Zero || HasMoved)
        {
            Advance(Axis.Horizontal, seconds);
            Advance(Axis.Vertical, seconds);
        }
        if (HasMoved) ShowPosition();
    }

    internal override void Attach()
    {
        if (HorizontalBar.Exists()) HorizontalBar!.Changed += OnHorizontalBar;
        if (VerticalBar.Exists()) VerticalBar!.Changed += OnVerticalBar;
        if (!Content.Exists()) return;
        Content!.SceneObject.GetOrAdd<ScrolledContent>().View = this;
        _lastPosition = Content.AnchoredPosition;
    }

    internal override void Detach()
    {
        if (HorizontalBar.Exists()) HorizontalBar!.Changed -= OnHorizontalBar;
        if (VerticalBar.Exists()) VerticalBar!.Changed -= OnVerticalBar;
        _dragging = false;
        Stop();
    }

    /// <summary>Called when the content's size has changed. Corrects the position immediately if the view would be empty.</summary>
    internal void ContentResized()
    {
        if (!IsActiveAndEnabled || !Content.Exists()) return;
        if (!_dragging && Movement != ScrollMovement.Free) Content!.AnchoredPosition += Beyond(Vector2.Zero);
        ShowPosition();
    }

    bool HasMoved => Content!.AnchoredPosition != _lastPosition || Content.Rect != _lastContent || View.Rect != _lastView;
    ScrollView? Outer => Transform.Parent?.GetInParents<ScrollView>();

    /// <summary>Returns true for a drag along an axis on which this view does not scroll.</summary>
    bool GoesAcross(PointerEvent e)
    {
        var way = Vector2.Abs(e.Position - e.PressPosition);
        return (Horizontal && !Vertical && way.Y > way.X) || (Vertical && !Horizontal && way.X > way.Y);
    }

    /// <summary>A horizontal view also reacts to the vertical wheel, unless the view around it scrolls vertically.</summary>
    Vector2 WheelWay(PointerEvent e, ScrollView? outer)
    {
        if (e.ScrollAcross != 0) return Horizontal ? new(-e.ScrollAcross, 0) : Vector2.Zero;
        if (Vertical) return new(0, -e.Scroll);
        return outer is { Vertical: true } ? Vector2.Zero : new(e.Scroll, 0);
    }

    void Advance(Axis axis, float seconds)
    {
        if (!(axis == Axis.Vertical ? Vertical : Horizontal)) return;
        bool upright = axis == Axis.Vertical;
        ref float velocity = ref Pace(axis);
        ref float wheel = ref (upright ? ref _wheel.Y : ref _wheel.X);
        float beyond = Along(Beyond(Vector2.Zero), axis);
        if (wheel != 0)
        {
            float step = MathF.Abs(wheel) < 0.5f ? wheel : wheel * (1 - MathF.Exp(-WHEEL_RUSH * seconds));
            wheel -= step;
            Move(axis, step);
        }
        else if (beyond != 0 && Movement == ScrollMovement.Elastic)
        {
            Move(axis, beyond + ScrollPhysics.Spring(-beyond, ref velocity, Elasticity, seconds));
        }
        else if (velocity != 0)
        {
            Move(axis, ScrollPhysics.Glide(ref velocity, Inertia ? Deceleration : 0, seconds));
        }
        if (Movement != ScrollMovement.Clamped) return;
        beyond = Along(Beyond(Vector2.Zero), axis);
        if (beyond == 0) return;
        velocity = 0;
        Move(axis, beyond);
    }

    float Position(Axis axis)
    {
        if (!Content.Exists()) return 0;
        var (view, content) = (View.Rect, ScrollRange.AreaOf(Content!, View));
        bool upright = axis == Axis.Vertical;
        float hidden = upright ? content.Height - view.Height : content.Width - view.Width;
        if (hidden <= 0.01f) return upright ? 1 : 0;
        return (upright ? view.Y - content.Y : view.X - content.X) / hidden;
    }

    /// <summary>Returns the distance back into the allowed range after a hypothetical movement.</summary>
    Vector2 Beyond(Vector2 step)
    {
        var (view, content) = (View.Rect, ScrollRange.AreaOf(Content!, View));
        return new(
            Horizontal ? ScrollRange.WayBack(content.X + step.X, content.Width, view.X, view.Width, small: 0) : 0,
            Vertical ? ScrollRange.WayBack(content.Y + step.Y, content.Height, view.Y, view.Height, small: 1) : 0);
    }

    void Move(Axis axis, float way)
    {
        if (way != 0) Content!.AnchoredPosition += axis == Axis.Vertical ? new(0, way) : new Vector2(way, 0);
    }
    ref float Pace(Axis axis) => ref (axis == Axis.Vertical ? ref _velocity.Y : ref _velocity.X);
    static float Along(Vector2 v, Axis axis) => axis == Axis.Vertical ? v.Y : v.X;

    void ShowPosition()
    {
        _lastPosition = Content!.AnchoredPosition;
        _lastContent = Content.Rect;
        _lastView = View.Rect;
        _movesBars = true;
        ShowOn(HorizontalBar, HorizontalPosition, _lastView.Width, _lastContent.Width);
        ShowOn(VerticalBar, VerticalPosition, _lastView.Height, _lastContent.Height);
        _movesBars = false;
        Scrolled.Raise(this, NormalizedPosition);
    }

    static void ShowOn(Scrollbar? bar, float position, float view, float content)
    {
        if (!bar.Exists()) return;
        bar!.Size = content > 0 ? view / content : 1;
        bar.Value = position;
        if (bar.HidesWhenAllIsSeen) bar.SceneObject.SetActive(bar.Size < 1);
    }

    void OnHorizontalBar(float value)
    {
        if (!_movesBars) SetNormalizedPosition(value, Axis.Horizontal);
    }
    void OnVerticalBar(float value)
    {
        if (!_movesBars) SetNormalizedPosition(value, Axis.Vertical);
    }
}
