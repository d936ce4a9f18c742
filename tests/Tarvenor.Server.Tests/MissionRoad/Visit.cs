/*
 * Keeps a client's last known view of the game and answers questions about it from memory. Look
 * replaces the snapshot; Order sends a request, fails the test on a game error and then looks
 * again, so that later lookups see the effect of the order. Until the first Look the state is
 * empty. Targets and LookAt ask the server directly and leave the snapshot as it is.
 */
using Tarvenor.Rules;

namespace Tarvenor.Server.Tests.MissionRoad;

/// <summary>The state of a client: the definitions and the player's data. It only sends valid orders, so a refusal fails the test.</summary>
sealed class Visit(PlainPlayer wire, Resp.StaticStartupData rules)
{
    public Resp.StaticStartupData Rules => rules;
    public Resp.DynamicStartupData State { get; private set; } = new();
    /// <summary>
    /// Stands still between two looks, so amounts are those at the last load, however far the clock
    /// has moved since.
    /// </summary>
    public long Now => State.serverTime;

    public async Task Look() => State = await wire.Ask<Resp.DynamicStartupData>("load/current");

    public async Task Order(string address, WireMessage request)
    {
        // An answer without a message arrives as null and passes; a GameError stops the test.
        if (await wire.Ask(address, request) is Resp.GameError error) Assert.Fail($"{address} was refused with {error.errorGroup}/{error.errorCode}.");
        await Look();
    }

    /// <summary>Requests the watchtower's proposals.</summary>
    public async Task<IReadOnlyList<Resp.Proposition>> Targets(Shr.PlaceableType type) =>
        await wire.Ask("watchtower/hunt", new Req.Proposition { placeableType = type }) is Resp.Propositions found ? found.results : [];

    /// <summary>Returns the objects on the target's tile.</summary>
    public async Task<Resp.Viewport> LookAt(Resp.Proposition target)
    {
        var (x, y) = (target.coordinates!.x, target.coordinates.y);
        var view = await wire.Ask<Resp.Viewport>("map/get", new Req.MapViewport { minX = x, minY = y, maxX = x, maxY = y });
        await wire.Ask("map/leave");
        return view;
    }

    /// <summary>Returns the open missions in the order in which the game displays them.</summary>
    public Resp.MissionData[] Wishes(Resp.MissionType type) =>
        [
            .. State.missions.Where(mission => mission.state == Resp.MissionState.OPEN).Select(mission => Rules.missions.Find(data => data.id == mission.id)!)
                .Where(mission => mission.type == type).OrderBy(mission => mission.order),
        ];

    public double Amount(Shr.ResourceName resource) => Stock(resource).At(Now);

    /// <summary>
    /// Each cost is compared on its own, and an empty list can be paid. The product is computed as
    /// a double, so a high count cannot overflow an integer.
    /// </summary>
    public bool CanPay(IEnumerable<Shr.Cost> costs, int times = 1) => costs.All(cost => Amount(cost.resourceName) >= (double)cost.amount * times);

    /// <summary>Returns false for resources without a storage limit.</summary>
    public bool HasPlentyOf(Shr.ResourceName resource) => Stock(resource).Most > 0 && Amount(resource) > Stock(resource).Most / 4;

    public Resp.Building? Highest(Shr.BuildingType type) => State.building.Where(building => building.buildingType == type).MaxBy(building => building.level);

    public Resp.BuildingData? Level(Shr.BuildingType type, int level) =>
        Rules.buildingData.Find(data => data.buildingType == type && data.level == level);

    public Resp.ItemData Item(Resp.InventoryItem stack) => Rules.itemData.Find(data => data.itemId == stack.itemId)!;

    ResourceStock Stock(Shr.ResourceName resource)
    {
        string name = resource.ToString();
        // The state may name a resource with or without the prefix, so ResourceName_GOLD also
        // finds GOLD. A missing entry becomes an empty record instead of null.
        var r = State.resource.Find(r => r.resourceName == name || r.resourceName == name["ResourceName_".Length..]) ?? new();
        return new(r.amount, r.lastModificationTimestamp, r.autoAddPerSecond, r.autoSubPerSecond, r.maxAmount, r.safeAmount);
    }
}
