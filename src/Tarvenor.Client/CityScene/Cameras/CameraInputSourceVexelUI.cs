using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.CityScene.Cameras;

/// <summary>Collects the pointers on the image that shows a scene, except those on controls in front of it.</summary>
[FrameOrder(-600), LateOrder(900)]
public sealed class CameraInputSourceVexelUI : UiBehaviour, IPointerDown, IPointerUp, IPointerExit, IPotentialDrag, IBeginDrag, IDrag, IEndDrag, IScroll
{
    /// <summary>The number of frames in which the engine turns a step of the mouse wheel into a pinch.</summary>
    const int PINCH_DELAY_FRAMES = 2;

    internal readonly Dictionary<int, PointerData> m_pointerData = [];
    readonly List<int> m_pointerDatasToRemove = [];
    int m_wheelUntilFrame;

    public void OnPointerDown(PointerEvent e) => Store(e, TouchPhase.Began);
    /// <summary>Disables the drag threshold, so that every movement counts.</summary>
    public void OnPotentialDrag(PointerEvent e) => e.UseDragThreshold = false;
    public void OnBeginDrag(PointerEvent e) => Store(e, TouchPhase.Moved);
    public void OnDrag(PointerEvent e) => Store(e, TouchPhase.Moved);
    public void OnEndDrag(PointerEvent e) { }
    public void OnPointerUp(PointerEvent e) => MarkEnded(e);
    public void OnPointerExit(PointerEvent e) => MarkEnded(e);

    public void OnScroll(PointerEvent e) => m_wheelUntilFrame = Time.Frame + PINCH_DELAY_FRAMES;

    /// <summary>The wheel's pinch raises no pointer events, so its two touches are copied here if the wheel was turned over the scene.</summary>
    protected override void OnFrame()
    {
        for (int i = 0; i < Input.TouchCount && Time.Frame <= m_wheelUntilFrame; i++)
        {
            var touch = Input.GetTouch(i);
            if (!touch.Synthetic) continue;
            m_wheelUntilFrame = Time.Frame + PINCH_DELAY_FRAMES;
            if (touch.Phase == TouchPhase.Ended) continue;      // a frame without touches separates one pinch from the next
            m_pointerData[touch.Id] = new(touch.Position, touch.Delta, touch.Phase, touch.Id, Time.Delta);
            m_pointerDatasToRemove.Add(touch.Id);
        }
    }

    /// <summary>Removes ended pointers after readers have seen them for one frame.</summary>
    protected override void OnLateFrame()
    {
        foreach (int id in m_pointerDatasToRemove) m_pointerData.Remove(id);
        m_pointerDatasToRemove.Clear();
    }

    protected override void OnDisabled()
    {
        m_pointerData.Clear();
        m_pointerDatasToRemove.Clear();
    }

    void Store(PointerEvent e, TouchPhase phase)
    {
        var delta = m_pointerData.TryGetValue(e.Id, out var old) ? e.Position - old.m_position : Vector2.Zero;
        m_pointerData[e.Id] = new(e.Position, delta, phase, e.Id, Time.Delta);
    }

    void MarkEnded(PointerEvent e)
    {
        if (!m_pointerDatasToRemove.Contains(e.Id)) m_pointerDatasToRemove.Add(e.Id);
        if (m_pointerData.ContainsKey(e.Id)) Store(e, TouchPhase.Ended);
    }
}
