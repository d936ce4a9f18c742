/*
 * Walks the rows of the new visible rectangle and hands ScanRow the x range between the view's
 * left and right outline, each of which changes edge at its outermost corner.
 */
using Tarvenor.WorldMap.Geometry;
using static Tarvenor.WorldMap.Views.WmCullingScanline;

namespace Tarvenor.WorldMap.Views;

/// <summary>Draws the tiles within all four edges of a turned view.</summary>
public sealed class VisibilityHandlerScanline(WmRect gridRect, VisibilityHandler.Callbacks callbacks)
    : VisibilityHandler(gridRect, callbacks, new WmCullingScanline())
{
    protected override void Update(WmRect next)
    {
        DisableOldRect(next);
        var edges = (WmCullingScanline)Culling;
        int leftCornerRow = (int)edges.GetY(next.X, ViewPortEdge.Left), rightCornerRow = (int)edges.GetY(next.X2, ViewPortEdge.Top);
        for (int y = next.Y; y < next.Y2; y++)
        {
            // With the left corner in row 12, row 11 is bounded by Bottom and row 12 by Left.
            var left = y < leftCornerRow ? ViewPortEdge.Bottom : ViewPortEdge.Left;
            var right = y >= rightCornerRow ? ViewPortEdge.Top : ViewPortEdge.Right;
            ScanRow(next, y, edges.GetX(y, left), edges.GetX(y + 1, right));
        }
    }
}
