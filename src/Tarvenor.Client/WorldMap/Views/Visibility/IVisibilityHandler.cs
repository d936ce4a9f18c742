using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Views;

/// <summary>Decides which tiles of a sector are drawn. All coordinates are local to the sector.</summary>
public interface IVisibilityHandler
{
    WmRect CurrentRect { get; }

    void DisableRenderers(WmRect rect);
    /// <summary>Disables every tile, so that the next update runs in full.</summary>
    void ForceClear();
    /// <summary>False if the part of the rectangle inside the sector is the same as last time; nothing changes then.</summary>
    bool UpdateVisibility(WmRect rect, Vector3[] corners);
}
