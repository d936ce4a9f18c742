using Tarvenor.Rules;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.Resources;

/// <summary>The resources of all players. They grow continuously up to the storage capacity. Every change is sent to the player automatically.</summary>
sealed class ResourceBook(World world, StaticDataBook definitions, Economy economy) : IPlayerPart, IFollowUp
{
    static readonly (Shr.ResourceName Resource, int Amount)[] s_first =
    [
        (ResourceName_GOLD, 5000), (ResourceName_BRICK, 5000), (ResourceName_FOOD, 5000),
        (ResourceName_ENERGY, 100), (ResourceName_ANKHS, 500), (ResourceName_STAMINA, 50),
        (ResourceName_CURRENT_TRAIN, 0), (ResourceName_CURRENT_HEAL, 0), (ResourceName_WORSHIP, 0),
        (ResourceName_DAGGERS, 0), (ResourceName_WAR_SCROLL, 0), (ResourceName_CRAFTING_TOME, 0),
        (ResourceName_MONSTERMATERIAL_MONSTER_ASSASSIN_CROCODILE, 10),
    ];

    public int Rank => 2;

    public double Amount(long player, Shr.ResourceName resource) =>
        world.Table<ResourceRow>().Get(player, resource.ToString())?.Stock.At(world.Now, resource == ResourceName_ANKHS) ?? 0;

    /// <summary>Refuses if any of the costs cannot be paid; otherwise pays all of them.</summary>
    public void Pay(long player, params IReadOnlyCollection<Shr.Cost> costs)
    {
        if (costs.Any(c => Amount(player, c.resourceName) < c.amount)) throw Refusal.TooPoor();
        foreach (var cost in costs) Add(player, cost.resourceName, -cost.amount);
    }

    /// <summary>Charges ankhs for missing resources and for the time. Available resources are paid as usual.</summary>
    /// <param name="offered">The price that was displayed to the player. The actual one may be lower, but not higher.</param>
    public void PayAtOnce(long player, IReadOnlyCollection<Shr.Cost> costs, long seconds, long offered)
    {
        long price = AnkhPrice.OfTime(seconds, definitions.TimePacks);
        var owned = new List<Shr.Cost>();
        foreach (var cost in costs)
        {
            long there = Math.Min((long)Amount(player, cost.resourceName), cost.amount);
            price += AnkhPrice.OfMissing(cost.amount - there, definitions.PacksOf(cost.resourceName));
            owned.Add(Price.In(cost.resourceName, there));
        }
        if (price > offered) throw Refusal.PriceChanged();
        Pay(player, [.. owned, Price.In(ResourceName_ANKHS, price)]);
    }

    /// <summary>The result may exceed the storage capacity.</summary>
    public void Add(long player, Shr.ResourceName resource, double amount)
    {
        if (amount == 0) return;
        double before = Amount(player, resource);
        var row = Edit(player, resource);
        (row.Amount, row.Since) = (before + amount, world.Now);
    }

    /// <summary>Applies new production rates from now on, after adding the production so far.</summary>
    public void Follow(long player, PushQueue push)
    {
        var table = world.Table<ResourceRow>();
        foreach (var row in table.Of(player))
        {
            var resource = Enum.Parse<Shr.ResourceName>(row.Key);
            var next = new ResourceStock(0, 0, economy.AddPerSecond(player, resource), economy.SubPerSecond(player, resource),
                economy.Space(player, resource), economy.Safe(player, resource));
            if (row.Stock with { Amount = 0, Since = 0 } == next) continue;
            (row.Amount, row.Since) = (Amount(player, resource), world.Now);
            row.AddPerSecond = next.AddPerSecond;
            row.SubPerSecond = next.SubPerSecond;
            row.Most = next.Most;
            row.Safe = next.Safe;
            table.Edit(row);
        }
        foreach (var row in table.ChangedOf(player)) push.Save(player, Message(row));
    }

    public void Begin(long player)
    {
        foreach (var (resource, amount) in s_first) (Edit(player, resource).Amount, Edit(player, resource).Since) = (amount, world.Now);
    }

    public void Tell(long player, Resp.DynamicStartupData state) => state.resource = [.. world.Table<ResourceRow>().Of(player).Select(Message)];

    ResourceRow Edit(long player, Shr.ResourceName resource)
    {
        var table = world.Table<ResourceRow>();
        return table.Edit(player, resource.ToString()) ?? table.Add(player, resource.ToString(), new());
    }

    /// <summary>The names of the fifteen beast materials have no prefix.</summary>
    static Resp.Resource Message(ResourceRow row) => new()
    {
        resourceName = row.Key.Replace("ResourceName_MONSTERMATERIAL_", "MONSTERMATERIAL_", StringComparison.Ordinal),
        amount = row.Amount,
        lastModificationTimestamp = row.Since,
        autoAddPerSecond = row.AddPerSecond,
        autoSubPerSecond = row.SubPerSecond,
        maxAmount = row.Most,
        safeAmount = row.Safe,
    };
}
