using System.Runtime.InteropServices;
using Tarvenor.Core;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Overlays3D;

namespace Tarvenor.WorldMap.Entities;

/// <summary>The rectangle that holds the map's markers. It is part of the interface and not of the 3D picture, so that names stay sharp when the picture
/// is drawn at a lower resolution. It moves onto the scene image if there is one; a map that is opened alone keeps it on a canvas of its own.
/// Markers that would cover each other are stacked: the farther one moves up, but never so far that it loses its thing. Before that, names that need not be
/// read give way, also to the things of other markers.</summary>
[LateOrder(40)]
public sealed class WmMarkerLayer : Component
{
    /// <summary>In units of the interface, and such units per second.</summary>
    const float GAP = 2, MAX_LIFT = 80, LIFT_SPEED = 300;
    /// <summary>How far below its marker the middle of a thing is seen, and half its size, in widths of a tile.</summary>
    const float THING_BELOW = 0.8f, THING_HALF = 0.4f;

    /// <summary>From the nearest to the farthest.</summary>
    readonly List<WmMarker> m_markers = [];
    /// <summary>Where the markers that were handled so far in this frame want to be.</summary>
    readonly List<(Vector2 Centre, Vector2 HalfSize)> m_taken = [];
    /// <summary>What each marker belongs to, in the same order.</summary>
    readonly List<(Vector2 Centre, Vector2 HalfSize)> m_things = [];

    [Authored] Camera m_camera;
    [Authored] SceneObject m_ownCanvas, m_area;

    /// <summary>The parent of all markers.</summary>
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

    /// <summary>Also takes a marker that has moved. One that is switched off leaves by itself.</summary>
    internal void Add(WmMarker marker)
    {
        m_markers.Remove(marker);
        int at = 0;
        while (at < m_markers.Count && IsNearer(m_markers[at].Position, marker.Position)) at++;
        m_markers.Insert(at, marker);
        Show(marker, ToArea(marker.Position));
    }

    /// <summary>The nearest pin of a march at a point of the screen.</summary>
    internal WmMarchSign? MarchSignAt(Vector2 screenPoint)
    {
        foreach (var marker in m_markers)
            if (marker is WmMarchSign sign && sign.Contains(screenPoint)) return sign;
        return null;
    }

    /// <summary>The tile of the thing whose name or level lies at a point of the screen.</summary>
    internal IntVector2? NamedTileAt(Vector2 screenPoint)
    {
        foreach (var marker in m_markers)
            if (marker.Tile != null && marker.Contains(screenPoint)) return marker.Tile;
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
        FindThings();
        float step = LIFT_SPEED * Time.Delta;
        for (int i = 0; i < m_markers.Count; i++)
        {
            var marker = m_markers[i];
            var own = ToArea(marker.Position);
            if (marker.Shortening is { } plate) plate.IsShort = CoversNeighbours(i, own, marker.m_content.Size.X + (plate.IsShort ? plate.SparedWidth : 0));
            float lift = marker.GivesWay ? TakePlace(own, marker.m_content.Size / 2) : 0;
            marker.Lift = Math.Clamp(lift, marker.Lift - step, marker.Lift + step);
            Show(marker, own);
        }
    }

    static bool IsNearer(Vector3 a, Vector3 b) => a.Z != b.Z ? a.Z < b.Z : a.X < b.X;

    static void Show(WmMarker marker, Vector2 own) => marker.SceneObject.Rect!.AnchoredPosition = own + new Vector2(0, marker.Lift);

    /// <summary>Where a point of the map is seen, measured from the middle of the area.</summary>
    Vector2 ToArea(Vector3 world)
    {
        var seen = m_camera.ToViewport(world);
        return new Vector2(seen.X - 0.5f, seen.Y - 0.5f) * m_area.Rect!.Size;
    }

    void FindThings()
    {
        m_things.Clear();
        foreach (var marker in m_markers)
        {
            var own = ToArea(marker.Position);
            float tile = ToArea(marker.Position + Vector3.UnitX).X - own.X;
            m_things.Add((own - new Vector2(0, THING_BELOW * tile), marker.GivesWay ? new(THING_HALF * tile) : default));
        }
    }

    bool CoversNeighbours(int marker, Vector2 own, float width)
    {
        var halfSize = new Vector2(width, WmPlate.Height) / 2;
        for (int i = 0; i < m_things.Count; i++)
            if (i != marker && Overlap(own, halfSize, m_things[i])) return true;
        return TopOfObstacle(own, halfSize) != null;
    }

    static bool Overlap(Vector2 centre, Vector2 halfSize, (Vector2 Centre, Vector2 HalfSize) other)
    {
        Vector2 room = halfSize + other.HalfSize, distance = Vector2.Abs(centre - other.Centre);
        return distance.Y < room.Y && distance.X < room.X;
    }

    /// <summary>Returns how far above its own point a marker finds room. One that finds none stays at its point.</summary>
    float TakePlace(Vector2 own, Vector2 halfSize)
    {
        var centre = own;
        while (centre.Y - own.Y <= MAX_LIFT && TopOfObstacle(centre, halfSize) is { } top) centre.Y = top + halfSize.Y + GAP;
        if (centre.Y - own.Y > MAX_LIFT) centre = own;
        m_taken.Add((centre, halfSize));
        return centre.Y - own.Y;
    }

    /// <summary>Searches from the end, where the marker's neighbours are.</summary>
    float? TopOfObstacle(Vector2 centre, Vector2 halfSize)
    {
        var taken = CollectionsMarshal.AsSpan(m_taken);
        for (int i = taken.Length - 1; i >= 0; i--)
            if (Overlap(centre, halfSize, taken[i])) return taken[i].Centre.Y + taken[i].HalfSize.Y;
        return null;
    }
}
