/*
 * Gives each region its palette, its noise thresholds and its kinds of vegetation, and finds the
 * look that applies at a grid point. At divides the point by the sector side, asks WorldLayout for
 * the terrain of that sector, turns it into a region with RegionOf and uses the number of the
 * region as an index into All. A sector therefore has one look throughout. Relief reads the
 * thresholds for streams and plateaus, the picture painters blend the colours, and TileModels
 * builds a set of meshes for each entry of All.
 */
using Tarvenor.Rules;
using Tarvenor.WorldMap.Data;
using static Tarvenor.WorldMap.Views.WmDoodadKind;
using Doodad = Tarvenor.WorldMap.Views.WmDoodadKind;

namespace Tarvenor.Content.Maps;

/// <summary>The appearance of a region: colours, light, water, hills and vegetation.</summary>
sealed record Land
{
    /// <summary>
    /// Besides naming the meshes of the region, this switches on special cases elsewhere: Vulcano
    /// gets lava cracks in the splat texture, and Greenland and Jungle get an extra tuft of grass
    /// on their ground tiles.
    /// </summary>
    public required WmRegionType Region { get; init; }
    public required Color Ground { get; init; }
    /// <summary>The second colour of the ground, in soft patches.</summary>
    public required Color Patch { get; init; }
    public required Color Cliff { get; init; }
    public required Color Beach { get; init; }
    /// <summary>
    /// Colours the tufts on ground tiles. The overview picture also uses it, darkened to 72%, as
    /// the tint of groves.
    /// </summary>
    public required Color Grass { get; init; }
    public required WmEnvironmentSettings Environment { get; init; }

    /// <summary>Half the width of streams, in tiles.</summary>
    public float Streams { get; init; } = 1.7f;
    /// <summary>Noise values above this are plateaus. The noise ranges from 0 to 1 with a mean of 0.5.</summary>
    public float PlateauFrom { get; init; } = 0.68f;
    /// <summary>Noise values above this are groves. Near water, the threshold is reduced by `GrovesByWater`.</summary>
    public float GrovesFrom { get; init; } = 0.59f;
    /// <summary>
    /// At the default of 0, water makes no difference. The desert's 0.24 lowers its threshold from
    /// 0.70 to 0.46 at full reduction, which is below the mean of the noise, so its groves gather
    /// near water.
    /// </summary>
    public float GrovesByWater { get; init; }

    /// <summary>
    /// OverviewPicture paints a grove where the vegetation is one of these kinds. A kind that is
    /// only in Low or Rim leaves no mark there, and repeated entries make no difference to that
    /// test.
    /// </summary>
    public required Doodad[] Tall { get; init; }
    /// <summary>A low obstacle for the northern edge of groves, where a tall one would hide the objects behind it.</summary>
    public required Doodad Rim { get; init; }
    public required Doodad[] Low { get; init; }
    public required Doodad Rock { get; init; }
    public Doodad Landmark { get; init; } = Ruins;
    /// <summary>
    /// Also decides IsMild, and with it the reeds and lily pads on beach meshes. A region that
    /// doesn't set it keeps Lotus and is mild; null, as for Vulcano, or another kind, as for Snow,
    /// turns these plants off.
    /// </summary>
    public Doodad? Floating { get; init; } = Lotus;
    /// <summary>True for regions with reeds and blossoms.</summary>
    public bool IsMild => Floating == Lotus;

    /// <summary>
    /// The order matters: At casts a WmRegionType to an index, so each entry must stand at the
    /// position given by the number of its Region. Values that an entry omits keep their defaults,
    /// and lower thresholds mean more of a feature: Snow's PlateauFrom of 0.64 yields more plateaus
    /// than the default of 0.68.
    /// </summary>
    public static IReadOnlyList<Land> All { get; } =
    [
        new()
        {
            Region = WmRegionType.Desert,
            Ground = Hex("EBCB8F"), Patch = Hex("E2B877"), Cliff = Hex("C08A4E"), Beach = Hex("F6E2B4"), Grass = Hex("C4B05C"),
            Environment = Air(bright: "47D6CE", dark: "128A9C", fog: "F6E3BE", sky: "BFE3F2", equator: "F3DDB2", ground: "B58A57", sun: "FFF0D2"),
            Streams = 1.4f, PlateauFrom = 0.66f, GrovesFrom = 0.70f, GrovesByWater = 0.24f,
            Tall = [Palms, Palms, LonePalm], Rim = SandRocks, Low = [Scrub], Rock = SandRocks, Landmark = Obelisk,
        },
        new()
        {
            Region = WmRegionType.Vulcano,
            Ground = Hex("6A5A5E"), Patch = Hex("7A6260"), Cliff = Hex("43383F"), Beach = Hex("8A7470"), Grass = Hex("A16145"),
            Environment = Air(bright: "5AA7B5", dark: "1F4C63", fog: "D9A88F", sky: "D8B4A6", equator: "B98A7C", ground: "5A3A36", sun: "FFC9A0"),
            Streams = 1.2f, PlateauFrom = 0.65f, GrovesFrom = 0.62f,
            Tall = [Spikes, Spikes, DeadTrees], Rim = BlackRocks, Low = [Embers], Rock = BlackRocks, Floating = null,
        },
        new()
        {
            Region = WmRegionType.Greenland,
            Ground = Hex("9CC65B"), Patch = Hex("BDCF66"), Cliff = Hex("A97B4C"), Beach = Hex("F0DCA0"), Grass = Hex("7DB844"),
            Environment = Air(bright: "4FD3D9", dark: "1681A0", fog: "DDF0E2", sky: "C3E8F7", equator: "D9E6B8", ground: "7E8F4E", sun: "FFF6E0"),
            Tall = [DarkTrees, Trees, Trees, GoldenTrees], Rim = Thicket, Low = [Bushes, Bushes, Flowers], Rock = GreyRocks,
        },
        new()
        {
            Region = WmRegionType.Jungle,
            Ground = Hex("5FA84A"), Patch = Hex("7DB84C"), Cliff = Hex("7C5B3A"), Beach = Hex("D9CB8E"), Grass = Hex("4C9A45"),
            Environment = Air(bright: "3FC8B4", dark: "0E6F78", fog: "CDE8D0", sky: "B6E0D9", equator: "BFD79A", ground: "4E6B3A", sun: "FFF2CF"),
            Streams = 2.1f, GrovesFrom = 0.56f,
            Tall = [JungleTrees, JunglePalms, JungleTrees, DarkTrees], Rim = Thicket, Low = [Ferns, Ferns, Flowers], Rock = MossRocks,
        },
        new()
        {
            Region = WmRegionType.Snow,
            Ground = Hex("D6E4F0"), Patch = Hex("E4EEF6"), Cliff = Hex("8FA6C0"), Beach = Hex("C9D9E6"), Grass = Hex("B2C8DA"),
            Environment = Air(bright: "8BE0F2", dark: "2B86B8", fog: "E8F2FB", sky: "CFE6FB", equator: "E5EDF5", ground: "8C9DB5", sun: "F2F7FF"),
            PlateauFrom = 0.64f,
            Tall = [Pines], Rim = YoungPines, Low = [Drifts], Rock = IceRocks, Floating = Floes,
        },
        new()
        {
            Region = WmRegionType.Worldwonder,
            Ground = Hex("D9C4F0"), Patch = Hex("C5AEE8"), Cliff = Hex("7C63B0"), Beach = Hex("F3E6F2"), Grass = Hex("B197DE"),
            Environment = Air(bright: "7FE3F5", dark: "3A5FC4", fog: "D9CFF5", sky: "CDC2F7", equator: "DCD0F0", ground: "7866A8", sun: "FFF3FF"),
            GrovesFrom = 0.61f,
            Tall = [BlossomTrees, BlossomTrees, Crystals], Rim = VioletRocks, Low = [VioletBushes], Rock = VioletRocks, Landmark = Obelisk,
        },
    ];

    /// <summary>Returns the region at a grid point.</summary>
    public static Land At(int x, int y) => All[(int)RegionOf(WorldLayout.TerrainOf(x / WorldLayout.SectorSide, y / WorldLayout.SectorSide))];

    /// <summary>
    /// Maps by name, so the two enums need not share their numbering. A terrain without a case of
    /// its own gets the look of Worldwonder.
    /// </summary>
    static WmRegionType RegionOf(WorldTerrain terrain) => terrain switch
    {
        WorldTerrain.Jungle => WmRegionType.Jungle,
        WorldTerrain.Green => WmRegionType.Greenland,
        WorldTerrain.Desert => WmRegionType.Desert,
        WorldTerrain.Ice => WmRegionType.Snow,
        WorldTerrain.Lava => WmRegionType.Vulcano,
        _ => WmRegionType.Worldwonder,
    };

    static Color Hex(string digits) => Color.Hex("#" + digits);

    /// <summary>
    /// Regions differ only in these seven colours; the fog distances, both alpha values and the
    /// intensity are shared. `ground` is independent of Land.Ground: the desert passes B58A57 here,
    /// but its soil is EBCB8F.
    /// </summary>
    static WmEnvironmentSettings Air(string bright, string dark, string fog, string sky, string equator, string ground, string sun) => new(
        new(Hex(fog) with { A = 0.75f }, NearDistance: 16, FarDistance: 34),
        new(Hex(bright), Hex(dark), Color.White with { A = 0.35f }),
        new(Hex(sky), Hex(equator), Hex(ground), Intensity: 0.6f),
        Hex(sun));
}
