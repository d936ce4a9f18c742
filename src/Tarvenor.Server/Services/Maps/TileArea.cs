using Tarvenor.Rules;

namespace Tarvenor.Server.Services.Maps;

/// <summary>A rectangle of tiles. The maximum coordinates are inclusive, as in the messages.</summary>
public readonly record struct TileArea(int MinX, int MinY, int MaxX, int MaxY)
{
    public static readonly TileArea World = new(0, 0, WorldLayout.Side - 1, WorldLayout.Side - 1);

    public bool IsEmpty => MaxX < MinX || MaxY < MinY;
    public Tile LowerLeft => new(MinX, MinY);
    public Tile UpperRight => new(MaxX, MaxY);

    public bool Contains(Tile tile) => tile.X >= MinX && tile.X <= MaxX && tile.Y >= MinY && tile.Y <= MaxY;
    public bool Intersects(TileArea other) => !Intersection(other).IsEmpty;

    public TileArea Intersection(TileArea other) =>
        new(Math.Max(MinX, other.MinX), Math.Max(MinY, other.MinY), Math.Min(MaxX, other.MaxX), Math.Min(MaxY, other.MaxY));

    /// <summary>True if the straight line between the centres of two tiles crosses the area.</summary>
    public bool IsCrossedBy(Tile from, Tile to)
    {
        // The section of the line within the area's bounds, for each axis, as fractions of its length. The line crosses the area if both sections overlap.
        var (startX, endX) = Inside(from.X, to.X, MinX, MaxX);
        var (startY, endY) = Inside(from.Y, to.Y, MinY, MaxY);
        return !IsEmpty && Math.Max(0, Math.Max(startX, startY)) <= Math.Min(1, Math.Min(endX, endY));

        static (double Start, double End) Inside(int from, int to, int min, int max)
        {
            double first = min - 0.5 - from, last = max + 0.5 - from;
            int way = to - from;
            if (way == 0) return first <= 0 && last >= 0 ? (0, 1) : (1, 0);
            return way > 0 ? (first / way, last / way) : (last / way, first / way);
        }
    }

    /// <summary>A negative margin shrinks the area.</summary>
    public TileArea Grown(int margin) => new(MinX - margin, MinY - margin, MaxX + margin, MaxY + margin);

    public Tile RandomTile(Random dice) => new(dice.Next(MinX, MaxX + 1), dice.Next(MinY, MaxY + 1));

    public IEnumerable<Tile> Tiles()
    {
        for (int y = MinY; y <= MaxY; y++)
            for (int x = MinX; x <= MaxX; x++) yield return new(x, y);
    }
}
