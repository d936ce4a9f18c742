using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Bots;

/// The computer-played neighbours and their alliances. Consecutive ids share a sector and an alliance, so allies live close together.
sealed class BotRoster(World world, StaticDataBook definitions)
{
    public const int FIRST_ID = 1000, PER_SECTOR = 12, PER_ALLIANCE = 15;
    const int HIGHEST_PALACE_LEVEL = 20;

    static readonly Growth s_power = new(900, 1.42);

    static readonly string[] s_nameStarts =
        ["Amu", "Bake", "Dje", "Hapu", "Henu", "Ipu", "Kha", "Meri", "Mesu", "Nebe", "Nefe", "Pase", "Ra", "Sene", "Sobe", "Ta", "Tiye", "Use", "Wadji", "Ya"];
    static readonly string[] s_nameEnds =
        ["bek", "dis", "hor", "ka", "khet", "mose", "mun", "na", "nakht", "net", "phis", "ra", "ret", "ru", "sis", "tari", "tep", "wet"];

    static readonly (string Name, string Tag)[] s_alliances =
    [
        ("Dune Riders", "DUN"), ("Golden Scarabs", "SCA"), ("Reed Cutters", "RED"), ("Ember Watch", "EMB"), ("Jackal Pack", "JAK"),
        ("Sun Barque", "SUN"), ("Lotus Guard", "LOT"), ("Obsidian Hand", "OBS"), ("Salt Caravan", "SLT"), ("Falcon Court", "FAL"),
        ("Crown Seekers", "CRO"), ("Ash Serpents", "ASH"), ("Frost Ibis", "IBI"), ("Pale Moon", "MON"), ("Cobra Circle", "COB"),
        ("Vine Wardens", "VIN"), ("North Wind", "NOR"), ("White Heron", "HER"), ("Delta League", "DEL"), ("Emerald Tusk", "TSK"),
    ];

    /// In the order of their ids.
    public IReadOnlyList<Bot> All => field ??= Create();

    public Bot? Find(long id) => id >= FIRST_ID && id < FIRST_ID + All.Count ? All[(int)(id - FIRST_ID)] : null;
    public IEnumerable<Bot> In(MapSector sector) => All.Skip(sector.Index * PER_SECTOR).Take(PER_SECTOR);
    public IEnumerable<Bot> MembersOf(int allianceId) => All.Skip((allianceId - 1) * PER_ALLIANCE).Take(PER_ALLIANCE);
    public bool IsNameTaken(string name) => All.Any(bot => bot.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    public Shr.PlayerInfo Info(Bot bot) => new()
    {
        id = bot.Id,
        name = bot.Name,
        avatar = bot.Avatar,
        palaceLevel = bot.PalaceLevel,
        power = bot.Power,
        alliance = Alliance(bot.AllianceId),
        tutorialStatus = Shr.PlayerTutorialStatus.PlayerTutorialStatus_DISABLED,
    };

    /// The bots' alliances have the ids 1 to 20.
    public Shr.AllianceInfo Alliance(int id) => new()
    {
        id = id,
        name = s_alliances[id - 1].Name,
        tag = s_alliances[id - 1].Tag,
        memberCount = PER_ALLIANCE,
        power = MembersOf(id).Sum(bot => bot.Power),
        languageFlag = "INT",
    };

    Bot[] Create()
    {
        var dice = new Random(world.Meta.Seed);
        string[] names = [.. s_nameStarts.SelectMany(start => s_nameEnds.Select(end => start + end))];
        dice.Shuffle(names);
        var bots = new Bot[MapSector.All.Count * PER_SECTOR];
        for (int i = 0; i < bots.Length; i++)
        {
            var sector = new MapSector(i / PER_SECTOR);
            int level = Wildlife.LevelAround(sector, HIGHEST_PALACE_LEVEL, dice);
            int avatar = definitions.Data.avatars[dice.Next(definitions.Data.avatars.Count)].id;
            long power = s_power.At(level) * dice.Next(85, 116) / 100;
            bots[i] = new(FIRST_ID + i, names[i], level, avatar, power, AllianceId: 1 + i / PER_ALLIANCE, IsLeader: i % PER_ALLIANCE == 0, sector);
        }
        return bots;
    }
}
