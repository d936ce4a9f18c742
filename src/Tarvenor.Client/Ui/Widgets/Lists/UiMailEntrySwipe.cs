using Tarvenor.Core;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>Lets a row be dragged sideways to reveal its actions, by moving its pivot. On release it settles at the nearer end.</summary>
public sealed class UiMailEntrySwipe : UiBehaviour, IBeginDrag, IDrag, IEndDrag
{
    const float SETTLE_SECONDS = 1;

    /// <summary>The horizontal pivot of the closed and of the open row.</summary>
    [Authored] public float m_pivotMin, m_pivotMax;
    /// <summary>The drag distance in pixels from closed to open; negative for a row that opens to the left.</summary>
    [Authored] public float m_movementPixelSize;
    [Authored] public float m_speed = 0.1f;
    [Authored] public ISwipeRow? m_entry;

    readonly LowPassFilter m_filter = new(0.1f, 0);
    float m_movingTime;

    public bool AllowSwipe { get; set; } = true;
    public bool Swiped { get; set; }

    float RestingPivot => Swiped ? m_pivotMax : m_pivotMin;

    float Pivot
    {
        get => SceneObject.Rect!.Pivot.X;
        set => SceneObject.Rect!.Pivot = SceneObject.Rect.Pivot with { X = value };
    }

    /// <summary>Opens or closes the row without animation.</summary>
    public void Reset(bool swiped)
    {
        m_movingTime = 0;
        Swiped = AllowSwipe && swiped;
        Pivot = RestingPivot;
    }

    /// <summary>Sets the row's width. Anchors cannot stretch it, because it is moved by its pivot.</summary>
    public void SetWidth(float width)
    {
        var rect = SceneObject.Rect!;
        rect.SizeDelta = rect.SizeDelta with { X = width };
        m_pivotMax = m_pivotMin - m_movementPixelSize / width;
        Reset(Swiped);
    }

    /// <summary>A vertical drag goes to the enclosing list, also on a row that cannot be swiped.</summary>
    public void OnBeginDrag(PointerEvent e)
    {
        if (MathF.Abs(e.Delta.X) >= MathF.Abs(e.Delta.Y))
        {
            m_movingTime = 0;
            return;
        }
        if (Transform.Parent?.GetInParents<IBeginDrag>() is not { } outer) return;
        e.DragTarget = ((Component)outer).SceneObject;
        outer.OnBeginDrag(e);
    }

    public void OnDrag(PointerEvent e)
    {
        if (AllowSwipe) Pivot = Math.Clamp(Pivot + e.Delta.X * (m_pivotMax - m_pivotMin) / m_movementPixelSize, m_pivotMin, m_pivotMax);
    }

    public void OnEndDrag(PointerEvent e)
    {
        if (!AllowSwipe) return;
        Swiped = m_pivotMax - Pivot <= Pivot - m_pivotMin;
        m_filter.Set(Pivot);
        m_filter.TargetValue = RestingPivot;
        m_movingTime = SETTLE_SECONDS;
        m_entry?.StoreSwipeState();
    }

    protected override void OnWake() => m_filter.Speed = m_speed;

    protected override void OnFrame()
    {
        if (m_movingTime <= 0) return;
        m_movingTime -= Time.Delta;
        Pivot = m_filter.Process();
    }
}
