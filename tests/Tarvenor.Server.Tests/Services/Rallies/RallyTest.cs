/*
 * Builds the world that rally tests play in and offers the requests they share. InitializeAsync
 * first lets the alliance fixture set up the server, then founds the alliance, moves the friend's
 * city and edits the world directly; Home and Dungeon keep the places it chose. Tests then start a
 * rally with StartOnDungeon, let others in with Join, and read the outcome with RallyOf, StateOf,
 * ReportsOf and ReadyIn, which ask the server as a client would.
 */
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Troops;
using static Tarvenor.Proto.Shared.BuildingType;

namespace Tarvenor.Server.Tests.Services.Rallies;

/// <summary>Base class for server tests with two allies who have alliance halls and troops, and whose cities are close to each other.</summary>
public abstract class RallyTest : AllianceTest
{
    protected const Shr.TroopId SPEARS = Shr.TroopId.TroopId_TROOP_T1_DAMAGER, STRONG = Shr.TroopId.TroopId_TROOP_T4_DAMAGER;
    /// <summary>In seconds: the shortest waiting time of a rally.</summary>
    protected const int DELAY = 300;
    protected const int APOSTATE = 501;

    /// <summary>The player's city. The friend's is 10 tiles to the east, and the dungeon 10 tiles to the west.</summary>
    protected Tile Home { get; private set; }
    protected long Dungeon { get; private set; }

    public override async ValueTask InitializeAsync()
    {
        await base.InitializeAsync();
        await FoundWithFriend();
        Home = Tile.Of((await State()).city!.coordinates);
        await Change(world =>
        {
            var map = Server.Get<MapBook>();
            // Both places must be empty before a city or a dungeon can be put there. ToArray takes
            // a copy first, because Remove changes the map while the loop runs.
            foreach (int x in new[] { -10, 10 })
                foreach (var thing in map.ThingsIn((Home with { X = Home.X + x }).Square(1)).ToArray()) map.Remove(thing);
            map.MoveCity(FRIEND_ID, Home with { X = Home.X + 10 });
            // Two apostates let a test attack one while the other is still free. The expiry lies
            // far beyond the few minutes that rally tests let pass.
            Dungeon = map.Add(new()
            {
                Kind = MapThingKind.Dungeon,
                Level = 1,
                ExpiresAt = (long)START + 100_000,
                Apostates = [new() { Id = APOSTATE, Character = 0, Level = 1 }, new() { Id = 502, Character = 1, Level = 1 }],
            }, Home with { X = Home.X - 10 }).Id;
            foreach (long player in new[] { ME, FRIEND_ID })
            {
                world.Table<BuildingRow>().Edit(world.Table<BuildingRow>().Of(player).First(building => building.Type == BuildingType_PALACE)).Level = 5;
                Server.Get<BuildingBook>().Add(player, 20, BuildingType_ALLIANCE_HALL, 1);
                // With 100 of each kind, a city holds 200 ready troops, the total that tests
                // compare with ReadyIn.
                foreach (var troop in new[] { SPEARS, STRONG }) world.Table<TroopRow>().Add(player, troop.ToString(), new() { Id = troop, Ready = 100 });
            }
        });
    }

    /// <summary>
    /// Serves both requests: a start names target and apostate and leaves rally at 0, a join names
    /// just the rally and leaves the other two at 0.
    /// </summary>
    protected static Req.RallyAttack Order(Shr.TroopId troop, int amount, long target = 0, long apostate = 0, int delay = DELAY, long rally = 0) => new()
    {
        march = new()
        {
            targetType = Shr.TargetType.TargetType_DUNGEON,
            targetObjectId = target,
            targetChildId = apostate,
            startDelay = delay,
            rallyId = rally,
            confirmedShieldLoss = true,
            army = new() { troops = [new() { troopId = troop, amount = amount }] },
        },
    };

    /// <summary>Returns the rally as the friend sees it.</summary>
    protected async Task<Resp.RallyInfo> StartOnDungeon(Shr.TroopId troop = STRONG, int amount = 60)
    {
        await Player.Ask<Resp.ExtendedMarch>("march/rally/start", Order(troop, amount, Dungeon, APOSTATE));
        return await RallyOf(Friend);
    }

    protected static Task<Resp.ExtendedMarch> Join(PlainPlayer player, Resp.RallyInfo rally, int amount = 40, Shr.TroopId troop = STRONG) =>
        player.Ask<Resp.ExtendedMarch>("march/rally/join", Order(troop, amount, rally: rally.id));

    protected static async Task<Resp.RallyInfo> RallyOf(PlainPlayer player) => Assert.Single((await StateOf(player)).rallies);
    protected static Task<Resp.DynamicStartupData> StateOf(PlainPlayer player) => player.Ask<Resp.DynamicStartupData>("load/current");

    /// <summary>
    /// Looks through at most 50 headers, then fetches each matching report by its id, which also
    /// marks it as read.
    /// </summary>
    protected static async Task<List<Resp.Report>> ReportsOf(PlainPlayer player, Shr.ReportType type)
    {
        var list = await player.Ask<Resp.ReportHeaderList>("reports/list", new Req.ReportRange { limit = 50 });
        var reports = new List<Resp.Report>();
        foreach (var header in list.headers.Where(header => header.reportType == type))
            reports.Add(await player.Ask<Resp.Report>("reports/read", new Req.ReportId { id = header.id }));
        return reports;
    }

    /// <summary>Returns the number of ready troops in the city.</summary>
    protected static async Task<int> ReadyIn(PlainPlayer player) => (await StateOf(player)).cityTroops.Sum(troop => troop.amount);
}
