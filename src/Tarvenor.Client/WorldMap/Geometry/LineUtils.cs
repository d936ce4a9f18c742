namespace Tarvenor.WorldMap.Geometry;

/// <summary>Helpers for lines and segments in the plane of the map.</summary>
public static class LineUtils
{
    public const float EPSILON = 0.01f;

    public static float CrossProduct(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    /// <summary>True if the point lies to the left of the line through `origin`, seen along the direction.</summary>
    public static bool IsLeft(Vector2 origin, Vector2 direction, Vector2 point) => CrossProduct(direction, point - origin) > 0;

    /// <summary>The point of the infinite line that is nearest to the given one. The line must have a length.</summary>
    public static Vector2 GetProjectedPointOnLineFast(Vector2 start, Vector2 end, Vector2 point)
    {
        var way = end - start;
        return start + way * (Vector2.Dot(way, point - start) / way.LengthSquared());
    }

    /// <summary>The compass heading of a direction in degrees, clockwise from +y.</summary>
    public static float AngleToY360(Vector2 direction)
    {
        var angle = float.RadiansToDegrees(MathF.Atan2(direction.X, direction.Y));
        return angle < 0 ? angle + 360 : angle;
    }

    /// <summary>The angle of a direction in degrees, clockwise from +x.</summary>
    public static float AngleToX360(Vector2 direction)
    {
        var angle = float.RadiansToDegrees(MathF.Atan2(-direction.Y, direction.X));
        return angle < 0 ? angle + 360 : angle;
    }

    /// <summary>The turn from one direction to another about an axis, in degrees. Equal directions give 180 and opposite ones 0.</summary>
    public static float Angle360(Vector3 from, Vector3 to, Vector3 axis)
    {
        var cross = Vector3.Cross(from, to);
        var angle = float.RadiansToDegrees(MathF.Atan2(cross.Length(), Vector3.Dot(from, to)));
        return ((Vector3.Dot(axis, cross) < 0 ? -angle : angle) + 180) % 360;
    }

    /// <summary>The tiles that a segment spans, at least one in each direction.</summary>
    public static WmRect GetBoundingBox(Vector2 start, Vector2 end)
    {
        Vector2 min = Vector2.Min(start, end), max = Vector2.Max(start, end);
        int x = (int)min.X, y = (int)min.Y;
        return new(x, y, Math.Max(1, (int)MathF.Ceiling(max.X) - x), Math.Max(1, (int)MathF.Ceiling(max.Y) - y));
    }

    /// <summary>Each line must run from its lower to its upper corner.</summary>
    public static bool DoBoundingBoxesIntersect(Vector2 start1, Vector2 end1, Vector2 start2, Vector2 end2) =>
        start1.X <= end2.X && end1.X >= start2.X && start1.Y <= end2.Y && end1.Y >= start2.Y;

    public static bool IsPointOnLine(Vector2 start, Vector2 end, Vector2 point) => MathF.Abs(CrossProduct(end - start, point - start)) < EPSILON;

    public static bool IsPointRightOfLine(Vector2 start, Vector2 end, Vector2 point) => CrossProduct(end - start, point - start) < 0;

    /// <summary>True if the segment touches or crosses the infinite line.</summary>
    public static bool LineSegmentTouchesOrCrossesLine(Vector2 lineStart, Vector2 lineEnd, Vector2 segmentStart, Vector2 segmentEnd) =>
        IsPointOnLine(lineStart, lineEnd, segmentStart)
        || IsPointOnLine(lineStart, lineEnd, segmentEnd)
        || IsPointRightOfLine(lineStart, lineEnd, segmentStart) != IsPointRightOfLine(lineStart, lineEnd, segmentEnd);

    /// <summary>Segments on one line count as intersecting even if they lie apart: compare their bounding boxes first.</summary>
    public static bool DoLinesIntersect(Vector2 start1, Vector2 end1, Vector2 start2, Vector2 end2) =>
        LineSegmentTouchesOrCrossesLine(start1, end1, start2, end2) && LineSegmentTouchesOrCrossesLine(start2, end2, start1, end1);
}
