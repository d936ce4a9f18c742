/*
 * Gives the march tests a player whose id and city are known, targets in a row to the east, and
 * short forms for orders and queries. Setup reads Me and Home after the base class has run.
 * Placing, removing and giving act inside the server, while Send, Recall and Reports make requests
 * as a client would. A typical test places a target, sends an order for its id and moves the
 * clock.
 */
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Troops;

namespace Tarvenor.Server.Tests.Services.Marches;

/// <summary>Base class for server tests with targets at known distances from the player's city. Infantry needs 2 seconds per tile.</summary>
public abstract class MarchTest : CityTest
{
    protected const Shr.TroopId SPEARS = Shr.TroopId.TroopId_TROOP_T1_DAMAGER, RIDERS = Shr.TroopId.TroopId_TROOP_T1_DEFENDER;
    protected const string CROCODILE = "MONSTER_ASSASSIN_CROCODILE";

    protected long Me { get; private set; }
    /// <summary>
    /// Keeps the place from the setup and doesn't follow a city that moves later.
    /// </summary>
    protected Tile Home { get; private set; }

    public override async ValueTask InitializeAsync()
    {
        await base.InitializeAsync();
        var state = await State();
        (Me, Home) = (state.playerInfo!.id, Tile.Of(state.city!.coordinates));
    }

    /// <summary>Returns a time relative to the start of the test.</summary>
    protected static long At(int seconds) => (long)START + seconds;

    /// <summary>The distance is in tiles to the east. Removes other objects from the tile.</summary>
    protected Task<long> PlaceBeast(int distance = 10, int level = 1, string kind = CROCODILE) => Place(distance, wildlife => wildlife.Monster(kind, level));

    protected Task<long> PlaceGround(int distance = 10, Shr.ResourceName resource = Shr.ResourceName.ResourceName_GOLD, int level = 1) =>
        Place(distance, wildlife => wildlife.FarmingGround(resource, level));

    /// <summary>
    /// Clears the square at the tile, adds what make returns and gives back its id, which orders
    /// use as their target. The caller has to choose a distance that stays on the map; a negative
    /// one goes west.
    /// </summary>
    Task<long> Place(int distance, Func<Wildlife, MapThingRow> make) => Server.Run(_ =>
    {
        var map = Server.Get<MapBook>();
        var tile = Home with { X = Home.X + distance };
        // Copied to an array first, because Remove changes the things being listed.
        foreach (var thing in map.ThingsIn(tile.Square(1)).ToArray()) map.Remove(thing);
        return map.Add(make(Server.Get<Wildlife>()), tile).Id;
    });

    protected Task Give(Shr.TroopId id, int amount) => Change(world =>
    {
        // Edits the row if there is one and adds it otherwise. Ready is set, not increased: a new
        // player with 30 spears has 100 after Give(SPEARS, 100), not 130.
        var table = world.Table<TroopRow>();
        (table.Edit(Me, id.ToString()) ?? table.Add(Me, id.ToString(), new() { Id = id })).Ready = amount;
    });

    /// <summary>
    /// Troops are passed on as given, even negative or repeated ones, so that tests can build wrong
    /// orders too.
    /// </summary>
    protected static Req.March Order(Shr.TargetType type, long target, params (Shr.TroopId Id, int Amount)[] troops) => new()
    {
        targetType = type,
        targetObjectId = target,
        army = new() { troops = [.. troops.Select(troop => new Resp.Troop { troopId = troop.Id, amount = troop.Amount })] },
    };

    /// <summary>
    /// 30 are all the spears of a new player, and just enough for a beast of level 1.
    /// </summary>
    protected static Req.March Hunt(long beast, int spears = 30) => Order(Shr.TargetType.TargetType_MONSTER, beast, (SPEARS, spears));
    protected static Req.March Gather(long ground, int spears = 30) => Order(Shr.TargetType.TargetType_FARMINGGROUND, ground, (SPEARS, spears));

    protected Task<Resp.ExtendedMarch> Send(Req.March order) => Player.Ask<Resp.ExtendedMarch>("march/send", order);

    protected Task<Resp.ExtendedMarch> Recall(Resp.ExtendedMarch march) =>
        Player.Ask<Resp.ExtendedMarch>("march/recall", new Req.MarchRecallRequest { id = march.march!.id });

    /// <summary>
    /// Fails if there is no march or more than one.
    /// </summary>
    protected async Task<Resp.ExtendedMarch> OnlyMarch() => Assert.Single((await State()).ownMarches);

    protected Task Remove(long thing) => Server.Run(_ =>
    {
        var map = Server.Get<MapBook>();
        map.Remove(map.Find(thing)!);
        return true;
    });

    /// <summary>Newest first.</summary>
    protected async Task<List<Shr.ReportSummary>> Reports() =>
        [.. (await Player.Ask<Resp.ReportHeaderList>("reports/list", new Req.ReportRange { limit = 10 })).headers.Select(header => header.summary)];

    protected async Task<Resp.Troop> Spears() => (await State()).cityTroops.Single(troop => troop.troopId == SPEARS);

    protected Task<MapThingRow?> Thing(long id) => Server.Run(_ => Server.Get<MapBook>().Find(id));
}
