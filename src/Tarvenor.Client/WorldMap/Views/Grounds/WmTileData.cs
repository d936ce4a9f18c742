using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Views;

/// <summary>One kind of terrain tile: the meshes of each of its variations, and the direction in which they rise.
/// A shore and a lake plane, where there are any, are the last meshes, in this order.</summary>
public sealed class WmTileData(WmTileType type, Vector3 defaultDirection, WmTileData.WmLakeProperty lakeProperty, Entry[][] variations)
{
    public enum WmLakeProperty { TilesOnly, TilesAndLake, TilesAndSeashore, LakeOnly, TilesWithLakeAndSeashore, Count }

    public WmTileType Type => type;
    public Vector3 DefaultDirection => defaultDirection;
    public WmLakeProperty LakeProperty => lakeProperty;
    public int VariationCount => variations.Length;

    public static WmLakeProperty LakePropertyOf(bool includeSeashore, bool includeLakePlane) => (includeSeashore, includeLakePlane) switch
    {
        (true, true) => WmLakeProperty.TilesWithLakeAndSeashore,
        (true, false) => WmLakeProperty.TilesAndSeashore,
        (false, true) => WmLakeProperty.TilesAndLake,
        _ => WmLakeProperty.TilesOnly,
    };

    public Entry[] GetMeshes(int variation) => variations[variation];
}
