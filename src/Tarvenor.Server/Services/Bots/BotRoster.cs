/*
 * Joins what is fixed about a bot, such as its name and palace level, with what changes during
 * play: power, alliance, rank and title. Lookups pass through to BotPopulation, while Info asks
 * the other books anew at each call.
 */
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Thrones;

namespace Tarvenor.Server.Services.Bots;

/// <summary>The bots as players see them.</summary>
sealed class BotRoster(BotPopulation population, BotProgress progress, AllianceBook alliances, TitleBook titles)
{
    /// <summary>
    /// BotPopulation computes ids, sectors and alliances from these numbers, and bots' stored
    /// losses are keyed by id.
    /// </summary>
    public const int FIRST_ID = 1000, PER_SECTOR = 12, PER_ALLIANCE = 15;

    /// <summary>Sorted by id.</summary>
    public IReadOnlyList<Bot> All => population.All;

    public Bot? Find(long id) => population.Find(id);
    /// <summary>
    /// Bots of a sector are consecutive: index 2 skips 24 and yields ids 1024 to 1035.
    /// </summary>
    public IEnumerable<Bot> In(MapSector sector) => All.Skip(sector.Index * PER_SECTOR).Take(PER_SECTOR);
    public bool IsNameTaken(string name) => All.Any(bot => bot.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    public Shr.PlayerInfo Info(Bot bot) => new()
    {
        id = bot.Id,
        name = bot.Name,
        avatar = bot.Avatar,
        palaceLevel = bot.PalaceLevel,
        power = progress.PowerOf(bot),
        alliance = alliances.InfoOf(bot.Id),
        allianceRank = alliances.RankOf(bot.Id),
        tutorialStatus = Shr.PlayerTutorialStatus.PlayerTutorialStatus_DISABLED,
        title = titles.Of(bot.Id),
    };

    /// <summary>Returns null if the alliance has been disbanded.</summary>
    public Shr.AllianceInfo? Alliance(int id) => alliances.Find(id) is { } alliance ? alliances.Info(alliance) : null;
}
