using static Tarvenor.Proto.Shared.Rarity;

namespace Tarvenor.Rules.Tables;

/// <summary>The ceremonies that a sanctuary can offer and the worship that they bring.</summary>
public static class CeremonyTable
{
    /// <summary>In seconds: the interval at which offers are replaced, unless the player reshuffles them.</summary>
    public const int OFFER_SECONDS = 4 * 3600;

    static readonly Growth s_worshipPerMinute = new(5, 1.24);

    static readonly Dictionary<Shr.Rarity, double> s_rarityFactors = new()
    {
        [Rarity_COMMON] = 1,
        [Rarity_UNCOMMON] = 1.3,
        [Rarity_RARE] = 1.7,
        [Rarity_EPIC] = 2.4,
        [Rarity_LEGENDARY] = 4,
    };

    public static IReadOnlyList<(string Name, int Minutes)> All { get; } =
    [
        ("CEREMONY_SUNRISE_SONG", 3), ("CEREMONY_FLOWER_OFFERING", 5), ("CEREMONY_INCENSE_WALK", 10), ("CEREMONY_BELL_CHORUS", 15),
        ("CEREMONY_DRUM_DANCE", 20), ("CEREMONY_RIVER_BLESSING", 30), ("CEREMONY_BOAT_PARADE", 45), ("CEREMONY_GOLDEN_MASKS", 60),
        ("CEREMONY_HARVEST_FEAST", 90), ("CEREMONY_LANTERN_NIGHT", 120), ("CEREMONY_STAR_WATCH", 180), ("CEREMONY_GREAT_PROCESSION", 240),
    ];

    public static int Worship(int minutes, Shr.Rarity rarity, int sanctuaryLevel) =>
        (int)GameRound.Down(minutes * s_worshipPerMinute.At(sanctuaryLevel) * s_rarityFactors[rarity]);
}
