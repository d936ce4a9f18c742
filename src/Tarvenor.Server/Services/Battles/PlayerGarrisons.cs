/*
 * Gives battles access to a player's city through IGarrisonBook. The class holds no state of its
 * own, but reads and changes the books for troops, resources and cities. Garrisons selects the
 * first book whose Knows accepts the owner, so the other methods are meant for owners that have a
 * PlayerRow. Of supplies the force for a fight, and Suffer later applies the resulting fates to
 * the same troop rows.
 */
using Tarvenor.Rules.Battles;
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Server.Services.Troops;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.Battles;

/// <summary>The garrisons of players' cities.</summary>
sealed class PlayerGarrisons(
    World world, TroopBook troops, Hospital hospital, GuardianBook guardians, BattleBonuses bonuses, ResourceBook resources, Economy economy, CityBook cities,
    StaticDataBook definitions) : IGarrisonBook
{
    static readonly Shr.ResourceName[] s_goods = [ResourceName_GOLD, ResourceName_BRICK, ResourceName_FOOD];

    public bool Knows(long owner) => world.Table<PlayerRow>().Get(owner) != null;

    public Force Of(long owner) => new(
        owner, [.. troops.Of(owner).Where(row => row.Ready > 0).Select(row => (row.Id, row.Ready))], guardians.GuardingCity(owner), bonuses.Of(owner),
        FreeBeds(owner));

    public long FreeBeds(long owner) => hospital.FreeBeds(owner);

    /// <summary>Returns the goods above the protected amount. Only a part of the worship can be taken.</summary>
    public IReadOnlyDictionary<Shr.ResourceName, long> Plunder(long owner)
    {
        // Clamped at 0, because a city may hold less than its protected amount: if 800 are
        // protected, a stock of 1000 yields 200 and a stock of 500 yields nothing.
        var goods = s_goods.ToDictionary(
            resource => resource, resource => (long)Math.Max(0, resources.Amount(owner, resource) - economy.Safe(owner, resource)));
        goods[ResourceName_WORSHIP] = (long)(resources.Amount(owner, ResourceName_WORSHIP) * definitions.Data.worshipLootFactor);
        return goods;
    }

    public void Suffer(long owner, IEnumerable<TroopFate> fates, PushQueue push)
    {
        foreach (var fate in fates)
        {
            var row = troops.Edit(owner, fate.Troop);
            // Applies the difference instead of setting the survivors, because an earlier fate may
            // have raised undead into this row. With 100 initial and 60 surviving troops, Ready
            // falls by 40.
            row.Ready += fate.Surviving - fate.Initial;
            row.Wounded += fate.Injured;
            push.Save(owner, TroopBook.Message(row));
            if (fate.Raised > 0) troops.Add(owner, TroopTable.UndeadOf(definitions.Troop(fate.Troop).tier), fate.Raised, push);
        }
    }

    public void Rob(long owner, IReadOnlyDictionary<Shr.ResourceName, long> loot)
    {
        // The loot holds positive amounts, so the sign is reversed to take them away.
        foreach (var (resource, amount) in loot) resources.Add(owner, resource, -amount);
    }

    public void Burn(long owner, PushQueue push) => cities.Burn(owner, push);
}
