using System.Globalization;
using Tarvenor.Core;

namespace Tarvenor.WorldMap.Geometry;

/// <summary>A rectangle of tiles. It covers the columns X to X2 - 1 and the rows Y to Y2 - 1; its size is never negative.</summary>
public struct WmRect : IEquatable<WmRect>
{
    public enum RectEdge { MinX, MaxX, MinY, MaxY }

    public static readonly WmRect Empty;

    int m_width;
    int m_height;
    public int X;
    public int Y;

    /// <summary>A negative size gives Empty: the position is dropped as well.</summary>
    public WmRect(int x, int y, int width, int height) => Set(x, y, width, height);

    /// <summary>Writing a negative value has no effect.</summary>
    public int Width { readonly get => m_width; set => SetSize(value, m_height); }
    /// <summary>Writing a negative value has no effect.</summary>
    public int Height { readonly get => m_height; set => SetSize(m_width, value); }
    public readonly int X2 => X + m_width;
    public readonly int Y2 => Y + m_height;
    public readonly bool IsEmpty => m_width == 0 || m_height == 0;

    public static WmRect CreateRectByCoords(int x, int y, int x2, int y2) => new(x, y, x2 - x, y2 - y);

    public static bool operator ==(WmRect a, WmRect b) => a.Equals(b);
    public static bool operator !=(WmRect a, WmRect b) => !a.Equals(b);
    public static bool operator >=(WmRect a, WmRect b) => a.Contains(b);
    public static bool operator <=(WmRect a, WmRect b) => a.IsSubsetOf(b);
    public static WmRect operator -(WmRect rect, Vector2 offset) => new((int)(rect.X - offset.X), (int)(rect.Y - offset.Y), rect.m_width, rect.m_height);
    public static WmRect operator -(WmRect rect, IntVector2 offset) => new(rect.X - offset.x, rect.Y - offset.y, rect.m_width, rect.m_height);

    /// <summary>Returns false and changes nothing if a size is negative.</summary>
    public bool Set(int x, int y, int width, int height)
    {
        if (!SetSize(width, height)) return false;
        SetPos(x, y);
        return true;
    }

    public void SetPos(int x, int y)
    {
        X = x;
        Y = y;
    }

    /// <summary>Returns false and changes nothing if a size is negative.</summary>
    public bool SetSize(int width, int height)
    {
        if (width < 0 || height < 0) return false;
        m_width = width;
        m_height = height;
        return true;
    }

    /// <summary>Like SetSize, but clamps negative sizes to 0.</summary>
    public void Resize(int width, int height) => SetSize(Math.Max(0, width), Math.Max(0, height));

    /// <summary>Grows the rectangle on all sides. Returns false and changes nothing if a border is negative.</summary>
    public bool AddBorder(int x, int y) => x >= 0 && y >= 0 && Set(X - x, Y - y, m_width + 2 * x, m_height + 2 * y);

    /// <summary>A copy whose far edges have moved inwards.</summary>
    public readonly WmRect CreateShrinkedInstance(int horizontal, int vertical) => new(X, Y, m_width - horizontal, m_height - vertical);

    public readonly bool Intersects(IntVector2 point) => Intersects(point.x, point.y);
    public readonly bool Intersects(int x, int y) => X <= x && x < X2 && Y <= y && y < Y2;
    /// <summary>Rectangles that only share an edge do not intersect.</summary>
    public readonly bool Intersects(WmRect other) => other.X < X2 && X < other.X2 && other.Y < Y2 && Y < other.Y2;
    public readonly bool Contains(WmRect other) => other.X >= X && other.X2 <= X2 && other.Y >= Y && other.Y2 <= Y2;
    public readonly bool IsSubsetOf(WmRect other) => other.Contains(this);

    /// <summary>The destination may be one of the inputs. Disjoint inputs give a rectangle without area that keeps a position.</summary>
    public static void Intersection(ref WmRect dst, in WmRect first, in WmRect second)
    {
        var x = Math.Max(first.X, second.X);
        var y = Math.Max(first.Y, second.Y);
        dst = new(x, y, Math.Max(0, Math.Min(first.X2, second.X2) - x), Math.Max(0, Math.Min(first.Y2, second.Y2) - y));
    }

    public void Intersect(WmRect other) => Intersection(ref this, this, other);
    public void SetIntersection(in WmRect first, in WmRect second) => Intersection(ref this, first, second);

    /// <summary>Becomes the bounding rectangle of both. A rectangle without area counts with its position.</summary>
    public void Merge(WmRect other) =>
        this = CreateRectByCoords(Math.Min(X, other.X), Math.Min(Y, other.Y), Math.Max(X2, other.X2), Math.Max(Y2, other.Y2));

    /// <summary>True if the segment lies inside the rectangle or meets the outline through its outermost tiles.</summary>
    public readonly bool LineIntersects(Vector2 start, Vector2 end)
    {
        var box = LineUtils.GetBoundingBox(start, end);
        if (!Intersects(box)) return false;
        if (Contains(box)) return true;

        Vector2 lowerLeft = new(X, Y), lowerRight = new(X2 - 1, Y), upperLeft = new(X, Y2 - 1), upperRight = new(X2 - 1, Y2 - 1);
        return LineUtils.DoLinesIntersect(start, end, lowerLeft, lowerRight)
            || LineUtils.DoLinesIntersect(start, end, lowerLeft, upperLeft)
            || LineUtils.DoLinesIntersect(start, end, upperLeft, upperRight)
            || LineUtils.DoLinesIntersect(start, end, lowerRight, upperRight);
    }

    /// <summary>The part of a outside b, as up to four strips that do not overlap:
    /// the rows before b, the rows after it, then the columns before and after it.</summary>
    public static WmRect[] AWithoutB(WmRect a, WmRect b)
    {
        b.Intersect(a);
        if (b.IsEmpty) return [a];

        Span<WmRect> strips = stackalloc WmRect[4];
        var count = 0;
        foreach (var edge in (ReadOnlySpan<RectEdge>)[RectEdge.MaxY, RectEdge.MinY, RectEdge.MaxX, RectEdge.MinX])
        {
            var strip = RectBetween(a, b, out a, edge);
            if (!strip.IsEmpty) strips[count++] = strip;
        }
        return strips[..count].ToArray();
    }

    /// <summary>Returns the part of the outer rectangle that lies beyond the inner one, seen from the given edge.</summary>
    static WmRect RectBetween(WmRect outer, WmRect inner, out WmRect remainder, RectEdge edge)
    {
        var amount = edge switch
        {
            RectEdge.MinX => inner.X2 - outer.X,
            RectEdge.MaxX => outer.X2 - inner.X,
            RectEdge.MinY => inner.Y2 - outer.Y,
            _ => outer.Y2 - inner.Y,
        };
        RectDivide(outer, out var slice, out remainder, amount, edge);
        return slice;
    }

    /// <summary>Cuts a band of the given thickness off one edge: the band is the remainder, the rest is the slice.</summary>
    static void RectDivide(WmRect source, out WmRect slice, out WmRect remainder, int amount, RectEdge edge)
    {
        int x = source.X, y = source.Y, width = source.m_width, height = source.m_height;
        (remainder, slice) = edge switch
        {
            RectEdge.MinX => (new WmRect(x, y, amount, height), new WmRect(x + amount, y, width - amount, height)),
            RectEdge.MaxX => (new WmRect(source.X2 - amount, y, amount, height), new WmRect(x, y, width - amount, height)),
            RectEdge.MinY => (new WmRect(x, y, width, amount), new WmRect(x, y + amount, width, height - amount)),
            _ => (new WmRect(x, source.Y2 - amount, width, amount), new WmRect(x, y, width, height - amount)),
        };
    }

    public readonly bool Equals(WmRect other) => m_width == other.m_width && m_height == other.m_height && X == other.X && Y == other.Y;
    public override readonly bool Equals(object? obj) => obj is WmRect other && Equals(other);
    public override readonly int GetHashCode() => unchecked((((((m_width * 397) ^ m_height) * 397) ^ X) * 397) ^ Y);
    public override readonly string ToString() => string.Format(CultureInfo.InvariantCulture, "X1 {0}, Y1 {1}, X2 {2}, Y2 {3}", X, Y, X2, Y2);
}
