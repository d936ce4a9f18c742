using Tarvenor.Rules.Tables;
using Tarvenor.Server.Services.Bots;

namespace Tarvenor.Server.Services.Profiles;

/// <summary>The statistics of bots, derived from their level, their id and the age of the world.</summary>
sealed class BotDeeds(BotProgress progress)
{
    /// <summary>The value at level 1 and its growth with the level.</summary>
    static readonly (string Stat, Growth Amount)[] s_deeds =
    [
        ("BATTLES_WON", new(2, 1.25)), ("BATTLES_LOST", new(2, 1.2)), ("ATTACKS_WON", new(1, 1.25)), ("DEFENSES_WON", new(1, 1.25)),
        ("TROOPS_KILLED", new(40, 1.5)), ("TROOPS_LOST", new(40, 1.45)), ("MONSTERS_KILLED", new(6, 1.3)), ("CITIES_DEFEATED", new(1, 1.2)),
        ("RESOURCES_TRADED", new(500, 1.4)), ("ALLIANCE_HELP_GIVEN", new(15, 1.3)), ("APOSTATES_KILLED", new(1, 1.15)),
    ];

    public List<Shr.PlayerStat> Of(Bot bot) =>
        [.. s_deeds.Select((deed, index) => new Shr.PlayerStat { type = deed.Stat, value = Value(bot, index) })];

    public long Value(Bot bot, string stat) => Value(bot, Array.FindIndex(s_deeds, deed => deed.Stat == stat));

    long Value(Bot bot, int deed) => progress.Of(bot, s_deeds[deed].Amount.At(bot.PalaceLevel) * (80 + (bot.Id + deed) * 7 % 41) / 100, kind: deed + 1);
}
