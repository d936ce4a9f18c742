using Tarvenor.Rules;
using Tarvenor.Rules.Battles;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Battles;

/// <summary>The garrisons of bots. They are derived from the bot's level, and only losses are stored until the city has recovered.</summary>
sealed class BotGarrisons(World world, BotRoster bots, BotArmies armies, StaticDataBook definitions) : IGarrisonBook
{
    public bool Knows(long owner) => bots.Find(owner) != null;

    public Force Of(long owner)
    {
        var bot = bots.Find(owner)!;
        var fallen = Losses(owner)?.FallenTroops;
        return new(
            owner,
            [
                .. BotArmies.Troops(bot).Select(troops => (troops.Id, Amount: troops.Amount - (fallen?.GetValueOrDefault(troops.Id) ?? 0)))
                    .Where(troops => troops.Amount > 0),
            ],
            armies.Guardian(bot), Modifiers: [], FreeBeds(owner));
    }

    /// <summary>Returns the troops in the city that can march.</summary>
    public IEnumerable<(Shr.TroopId Id, int Amount)> ArmyOf(Bot bot) =>
        Of(bot.Id).Troops.Where(troops => !TroopWork.IsFortification(definitions.Troop(troops.Id)));

    /// <summary>Bots have unlimited hospital beds.</summary>
    public long FreeBeds(long owner) => int.MaxValue;

    public IReadOnlyDictionary<Shr.ResourceName, long> Plunder(long owner)
    {
        var taken = Losses(owner)?.TakenGoods;
        return BotArmies.Goods(bots.Find(owner)!).ToDictionary(
            goods => goods.Key, goods => Math.Max(0, goods.Value - (taken?.GetValueOrDefault(goods.Key) ?? 0)));
    }

    /// <summary>Returns 0 if the city is not burning.</summary>
    public long BurningUntil(long owner) => Losses(owner)?.BurningUntil ?? 0;

    public void Suffer(long owner, IEnumerable<TroopFate> fates, PushQueue push) => Lose(owner, fates);

    /// <summary>Removes the fallen from the garrison. Also called for those of marches, whose troops have not been taken out of it.</summary>
    public void Lose(long owner, IEnumerable<TroopFate> fates)
    {
        foreach (var fate in fates.Where(fate => fate.Surviving < fate.Initial))
        {
            var fallen = EditLosses(owner).FallenTroops;
            fallen[fate.Troop] = fallen.GetValueOrDefault(fate.Troop) + fate.Initial - fate.Surviving;
        }
    }

    public void Rob(long owner, IReadOnlyDictionary<Shr.ResourceName, long> loot)
    {
        var row = EditLosses(owner);
        foreach (var (resource, amount) in loot) row.TakenGoods[resource] = row.TakenGoods.GetValueOrDefault(resource) + amount;
    }

    public void Burn(long owner, PushQueue push) => EditLosses(owner).BurningUntil = world.Now + definitions.Data.cityBurnedDuration;

    BotGarrisonRow? Losses(long owner) => world.Table<BotGarrisonRow>().Get(owner) is { } row && row.RecoveredAt > world.Now ? row : null;

    /// <summary>The city has recovered when the fire ends. Each new loss restarts this period.</summary>
    BotGarrisonRow EditLosses(long owner)
    {
        var row = Losses(owner) is { } known ? world.Table<BotGarrisonRow>().Edit(known) : world.Table<BotGarrisonRow>().Add(owner, "", new());
        row.RecoveredAt = world.Now + definitions.Data.cityBurnedDuration;
        return row;
    }
}
