using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Overlays3D;

namespace Tarvenor.WorldMap.Entities;

/// The rectangle that holds the map's markers. It is part of the interface and not of the 3D picture, so that names stay sharp when the picture
/// is drawn at a lower resolution. It moves onto the scene image if there is one; a map that is opened alone keeps it on a canvas of its own.
/// Markers that would cover each other are stacked: the farther one moves up.
[LateOrder(40)]
public sealed class WmMarkerLayer : Component
{
    /// In units of the interface, and such units per second.
    const float GAP = 2, LIFT_SPEED = 300;

    /// From the nearest to the farthest.
    readonly List<WmMarker> m_markers = [];

    [Authored] Camera m_camera;
    [Authored] SceneObject m_ownCanvas, m_area;

    /// The parent of all markers.
    public SceneObject Area => m_area;

    public static WmMarkerLayer Build(SceneObject root, Camera camera)
    {
        var layer = new SceneObject("Markers", root).Add<WmMarkerLayer>();
        layer.m_camera = camera;
        layer.m_ownCanvas = new("Canvas", layer.SceneObject, rect: true);
        layer.m_ownCanvas.Add<Canvas>();
        layer.m_ownCanvas.Add<CanvasScaler>();
        layer.m_area = layer.m_ownCanvas.Box("Map markers");
        return layer;
    }

    /// Also takes a marker that has moved. One that is switched off leaves by itself.
    internal void Add(WmMarker marker)
    {
        m_markers.Remove(marker);
        int at = 0;
        while (at < m_markers.Count && IsNearer(m_markers[at].Position, marker.Position)) at++;
        m_markers.Insert(at, marker);
        Show(marker, ToArea(marker.Position));
    }

    protected override void OnEnabled() => m_area.OrNone()?.SetActive(true);
    protected override void OnDisabled() => m_area.OrNone()?.SetActive(false);
    protected override void OnDestroyed() => Life.Destroy(m_area);

    protected override void OnFrame()
    {
        if (!UiManager.InstanceExists || UiManager.Instance!.SceneImage.OrNone() is not { } image) return;
        if (m_area.Exists() && m_area.Transform.Parent != image.Transform) m_area.Transform.SetParent(image.Transform, keepWorld: false);
        m_ownCanvas.SetActive(false);
    }

    protected override void OnLateFrame()
    {
        if (UiOverlay3DHelper.SkipUpdate || m_area.OrNone() is not { ActiveInHierarchy: true }) return;
        m_markers.RemoveAll(static marker => !marker.IsActiveAndEnabled);
        for (int i = 0; i < m_markers.Count; i++)
        {
            var marker = m_markers[i];
            var own = marker.Target = ToArea(marker.Position);
            if (marker.GivesWay) RaiseAboveNearerMarkers(i);
            float step = LIFT_SPEED * Time.Delta;
            marker.Lift = Math.Clamp(marker.Target.Y - own.Y, marker.Lift - step, marker.Lift + step);
            Show(marker, own);
        }
    }

    static bool IsNearer(Vector3 a, Vector3 b) => a.Z != b.Z ? a.Z < b.Z : a.X < b.X;

    static void Show(WmMarker marker, Vector2 own) => marker.SceneObject.Rect!.AnchoredPosition = own + new Vector2(0, marker.Lift);

    /// Where a point of the map is seen, measured from the middle of the area.
    Vector2 ToArea(Vector3 world)
    {
        var seen = m_camera.ToViewport(world);
        return new Vector2(seen.X - 0.5f, seen.Y - 0.5f) * m_area.Rect!.Size;
    }

    void RaiseAboveNearerMarkers(int index)
    {
        var marker = m_markers[index];
        for (int i = 0; i < index; i++)
        {
            var other = m_markers[i];
            Vector2 room = (marker.m_content.Size + other.m_content.Size) / 2, distance = Vector2.Abs(marker.Target - other.Target);
            if (!other.GivesWay || !(distance.X < room.X && distance.Y < room.Y)) continue;
            marker.Target = marker.Target with { Y = other.Target.Y + room.Y + GAP };
            i = -1;         // the new place may collide with one that was passed already
        }
    }
}
