using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Views;

/// Draws something over the visible tiles, and rebuilds it when other tiles become visible.
public interface ICellOverlayRenderer
{
    void OnVisibleRectChanged(WmRect rect);
}
