namespace Tarvenor.Core;

/// <summary>Places of the wire as places of the client.</summary>
public static class CoordinatesExtensions
{
    public static IntVector2 ToIntVector2(this Shr.Coordinates coordinates) => new(coordinates.x, coordinates.y);
}
