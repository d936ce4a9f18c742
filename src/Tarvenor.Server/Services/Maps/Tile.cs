using Tarvenor.Rules;
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Maps;

/// <summary>A position on the world map.</summary>
public readonly record struct Tile(int X, int Y)
{
    /// <summary>Refuses a request that names no tile or one outside the world.</summary>
    public static Tile Of(Shr.Coordinates? coordinates) =>
        coordinates != null && WorldTiles.Contains(coordinates.x, coordinates.y) ? new(coordinates.x, coordinates.y) : throw Refusal.UnknownId();

    public Shr.Coordinates ToMessage() => new() { x = X, y = Y };
    public double DistanceTo(Tile other) => double.Hypot(X - other.X, Y - other.Y);

    /// <summary>Returns the square that extends by this many tiles in each direction.</summary>
    public TileArea Around(int radius) => new(X - radius, Y - radius, X + radius, Y + radius);

    /// <summary>Returns the square with this tile as its lower left corner.</summary>
    public TileArea Square(int size) => new(X, Y, X + size - 1, Y + size - 1);
}
