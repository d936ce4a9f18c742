namespace Tarvenor.Engine;

/// <summary>Positions the parts of a slider or scrollbar along their track, and converts pointer positions to values.</summary>
static class Track
{
    /// <summary>Sets the anchors of a part from one fraction of the track to another.</summary>
    public static void Place(RectTransform? part, Direction direction, float from, float to)
    {
        if (!part.Exists()) return;
        if (direction is Direction.RightToLeft or Direction.TopToBottom) (from, to) = (1 - to, 1 - from);
        bool upright = IsUpright(direction);
        Vector2 min = part!.AnchorMin, max = part.AnchorMax;
        part.Hang(upright ? new(min.X, from) : new(from, min.Y), upright ? new(max.X, to) : new(to, max.Y), part.Pivot, part.AnchoredPosition, part.SizeDelta);
    }

    /// <summary>Returns the pointer's position along the track as a fraction, corrected by the grip offset.</summary>
    public static float ShareAt(RectTransform way, Direction direction, PointerEvent e, float grip)
    {
        if (!Rects.ScreenToLocal(way, e.Position, e.Camera, out var local)) return float.NaN;
        var room = way.Rect;
        float share = IsUpright(direction) ? (local.Y - grip - room.Y) / room.Height : (local.X - grip - room.X) / room.Width;
        return direction is Direction.RightToLeft or Direction.TopToBottom ? 1 - share : share;
    }

    /// <summary>Returns the pointer's offset from the centre of a part, or null if it is not over the part.</summary>
    public static float? Grip(RectTransform? part, Direction direction, PointerEvent e)
    {
        if (!part.Exists() || !Rects.ScreenToLocal(part!, e.Position, e.Camera, out var local) || !part!.Rect.Contains(local)) return null;
        var off = local - part.Rect.Center;
        return IsUpright(direction) ? off.Y : off.X;
    }

    public static bool IsUpright(Direction direction) => direction >= Direction.BottomToTop;
}
