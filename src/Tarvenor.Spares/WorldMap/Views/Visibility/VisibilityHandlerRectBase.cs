using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Views;

/// <summary>Draws the whole visible rectangle, and builds it anew whenever it changes.</summary>
public class VisibilityHandlerRectBase(WmRect gridRect, VisibilityHandler.Callbacks callbacks)
    : VisibilityHandler(gridRect, callbacks, new WmCullingLeftRightTest())
{
    protected override void Update(WmRect next)
    {
        DisableRenderers(CurrentRect);
        EnableRenderers(next);
    }

    protected void EnableRenderers(WmRect rect)
    {
        for (int y = rect.Y; y < rect.Y2; y++) UpdateRow(rect, y, rect.X, rect.X2);
    }
}
