using Tarvenor.Core;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// <summary>Packs tile coordinates from 0 to 65535 into the keys of the entity models.</summary>
public static class WmUtils
{
    public static uint GetLookupKey(int x, int y) => (uint)((x << 16) | y);
    public static uint GetLookupKey(IntVector2 position) => GetLookupKey(position.x, position.y);
    public static IntVector2 GetCoordsByLookupKey(uint key) => new((int)(key >> 16), (int)(key & 0xffff));

    public static void GetCoordsByLookupKey(uint key, out int x, out int y)
    {
        var position = GetCoordsByLookupKey(key);
        x = position.x;
        y = position.y;
    }

    /// <summary>Throws for a record without coordinates, so that the record is reported and skipped rather than placed at the origin.</summary>
    public static IntVector2 ToTile(Shr.Coordinates? coordinates) =>
        coordinates != null ? new(coordinates.x, coordinates.y) : throw new InvalidDataException("A map record has no coordinates");

    /// <summary>The tiles between two corners, both included.</summary>
    public static WmRect ToArea(Shr.Coordinates? lowerLeft, Shr.Coordinates? upperRight)
    {
        var min = ToTile(lowerLeft);
        var max = ToTile(upperRight);
        return WmRect.CreateRectByCoords(min.x, min.y, max.x + 1, max.y + 1);
    }
}
