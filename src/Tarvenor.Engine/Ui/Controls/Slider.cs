namespace Tarvenor.Engine;

/// <summary>A slider to select a number.</summary>
public class Slider : Selectable, IPotentialDrag, IDrag
{
    [Authored] float _min, _max = 1, _value;
    [Authored] bool _whole;
    float _grip;

    /// <summary>Raised only if the value has changed.</summary>
    public event Action<float>? Changed;

    [field: Authored] public Direction Direction { get; set; }
    /// <summary>Extends from the start of its parent to the value.</summary>
    [field: Authored] public RectTransform? Fill { get; set; }
    /// <summary>Positioned at the value within its parent.</summary>
    [field: Authored] public RectTransform? Handle { get; set; }

    public float Min { get => _min; set => SetRange(value, _max); }
    /// <summary>If the maximum is below the minimum, the value is always the minimum.</summary>
    public float Max { get => _max; set => SetRange(_min, value); }
    public bool WholeNumbers
    {
        get => _whole;
        set
        {
            _whole = value;
            Value = _value;
        }
    }
    public float Value { get => _value; set => Set(value, tell: true); }
    public void SetSilently(float value) => Set(value, tell: false);

    /// <summary>The value as a fraction of the range, from 0 to 1.</summary>
    public float Share
    {
        get => _max > _min ? (_value - _min) / (_max - _min) : 0;
        set => Value = Maths.Lerp(_min, _max, value);
    }

    public void SetRange(float min, float max)
    {
        (_min, _max) = (min, max);
        Value = _value;
        Place();
    }

    /// <summary>Dragging starts with the first movement.</summary>
    public virtual void OnPotentialDrag(PointerEvent e) => e.UseDragThreshold = false;

    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        if (!IsInteractable) return;
        float? grip = Track.Grip(Handle, Direction, e);
        _grip = grip ?? 0;
        if (grip == null) Follow(e);
    }

    public virtual void OnDrag(PointerEvent e)
    {
        if (IsInteractable) Follow(e);
    }

    internal override void Attach()
    {
        base.Attach();
        Place();
    }

    void Follow(PointerEvent e)
    {
        var way = Handle.OrNone()?.Outer ?? Fill.OrNone()?.Outer ?? SceneObject.Rect!;
        float share = Track.ShareAt(way, Direction, e, _grip);
        if (!float.IsNaN(share)) Share = share;
    }

    void Set(float value, bool tell)
    {
        if (_whole) value = MathF.Round(value, MidpointRounding.ToEven);
        value = value > _min && _max > _min ? Math.Min(value, _max) : _min;       // NaN also becomes the minimum
        if (value == _value) return;
        _value = value;
        Place();
        if (tell) Changed.Raise(this, value);
    }

    void Place()
    {
        Track.Place(Fill, Direction, 0, Share);
        Track.Place(Handle, Direction, Share, Share);
    }
}
