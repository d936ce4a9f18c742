using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Views;

/// <summary>Tracks the visible rectangle of a sector; subclasses choose the tiles within it.</summary>
public abstract class VisibilityHandler(WmRect gridRect, VisibilityHandler.Callbacks callbacks, WmCullingBase culling) : IVisibilityHandler
{
    public delegate void EnablePosition(int index);
    public delegate void DisablePosition(int index);
    public delegate int GetPositionIndex(int x, int y);
    /// <summary>One row of position indices from `start` up to `end`: those from `visibleStart` up to `visibleEnd` are enabled, the others disabled.</summary>
    public delegate void UpdateScanline(int start, int visibleStart, int visibleEnd, int end);

    public sealed record Callbacks(
        EnablePosition EnablePositionCb, DisablePosition DisablePositionCb, GetPositionIndex GetPositionIndexCb, UpdateScanline UpdateScanlineCb);

    public WmRect CurrentRect { get; private set; }

    protected Callbacks Positions => callbacks;
    protected WmCullingBase Culling => culling;

    public bool UpdateVisibility(WmRect rect, Vector3[] corners)
    {
        culling.SetVisibleCorners(corners);
        rect.Intersect(gridRect);
        if (rect == CurrentRect) return false;
        Update(rect);
        CurrentRect = rect;
        return true;
    }

    public void DisableRenderers(WmRect rect)
    {
        for (int y = rect.Y; y < rect.Y2; y++) UpdateRow(rect, y, rect.X2, rect.X2);
    }

    public void ForceClear()
    {
        DisableRenderers(CurrentRect);
        CurrentRect = WmRect.Empty;
    }

    /// <summary>Called while CurrentRect is still the previous rectangle.</summary>
    protected abstract void Update(WmRect next);

    /// <summary>Disables what the current rectangle has and the next one lacks.
    /// Works row by row, since a list of strips would be allocated in each call.</summary>
    protected void DisableOldRect(WmRect next)
    {
        var current = CurrentRect;
        for (int y = current.Y; y < current.Y2; y++)
        {
            bool isKept = y >= next.Y && y < next.Y2;
            int keptFrom = isKept ? Math.Clamp(next.X, current.X, current.X2) : current.X2, keptTo = Math.Clamp(next.X2, keptFrom, current.X2);
            DisableRenderers(WmRect.CreateRectByCoords(current.X, y, keptFrom, y + 1));
            DisableRenderers(WmRect.CreateRectByCoords(keptTo, y, current.X2, y + 1));
        }
    }

    /// <summary>Enables the columns from `from` up to `to` in one row of the rectangle, and disables the rest of that row.</summary>
    protected void UpdateRow(WmRect rect, int y, int from, int to)
    {
        if (rect.IsEmpty) return;
        int row = callbacks.GetPositionIndexCb(0, y);
        callbacks.UpdateScanlineCb(row + rect.X, row + Math.Clamp(from, rect.X, rect.X2), row + Math.Clamp(to, rect.X, rect.X2), row + rect.X2);
    }

    /// <summary>The same between the view's edges, with a margin of one tile. The rectangle's last column always stays disabled.</summary>
    protected void ScanRow(WmRect rect, int y, float left, float right) =>
        UpdateRow(rect, y, (int)(left - 1), (int)MathF.Min(MathF.Ceiling(right) + 1, rect.X2 - 1));
}
