using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// <summary>Converts between rectangles and the wire's viewports. The wire's maxima are the last column and row, so both sides use
/// rectangles that are one tile narrower and lower than the tiles they stand for.</summary>
public static class MapViewports
{
    public static Req.MapViewport ToMessage(WmRect rect) => new() { minX = rect.X, minY = rect.Y, maxX = rect.X2, maxY = rect.Y2, zoomLevel = 1 };

    public static WmRect ToRect(Req.MapViewport? viewport) =>
        viewport == null ? WmRect.Empty : WmRect.CreateRectByCoords(viewport.minX, viewport.minY, viewport.maxX, viewport.maxY);
}
