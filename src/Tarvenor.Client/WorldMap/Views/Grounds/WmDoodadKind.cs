namespace Tarvenor.WorldMap.Views;

/// The plants, rocks and ornaments of the map. The numbers are stored in sector files.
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
