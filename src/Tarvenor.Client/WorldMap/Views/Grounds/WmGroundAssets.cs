using Tarvenor.WorldMap.Data;
using static Tarvenor.WorldMap.Views.WmDoodadKind;

namespace Tarvenor.WorldMap.Views;

/// <summary>The meshes of the ground in the map's bundle: the content tool makes them, the catalogues load them.</summary>
public static class WmGroundAssets
{
    /// <summary>The parts of a sloping tile. A bank rises from the river and ends in a beach;
    /// a cliff rises from the land, and has a shore where a lake touches it.</summary>
    public enum SlopePart { Bank, Beach, Cliff, LakeShore }

    public const int GROUND_VARIATIONS = 8, BEACH_VARIATIONS = 4;
    /// <summary>The height of rivers and sea.</summary>
    public const float WATER_LEVEL = 0.55f;
    /// <summary>The side of the square within which the terrain shader moves each grid point. The water's depth is painted to match.</summary>
    public const float WANDER = 0.36f;

    const string FOLDER = WmSerializer.DEFAULT_RESOURCE_DIR + "Ground/";

    public const string FULL_LEVEL_LAKE = FOLDER + "FullLevelLake", HALF_LEVEL_LAKE = FOLDER + "HalfLevelLake";
    public const string WATER_PLANE = FOLDER + "WaterPlane", SELECTION_RING = FOLDER + "SelectionRing";

    public static IReadOnlyList<WmTileType> Slopes { get; } = [WmTileType.Corner, WmTileType.NegativeCorner, WmTileType.Edge];

    public static string Ground(WmRegionType region, int variation) => $"{FOLDER}{region}/Ground{variation}";
    public static string Slope(WmRegionType region, SlopePart part, WmTileType type, int variation = 0) => $"{FOLDER}{region}/{part}{type}{variation}";
    public static string Doodad(WmDoodadKind kind) => $"{FOLDER}Doodads/{kind}";

    public static bool Floats(WmDoodadKind kind) => kind is Lotus or Floes or Boat;
    /// <summary>Things can be built over low plants, which then vanish.</summary>
    public static bool Blocks(WmDoodadKind kind) => kind is not (Bushes or Flowers or Scrub or Ferns or Drifts or Embers or VioletBushes);
}
