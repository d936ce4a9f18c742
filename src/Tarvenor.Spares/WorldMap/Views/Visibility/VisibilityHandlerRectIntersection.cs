using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Views;

/// <summary>Draws the strips that come into view whole, and tests each tile that was in the rectangle before.</summary>
public sealed class VisibilityHandlerRectIntersection(WmRect gridRect, VisibilityHandler.Callbacks callbacks) : VisibilityHandlerRectBase(gridRect, callbacks)
{
    protected override void Update(WmRect next)
    {
        DisableOldRect(next);
        var kept = next;
        kept.Intersect(CurrentRect);
        for (int y = kept.Y; y < kept.Y2; y++)
            for (int x = kept.X; x < kept.X2; x++) Test(x, y);
        foreach (var strip in WmRect.AWithoutB(next, CurrentRect)) EnableRenderers(strip);
    }

    void Test(int x, int y)
    {
        int index = Positions.GetPositionIndexCb(x, y);
        if (((WmCullingLeftRightTest)Culling).IsVisible(x, y)) Positions.EnablePositionCb(index);
        else Positions.DisablePositionCb(index);
    }
}
