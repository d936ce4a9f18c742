using Tarvenor.Rules;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Buildings;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.Resources;

/// What players own: amounts that grow by themselves, up to what their stores hold.
sealed class ResourceBook(World world, BuildingBook buildings) : IPlayerPart
{
    /// A city holds this much of gold, brick and food without any store.
    const int FLOOR_SPACE = 6000;

    static readonly (Shr.ResourceName Resource, int Amount)[] s_first =
    [
        (ResourceName_GOLD, 5000), (ResourceName_BRICK, 5000), (ResourceName_FOOD, 5000), (ResourceName_ENERGY, 100), (ResourceName_ANKHS, 500), (ResourceName_STAMINA, 50),
        (ResourceName_CURRENT_TRAIN, 0), (ResourceName_CURRENT_HEAL, 0), (ResourceName_WORSHIP, 0), (ResourceName_DAGGERS, 0),
    ];

    public double Amount(long player, Shr.ResourceName resource) => Stock(player, resource).At(world.Now, resource == ResourceName_ANKHS);

    /// Everything or nothing.
    public void Pay(long player, IReadOnlyCollection<Shr.Cost> costs, PushQueue push)
    {
        if (costs.Any(c => Amount(player, c.resourceName) < c.amount)) throw Refusal.TooPoor();
        foreach (var cost in costs.Where(c => c.amount > 0)) Add(player, cost.resourceName, -cost.amount, push);
    }

    public void Add(long player, Shr.ResourceName resource, double amount, PushQueue push)
    {
        Set(player, resource, Amount(player, resource) + amount);
        push.Save(player, Message(player, resource));
    }

    public void Begin(long player)
    {
        foreach (var (resource, amount) in s_first) Set(player, resource, amount);
    }

    public void Tell(long player, Resp.DynamicStartupData state) =>
        state.resource = [.. world.Table<ResourceRow>().Of(player).Select(r => Message(player, Enum.Parse<Shr.ResourceName>(r.Key)))];

    void Set(long player, Shr.ResourceName resource, double amount) =>
        world.Table<ResourceRow>().Add(player, resource.ToString(), new() { Amount = amount, Since = world.Now });

    ResourceStock Stock(long player, Shr.ResourceName resource)
    {
        var row = world.Table<ResourceRow>().Get(player, resource.ToString());
        return new(row?.Amount ?? 0, row?.Since ?? world.Now, PerHour(player, resource) / 3600, 0, Space(player, resource), 0);
    }

    double PerHour(long player, Shr.ResourceName resource) =>
        buildings.Of(player).Sum(b => buildings.Definition(b)?.production.Where(p => p.resourceName == resource).Sum(p => p.outputPerHour) ?? 0);

    double Space(long player, Shr.ResourceName resource)
    {
        double floor = resource is ResourceName_GOLD or ResourceName_BRICK or ResourceName_FOOD ? FLOOR_SPACE : 0;
        return floor + buildings.Of(player).Sum(b => buildings.Definition(b)?.storeroom.Where(s => s.resourceName == resource).Sum(s => (double)s.size) ?? 0);
    }

    Resp.Resource Message(long player, Shr.ResourceName resource)
    {
        var stock = Stock(player, resource);
        return new()
        {
            resourceName = resource.ToString(),
            amount = stock.Amount,
            lastModificationTimestamp = stock.Since,
            autoAddPerSecond = stock.AddPerSecond,
            autoSubPerSecond = stock.SubPerSecond,
            maxAmount = stock.Most,
            safeAmount = stock.Safe,
        };
    }
}
