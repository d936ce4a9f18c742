using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.CityScene.Cameras;

/// Stands on the picture of a scene and collects the pointers on it, so that the interface in front keeps its own.
[LateOrder(900)]
public sealed class CameraInputSourceVexelUI : UiBehaviour, IPointerDown, IPointerUp, IPointerExit, IPotentialDrag, IBeginDrag, IDrag, IEndDrag
{
    internal readonly Dictionary<int, PointerData> m_pointerData = [];
    readonly List<int> m_pointerDatasToRemove = [];

    public void OnPointerDown(PointerEvent e) => Store(e, TouchPhase.Began);
    /// Every movement counts at once.
    public void OnPotentialDrag(PointerEvent e) => e.UseDragThreshold = false;
    public void OnBeginDrag(PointerEvent e) => Store(e, TouchPhase.Moved);
    public void OnDrag(PointerEvent e) => Store(e, TouchPhase.Moved);
    public void OnEndDrag(PointerEvent e) { }
    public void OnPointerUp(PointerEvent e) => MarkEnded(e);
    public void OnPointerExit(PointerEvent e) => MarkEnded(e);

    /// Readers have seen the end for one frame.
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
