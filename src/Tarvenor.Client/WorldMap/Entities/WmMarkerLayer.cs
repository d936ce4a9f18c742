using System.Runtime.InteropServices;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Overlays3D;

namespace Tarvenor.WorldMap.Entities;

/// The rectangle that holds the map's markers. It is part of the interface and not of the 3D picture, so that names stay sharp when the picture
/// is drawn at a lower resolution. It moves onto the scene image if there is one; a map that is opened alone keeps it on a canvas of its own.
/// Markers that would cover each other are stacked: the farther one moves up, but never so far that it loses its thing.
[LateOrder(40)]
public sealed class WmMarkerLayer : Component
{
    /// In units of the interface, and such units per second.
    const float GAP = 2, MAX_LIFT = 80, LIFT_SPEED = 300;

    /// From the nearest to the farthest.
    readonly List<WmMarker> m_markers = [];
    /// Where the markers that were handled so far in this frame want to be.
    readonly List<(Vector2 Centre, Vector2 HalfSize)> m_taken = [];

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

    /// The nearest pin of a march at a point of the screen.
    internal WmMarchSign? MarchSignAt(Vector2 screenPoint)
    {
        foreach (var marker in m_markers)
            if (marker is WmMarchSign sign && sign.Contains(screenPoint)) return sign;
        return null;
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
        m_taken.Clear();
        float step = LIFT_SPEED * Time.Delta;
        foreach (var marker in m_markers)
        {
            var own = ToArea(marker.Position);
            float lift = marker.GivesWay ? TakePlace(own, marker.m_content.Size / 2) : 0;
            marker.Lift = Math.Clamp(lift, marker.Lift - step, marker.Lift + step);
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

    /// Returns how far above its own point a marker finds room. One that finds none stays at its point.
    float TakePlace(Vector2 own, Vector2 halfSize)
    {
        var centre = own;
        while (centre.Y - own.Y <= MAX_LIFT && TopOfObstacle(centre, halfSize) is { } top) centre.Y = top + halfSize.Y + GAP;
        if (centre.Y - own.Y > MAX_LIFT) centre = own;
        m_taken.Add((centre, halfSize));
        return centre.Y - own.Y;
    }

    /// Searches from the end, where the marker's neighbours are.
    float? TopOfObstacle(Vector2 centre, Vector2 halfSize)
    {
        var taken = CollectionsMarshal.AsSpan(m_taken);
        for (int i = taken.Length - 1; i >= 0; i--)
        {
            Vector2 room = halfSize + taken[i].HalfSize, distance = Vector2.Abs(centre - taken[i].Centre);
            if (distance.Y < room.Y && distance.X < room.X) return taken[i].Centre.Y + taken[i].HalfSize.Y;
        }
        return null;
    }
}
