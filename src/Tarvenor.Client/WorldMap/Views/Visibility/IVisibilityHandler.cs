using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Views;

/// Decides which tiles of a sector are drawn. All coordinates are local to the sector.
public interface IVisibilityHandler
{
    WmRect CurrentRect { get; }

    void DisableRenderers(WmRect rect);
    /// Disables every tile, so that the next update runs in full.
    void ForceClear();
    /// False if the part of the rectangle inside the sector is the same as last time; nothing changes then.
    bool UpdateVisibility(WmRect rect, Vector3[] corners);
}
