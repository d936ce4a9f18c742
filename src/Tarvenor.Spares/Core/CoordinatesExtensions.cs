namespace Tarvenor.Core;

/// Places of the wire as places of the client.
public static class CoordinatesExtensions
{
    public static IntVector2 ToIntVector2(this Shr.Coordinates coordinates) => new(coordinates.x, coordinates.y);
}
