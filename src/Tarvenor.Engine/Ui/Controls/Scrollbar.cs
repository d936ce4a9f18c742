using System.Collections;

namespace Tarvenor.Engine;

/// <summary>A scrollbar, which shows and changes the visible part of its content.</summary>
public class Scrollbar : Selectable, IPotentialDrag, IDrag
{
    static readonly WaitSeconds s_beforeRepeat = new(0.3f), s_repeat = new(0.06f);

    [Authored] float _value, _size = 1;
    float _grip;
    bool _held;

    public event Action<float>? Changed;

    [field: Authored] public Direction Direction { get; set; }
    [field: Authored] public RectTransform? Handle { get; set; }
    /// <summary>Hides the scrollbar while all of the content is visible.</summary>
    [field: Authored] public bool HidesWhenAllIsSeen { get; set; }

    /// <summary>From 0 to 1.</summary>
    public float Value
    {
        get => _value;
        set
        {
            value = Maths.Clamp01(value);
            if (value == _value) return;
            _value = value;
            Place();
            Changed.Raise(this, value);
        }
    }

    /// <summary>The visible fraction of the content, from 0 to 1.</summary>
    public float Size
    {
        get => _size;
        set
        {
            value = Maths.Clamp01(value);
            if (value == _size) return;
            _size = value;
            Place();
        }
    }

    public virtual void OnPotentialDrag(PointerEvent e) => e.UseDragThreshold = false;

    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        if (!IsInteractable || !Handle.Exists()) return;
        float? grip = Track.Grip(Handle, Direction, e);
        _held = grip != null;
        _grip = grip ?? 0;
        if (!_held) StartCoroutine(Page(e));
    }

    public override void OnPointerUp(PointerEvent e)
    {
        base.OnPointerUp(e);
        StopAllCoroutines();
    }

    public virtual void OnDrag(PointerEvent e)
    {
        if (!IsInteractable || !_held || _size >= 1) return;
        float middle = Track.ShareAt(Handle!.Outer!, Direction, e, _grip);
        if (!float.IsNaN(middle)) Value = (middle - _size / 2) / (1 - _size);
    }

    internal override void Attach()
    {
        base.Attach();
        Place();
    }

    /// <summary>A press beside the handle scrolls by one page, and repeats until the handle has reached the pointer.</summary>
    IEnumerator Page(PointerEvent e)
    {
        for (var wait = s_beforeRepeat; _size < 1; wait = s_repeat)
        {
            float at = Track.ShareAt(Handle!.Outer!, Direction, e, 0), start = _value * (1 - _size);
            if (!(at < start || at > start + _size)) yield break;
            Value += (at < start ? -_size : _size) / (1 - _size);
            yield return wait;
        }
    }

    void Place()
    {
        float start = _value * (1 - _size);
        Track.Place(Handle, Direction, start, start + _size);
    }
}
