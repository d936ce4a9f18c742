using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Views;

/// <summary>Draws something over the visible tiles, and rebuilds it when other tiles become visible.</summary>
public interface ICellOverlayRenderer
{
    void OnVisibleRectChanged(WmRect rect);
}
