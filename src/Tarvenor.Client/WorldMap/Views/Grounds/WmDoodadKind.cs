namespace Tarvenor.WorldMap.Views;

/// <summary>The plants, rocks and ornaments of the map. The numbers are stored in sector files.</summary>
public enum WmDoodadKind : byte
{
    Trees, DarkTrees, GoldenTrees, Thicket, Bushes, GreyRocks, Flowers, Ruins,
    Palms, LonePalm, SandRocks, Scrub, Obelisk,
    JungleTrees, JunglePalms, Ferns, MossRocks,
    Pines, YoungPines, IceRocks, Drifts,
    Spikes, DeadTrees, BlackRocks, Embers,
    BlossomTrees, Crystals, VioletRocks, VioletBushes,
    Lotus, Floes, Boat,
}
