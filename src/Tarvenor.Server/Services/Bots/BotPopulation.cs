/*
 * Derives the whole list of bots from the world's seed on first use and keeps it in memory. Create
 * fills the array in the order of ids, and the lookups by id and by founding alliance rely on that
 * order to compute positions instead of searching. The group sizes and the first id come from
 * BotRoster.
 */
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Bots;

/// <summary>Creates the bots from the world's seed. Consecutive ids share a sector and an alliance, so allies live close together.</summary>
sealed class BotPopulation(World world, StaticDataBook definitions)
{
    const int HIGHEST_PALACE_LEVEL = 20;

    static readonly Growth s_power = new(900, 1.42);

    static readonly string[] s_nameStarts =
        ["Amu", "Bake", "Dje", "Hapu", "Henu", "Ipu", "Kha", "Meri", "Mesu", "Nebe", "Nefe", "Pase", "Ra", "Sene", "Sobe", "Ta", "Tiye", "Use", "Wadji", "Ya"];
    static readonly string[] s_nameEnds =
        ["bek", "dis", "hor", "ka", "khet", "mose", "mun", "na", "nakht", "net", "phis", "ra", "ret", "ru", "sis", "tari", "tep", "wet"];

    /// <summary>Sorted by id.</summary>
    public IReadOnlyList<Bot> All => field ??= Create();

    /// <summary>
    /// Ids have no gaps, so the id minus FIRST_ID is the index: 1000 finds the first bot. Ids
    /// outside the range yield null.
    /// </summary>
    public Bot? Find(long id) => id >= BotRoster.FIRST_ID && id < BotRoster.FIRST_ID + All.Count ? All[(int)(id - BotRoster.FIRST_ID)] : null;

    /// <summary>Returns the bots that were in the alliance at the start of the world.</summary>
    public IEnumerable<Bot> FoundersOf(int allianceId) => All.Skip((allianceId - 1) * BotRoster.PER_ALLIANCE).Take(BotRoster.PER_ALLIANCE);

    Bot[] Create()
    {
        // One generator serves all draws, so adding, removing or reordering a draw changes the
        // bots of existing worlds.
        var dice = new Random(world.Meta.Seed);
        // The 20 starts and 18 ends give 360 different names, which is enough for 30 sectors of 12
        // bots.
        string[] names = [.. s_nameStarts.SelectMany(start => s_nameEnds.Select(end => start + end))];
        dice.Shuffle(names);
        var bots = new Bot[MapSector.All.Count * BotRoster.PER_SECTOR];
        for (int i = 0; i < bots.Length; i++)
        {
            var sector = new MapSector(i / BotRoster.PER_SECTOR);
            int level = Wildlife.LevelAround(sector, HIGHEST_PALACE_LEVEL, dice);
            int avatar = definitions.Data.avatars[dice.Next(definitions.Data.avatars.Count)].id;
            // The upper bound of Next is exclusive, so the power varies from 85 to 115 percent.
            long power = s_power.At(level) * dice.Next(85, 116) / 100;
            // For example, i = 17 gives id 1017, sector 1 and alliance 2. The remainder 17 % 15 is
            // 2, so this bot is no leader.
            bots[i] = new(BotRoster.FIRST_ID + i, names[i], level, avatar, power, AllianceId: 1 + i / BotRoster.PER_ALLIANCE,
                IsLeader: i % BotRoster.PER_ALLIANCE == 0, sector);
        }
        return bots;
    }
}
