namespace Tarvenor.Engine;

/// <summary>A rectangle whose position and size are relative to its parent's.
/// Anchors are fractions of the parent's size, and all other values are in units.</summary>
public sealed class RectTransform : Transform
{
    static readonly Vector2 s_middle = new(0.5f);

    Vector2 _min = s_middle, _max = s_middle, _pivot = s_middle, _anchored, _delta, _size;

    public Vector2 AnchorMin { get => _min; set => Hang(value, _max, _pivot, _anchored, _delta); }
    public Vector2 AnchorMax { get => _max; set => Hang(_min, value, _pivot, _anchored, _delta); }
    public Vector2 Pivot { get => _pivot; set => Hang(_min, _max, value, _anchored, _delta); }
    /// <summary>The position of the pivot relative to the anchors.</summary>
    public Vector2 AnchoredPosition { get => _anchored; set => Hang(_min, _max, _pivot, value, _delta); }
    public Vector3 AnchoredPosition3D
    {
        get => new(_anchored, LocalPosition.Z);
        set
        {
            AnchoredPosition = new(value.X, value.Y);
            LocalPosition = LocalPosition with { Z = value.Z };
        }
    }
    /// <summary>The difference between the rectangle's size and the area between its anchors.</summary>
    public Vector2 SizeDelta { get => _delta; set => Hang(_min, _max, _pivot, _anchored, value); }

    /// <summary>The offset of the lower left corner from the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => _anchored - _pivot * _delta;
        set
        {
            var step = value - OffsetMin;
            Hang(_min, _max, _pivot, _anchored + step * (Vector2.One - _pivot), _delta - step);
        }
    }
    /// <summary>The offset of the upper right corner from the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => _anchored + (Vector2.One - _pivot) * _delta;
        set
        {
            var step = value - OffsetMax;
            Hang(_min, _max, _pivot, _anchored + step * _pivot, _delta + step);
        }
    }

    /// <summary>The rectangle in its own space, relative to the pivot.</summary>
    public Rect Rect => new(-_pivot * _size, _size);
    public Vector2 Size => _size;
    public RectTransform? Outer => Parent as RectTransform;

    /// <summary>Sets the size without moving the pivot.</summary>
    public void SetSize(Vector2 size) => SizeDelta = size - (Outer?._size ?? Vector2.Zero) * (_max - _min);

    /// <summary>Sets anchors, pivot, offset and size together, which updates the rectangle only once.</summary>
    public void Hang(Vector2 anchorMin, Vector2 anchorMax, Vector2 pivot, Vector2 position, Vector2 sizeDelta)
    {
        if (_min == anchorMin && _max == anchorMax && _pivot == pivot && _anchored == position && _delta == sizeDelta) return;
        bool turned = _pivot != pivot;
        _min = anchorMin;
        _max = anchorMax;
        _pivot = pivot;
        _anchored = position;
        _delta = sizeDelta;
        Fit();
        if (!turned) return;
        if ((SceneObject.Carries & Carries.Graphic) != 0) Graphic.Resized(SceneObject);
        for (int i = 0; i < ChildCount; i++) (Child(i) as RectTransform)?.Fit();        // the positions of children are relative to the pivot
    }

    /// <summary>Fills the parent except for the given margins.</summary>
    public void Stretch(float left = 0, float bottom = 0, float right = 0, float top = 0) =>
        Hang(Vector2.Zero, Vector2.One, _pivot, new(left - (left + right) * _pivot.X, bottom - (bottom + top) * _pivot.Y), new(-left - right, -bottom - top));

    /// <summary>Places the rectangle by its distance from the parent's upper left corner, as layouts do.</summary>
    public void PutAt(float left, float top, Vector2 size)
    {
        var corner = new Vector2(0, 1);
        Hang(corner, corner, _pivot, new(left + _pivot.X * size.X, -top - (1 - _pivot.Y) * size.Y), size);
    }

    /// <summary>Sets position and size along one axis only.</summary>
    internal void PutAlong(Axis axis, float at, float length)
    {
        if (axis == Axis.Horizontal)
            Hang(_min with { X = 0 }, _max with { X = 0 }, _pivot, _anchored with { X = at + _pivot.X * length }, _delta with { X = length });
        else Hang(_min with { Y = 1 }, _max with { Y = 1 }, _pivot, _anchored with { Y = -at - (1 - _pivot.Y) * length }, _delta with { Y = length });
    }

    /// <summary>In the order bottom left, top left, top right, bottom right.</summary>
    public void WorldCorners(Vector3[] corners)
    {
        var (min, max) = (Rect.Min, Rect.Max);
        var world = World;
        corners[0] = Vector3.Transform(new Vector3(min, 0), world);
        corners[1] = Vector3.Transform(new Vector3(min.X, max.Y, 0), world);
        corners[2] = Vector3.Transform(new Vector3(max, 0), world);
        corners[3] = Vector3.Transform(new Vector3(max.X, min.Y, 0), world);
    }

    internal override void PlaceAt(Vector3 local)
    {
        _anchored = new Vector2(local.X, local.Y) - AnchorPoint;
        base.PlaceAt(local);
    }

    internal override void CopyPlacement(Transform from)
    {
        base.CopyPlacement(from);
        var rect = (RectTransform)from;
        _min = rect._min;
        _max = rect._max;
        _pivot = rect._pivot;
        _anchored = rect._anchored;
        _delta = rect._delta;
        _size = rect._size;
    }

    internal override void Enter(Transform parent)
    {
        base.Enter(parent);
        Fit();
    }

    /// <summary>The origin of `AnchoredPosition` in the parent's space.</summary>
    Vector2 AnchorPoint => (_min + (_max - _min) * _pivot - (Outer?._pivot ?? Vector2.Zero)) * (Outer?._size ?? Vector2.Zero);

    /// <summary>Calculates position and size from the parent's size, and updates the children if the size has changed.</summary>
    void Fit()
    {
        var place = AnchorPoint + _anchored;
        if (LocalPosition.X != place.X || LocalPosition.Y != place.Y) base.PlaceAt(new(place, LocalPosition.Z));
        var size = (Outer?._size ?? Vector2.Zero) * (_max - _min) + _delta;
        if (size == _size) return;
        _size = size;
        State |= ObjectState.Changed;
        Layouts.SizeChanged(this);
        if ((SceneObject.Carries & Carries.Graphic) != 0) Graphic.Resized(SceneObject);
        for (int i = 0; i < ChildCount; i++) (Child(i) as RectTransform)?.Fit();
    }
}
