using Tarvenor.Core;
using Tarvenor.WorldMap.Geometry;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Data;

/// <summary>Turns the camera into tile rectangles: the visible one, for which sectors are loaded, and the larger one that
/// is requested from the server.</summary>
public sealed partial class WmViewportModel
{
    const int TOP_LEFT = 0, BOTTOM_LEFT = 1, BOTTOM_RIGHT = 2, TOP_RIGHT = 3;

    // A tile is drawn from its grid point towards smaller coordinates and stands above the ground plane, hence these margins.
    static readonly Vector3 s_securityBufferViewportCornerTopLeft = new(-2, 0, 0);
    static readonly Vector3 s_securityBufferViewportCornerBottomLeft = new(-2, 0, -2);
    static readonly Vector3 s_securityBufferViewportCornerBottomRight = new(-1, 0, -1);
    static readonly Vector3 s_securityBufferViewportCornerTopRight = new(0, 0, -1);
    static readonly Plane s_groundPlane = new(Vector3.UnitY, 0);

    readonly Vector3[] m_viewportCorners = new Vector3[4];
    readonly WmCullingLeftRightTest m_culling = new();
    readonly HashSet<uint> m_enabledPositions = [];
    WmRect m_visibleRect;
    WmRect m_visibleRectOnServer;
    float m_viewportBufferSize;
    int m_globalWidth;
    int m_globalHeight;

    [Inject] public WmSectorManagerModel SectorManagerModel { get; set; }
    [Inject] public WmVisibleRectOnServerChangedSignal VisibleRectOnServerChangedSignal { get; set; }

    public WmRect VisibleRect => m_visibleRect;

    /// <summary>The rectangle last requested from the server; empty before the first request and after `InvalidateVisibleServerRect`.</summary>
    public WmRect VisibleRectOnServer
    {
        get => m_visibleRectOnServer;
        set
        {
            if (value == m_visibleRectOnServer) return;
            m_visibleRectOnServer = value;
            VisibleRectOnServerChangedSignal.Dispatch();
        }
    }

    /// <summary>The buffer is the number of tiles requested beyond each side of the visible rectangle.</summary>
    public void Initialize(float viewportBufferSize, int globalWidth, int globalHeight)
    {
        m_viewportBufferSize = viewportBufferSize;
        m_globalWidth = globalWidth;
        m_globalHeight = globalHeight;
    }

    /// <summary>Looks only at the lower part of the screen if the vertical visibility is below 1.</summary>
    public void UpdateVisibleRect(Camera camera, float verticalVisibility = 1) => UpdateVisibleRect(
        HitGround(camera, 0, verticalVisibility), HitGround(camera, 0, 0), HitGround(camera, 1, 0), HitGround(camera, 1, verticalVisibility));

    /// <summary>Takes the points where the screen's corners meet the ground plane.</summary>
    public void UpdateVisibleRect(Vector3 topLeft, Vector3 bottomLeft, Vector3 bottomRight, Vector3 topRight)
    {
        m_viewportCorners[TOP_LEFT] = topLeft + s_securityBufferViewportCornerTopLeft;
        m_viewportCorners[BOTTOM_LEFT] = bottomLeft + s_securityBufferViewportCornerBottomLeft;
        m_viewportCorners[BOTTOM_RIGHT] = bottomRight + s_securityBufferViewportCornerBottomRight;
        m_viewportCorners[TOP_RIGHT] = topRight + s_securityBufferViewportCornerTopRight;

        int x = (int)MathF.Floor(m_viewportCorners[TOP_LEFT].X);
        int y = (int)MathF.Floor(m_viewportCorners[BOTTOM_LEFT].Z);
        m_visibleRect.Set(x, y, (int)MathF.Ceiling(m_viewportCorners[TOP_RIGHT].X) - x, (int)MathF.Ceiling(m_viewportCorners[TOP_RIGHT].Z) - y);
        m_culling.SetVisibleCorners(m_viewportCorners);
    }

    /// <summary>Top-left, bottom-left, bottom-right and top-right on the ground plane. The array is rewritten every frame.</summary>
    public Vector3[] GetViewportCorners() => m_viewportCorners;

    public bool IsVisible(int x, int z) => m_culling.IsVisible(x, z);
    public bool IsVisible(float x, float z, float maxDistance) => m_culling.IsVisible(x, z, maxDistance);

    /// <summary>The visible rectangle with the buffer on every side, moved or cut to lie within the map.</summary>
    public WmRect CalculateNewViewportRectOnServerByVisibleRect()
    {
        int x = Math.Max(0, (int)(m_visibleRect.X - m_viewportBufferSize));
        int y = Math.Max(0, (int)(m_visibleRect.Y - m_viewportBufferSize));
        int width = (int)(m_visibleRect.Width + 2 * m_viewportBufferSize);
        int height = (int)(m_visibleRect.Height + 2 * m_viewportBufferSize);
        return new(x, y, Math.Min(width, m_globalWidth - x), Math.Min(height, m_globalHeight - y));
    }

    /// <summary>Makes the next viewport update a full request. Raises no signal.</summary>
    public void InvalidateVisibleServerRect() => m_visibleRectOnServer = WmRect.Empty;

    /// <summary>Records whether a sector's renderer currently draws the tile.</summary>
    public void MarkPositionEnabled(uint globalIndex, bool enabled)
    {
        if (enabled) m_enabledPositions.Add(globalIndex);
        else m_enabledPositions.Remove(globalIndex);
    }

    public void MarkPositionEnabled(IntVector2 position, bool enabled) => MarkPositionEnabled(GetGlobalIndex(position.x, position.y), enabled);
    public void ClearEnabledPositions() => m_enabledPositions.Clear();
    public bool IsPositionEnabled(uint globalIndex) => m_enabledPositions.Contains(globalIndex);
    public bool IsPositionEnabled(int x, int z) => IsPositionEnabled(GetGlobalIndex(x, z));
    public bool IsPositionEnabled(IntVector2 position) => IsPositionEnabled(position.x, position.y);

    uint GetGlobalIndex(int x, int y) => SectorManagerModel.GetGlobalIndexByGlobalCoords(x, y);

    static Vector3 HitGround(Camera camera, float u, float v)
    {
        var ray = camera.ViewportRay(u, v);
        return ray.Meets(s_groundPlane, out float distance) ? ray.At(distance) : Vector3.Zero;
    }
}
