using Tarvenor.Rules;

namespace Tarvenor.Server.Services.Maps;

/// A rectangle of tiles. The maxima are included, as on the wire.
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

    /// A negative margin shrinks the area.
    public TileArea Grown(int margin) => new(MinX - margin, MinY - margin, MaxX + margin, MaxY + margin);

    public Tile RandomTile(Random dice) => new(dice.Next(MinX, MaxX + 1), dice.Next(MinY, MaxY + 1));

    public IEnumerable<Tile> Tiles()
    {
        for (int y = MinY; y <= MaxY; y++)
            for (int x = MinX; x <= MaxX; x++) yield return new(x, y);
    }
}
