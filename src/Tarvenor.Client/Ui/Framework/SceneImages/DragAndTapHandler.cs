using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.SceneImages;

/// <summary>Distinguishes taps from drags on its object. A tap is short, ends near where it began, and has not moved far in between.</summary>
public sealed class DragAndTapHandler : Component, IPotentialDrag, IBeginDrag, IDrag, IEndDrag, IPointerDown, IPointerUp, IPointerEnter, IPointerExit
{
    bool m_tap, m_wasTap, m_dragOverrideThresholdReached, m_pointerExited;
    double m_tapStartTime;
    Vector2 m_dragStartPosition;

    [Authored] public DragAndTapEvents m_ignoredEvents;
    [Authored] public Func<bool> m_allowInputFunc = static () => true;
    /// <summary>The longest press that can still be a tap.</summary>
    [Authored] public float m_tapTimeSeconds = 0.25f;
    /// <summary>The same for a press that ends where it began. The longer of the two limits applies.</summary>
    [Authored] public float m_stillTapTimeSeconds;
    /// <summary>A drag over a longer distance is no tap. A negative value means no limit.</summary>
    [Authored] public float m_dragOverrideThresholdCm = -1;
    [Authored] public TapDragPriority m_tapDragPriority;

    public event Action<PointerEvent>? OnPotentialDrag, OnDragStart, WhileDrag, OnDragEnd, OnDragOverrideTresholdReached, OnTap, OnTapSkipped;

    /// <summary>Uses the event system's drag threshold.</summary>
    [field: Authored] public bool UseEventSystemDragThresholdAsOverride { get; set; }

    float DragOverrideThresholdPixels =>
        UseEventSystemDragThresholdAsOverride ? EventSystem.Current?.DragPixels ?? 0 : UiDragThresholdConverter.CmToPixel(m_dragOverrideThresholdCm);

    void IPointerDown.OnPointerDown(PointerEvent e)
    {
        if (!Takes(DragAndTapEvents.PointerDown)) return;
        m_tapStartTime = Time.Now;
        m_dragOverrideThresholdReached = false;     // the end of the last drag may have come while input was locked
        m_tap = true;
        m_wasTap = false;
        m_pointerExited = false;
    }

    void IPotentialDrag.OnPotentialDrag(PointerEvent e)
    {
        if (Takes(DragAndTapEvents.PotentialDrag)) OnPotentialDrag?.Invoke(e);
    }

    void IBeginDrag.OnBeginDrag(PointerEvent e)
    {
        if (Takes(DragAndTapEvents.DragStart)) OnDragStart?.Invoke(e);
        m_dragStartPosition = e.Position;
    }

    void IDrag.OnDrag(PointerEvent e)
    {
        if (!Takes(DragAndTapEvents.Drag)) return;
        if (m_tapDragPriority == TapDragPriority.FavorDragOverTap) m_tap = false;
        WhileDrag?.Invoke(e);
        float limit = DragOverrideThresholdPixels;
        if (m_dragOverrideThresholdReached || limit < 1 || Vector2.Distance(e.Position, m_dragStartPosition) < limit) return;
        m_dragOverrideThresholdReached = true;
        OnDragOverrideTresholdReached?.Invoke(e);
    }

    /// <summary>Called before `OnEndDrag`.</summary>
    void IPointerUp.OnPointerUp(PointerEvent e)
    {
        if (!Takes(DragAndTapEvents.PointerUp)) return;
        bool isStill = Vector2.Distance(e.Position, e.PressPosition) < EventSystem.Current?.DragPixels;
        float longest = isStill ? MathF.Max(m_tapTimeSeconds, m_stillTapTimeSeconds) : m_tapTimeSeconds;
        if (Time.Now - m_tapStartTime <= longest)
        {
            m_wasTap = m_tap && !m_pointerExited && !m_dragOverrideThresholdReached;
            (m_wasTap ? OnTap : OnTapSkipped)?.Invoke(e);
        }
        m_tap = false;
    }

    void IEndDrag.OnEndDrag(PointerEvent e)
    {
        if (!Takes(DragAndTapEvents.DragEnd)) return;
        bool endedAsTap = m_tapDragPriority == TapDragPriority.FavorTapOverDrag && m_wasTap && !m_dragOverrideThresholdReached;
        if (!endedAsTap) OnDragEnd?.Invoke(e);
        m_dragOverrideThresholdReached = false;
    }

    void IPointerEnter.OnPointerEnter(PointerEvent e) => m_pointerExited = false;
    void IPointerExit.OnPointerExit(PointerEvent e) => m_pointerExited = true;

    bool Takes(DragAndTapEvents kind) => !m_ignoredEvents.HasFlag(kind) && m_allowInputFunc();
}
