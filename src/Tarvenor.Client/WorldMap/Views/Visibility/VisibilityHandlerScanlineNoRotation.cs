using Tarvenor.WorldMap.Geometry;
using static Tarvenor.WorldMap.Views.WmCullingScanlineNoRotation;

namespace Tarvenor.WorldMap.Views;

/// <summary>Draws the tiles between the left and right edge of a view that looks north.</summary>
public sealed class VisibilityHandlerScanlineNoRotation(WmRect gridRect, VisibilityHandler.Callbacks callbacks)
    : VisibilityHandler(gridRect, callbacks, new WmCullingScanlineNoRotation())
{
    protected override void Update(WmRect next)
    {
        DisableOldRect(next);
        var edges = (WmCullingScanlineNoRotation)Culling;
        for (int y = next.Y; y < next.Y2; y++) ScanRow(next, y, edges.GetX(y, ViewPortEdge.Left), edges.GetX(y + 1, ViewPortEdge.Right));
    }
}
