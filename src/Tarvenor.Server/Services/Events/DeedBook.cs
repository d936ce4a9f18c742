/*
 * Turns what players do into statistics and into points for the event counters. Callers report an
 * action through the public method for its kind, which in most cases adds to a statistic, looks up
 * what the action is worth in the scheduled event definitions and hands the product to Count.
 * Count drops worthless actions and owners without a player row, and passes the rest on. Whether a
 * running stage rewards the action is decided by the counter, not here.
 */
using Tarvenor.Rules;
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Stats;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Response.GameEventTriggerActionType;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.Events;

/// <summary>Passes the actions of players that earn points in events on to the `IDeedCounter`s. Actions of bots are ignored.</summary>
sealed class DeedBook(World world, StatBook stats, StaticDataBook definitions, EventBook events, IReadOnlyList<IDeedCounter> counters)
{
    Resp.ScheduledEventPointsData Points => definitions.Data.scheduledEventPointsData!;

    public void Build(long player, bool isNew)
    {
        stats.Add(player, StatNames.BUILDINGS_UPGRADED);
        Count(player, GameEventTriggerActionType_BUILD, Worth(isNew ? Resp.EconomyType.EconomyType_BUILD : Resp.EconomyType.EconomyType_UPGRADE));
    }

    public void Research(long player)
    {
        stats.Add(player, StatNames.DIVINE_POWER_FINISHED);
        Count(player, GameEventTriggerActionType_RESEARCH, Worth(Resp.EconomyType.EconomyType_RESEARCH));
    }

    public void Train(long player, Shr.TroopId id, int amount)
    {
        var troop = definitions.Troop(id);
        // Fortifications are trained through the same call but have a statistic and an action type
        // of their own, so a stage that lists only one of the two actions ignores the other.
        bool isFortification = TroopWork.IsFortification(troop);
        stats.Add(player, isFortification ? StatNames.FORTIFICATIONS_BUILT : StatNames.TROOPS_TRAINED, amount);
        // Worth returns a long, so the product is computed in 64 bits. At 4 points per unit,
        // training 250 units counts 1000 points.
        Count(player, isFortification ? GameEventTriggerActionType_TRAIN_FORTIFICATIONS : GameEventTriggerActionType_TRAIN_TROOPS,
            Worth(Points.troopTrainPoints, troop) * amount);
    }

    /// <summary>The scheduled events list risen undead among the trained troops. The contests promise points only for real training.</summary>
    /// <param name="fallen">What they were before.</param>
    public void Raise(long player, Shr.TroopId fallen, int amount) => Count(player, GameEventTriggerActionType_TRAIN_TROOPS,
        Worth(Points.troopTrainPoints, definitions.Troop(TroopTable.UndeadOf(definitions.Troop(fallen).tier))) * amount, [events]);

    public void Kill(long player, Shr.TroopId enemy, int amount) =>
        Count(player, GameEventTriggerActionType_KILL_ENEMY_TROOPS, Worth(Points.troopKillPoints, definitions.Troop(enemy)) * amount);

    /// <param name="resource">The resource's name without its prefix, such as "GOLD".</param>
    public void Gather(long player, string resource, long amount)
    {
        // "GOLD" leads to the statistic "GOLD_FARMED" and the enum value ResourceName_GOLD.
        // Enum.Parse throws if the enum has no such name.
        stats.Add(player, $"{resource}_FARMED", amount);
        var name = Enum.Parse<Shr.ResourceName>($"ResourceName_{resource}");
        // A resource without a row in the definitions is worth 0, so it only changes the
        // statistic.
        Count(player, name == ResourceName_WORSHIP ? GameEventTriggerActionType_COLLECT_FROM_SHRINE : GameEventTriggerActionType_COLLECT_FROM_FARMING_GROUND,
            (Points.resourcePoints.Find(row => row.resourceName == name)?.points ?? 0) * amount);
    }

    public void KillBeast(long player, int level)
    {
        stats.Add(player, StatNames.MONSTERS_KILLED);
        Count(player, GameEventTriggerActionType_KILL_MONSTER, Points.huntPoints.Find(row => row.monsterLevel == level)?.points ?? 0);
    }

    /// <summary>
    /// The cast widens the amount before the multiplication, so that the product is a long.
    /// </summary>
    public void FindMaterial(long player, Resp.GuardianRarity rarity, int amount) =>
        Count(player, GameEventTriggerActionType_MONSTER_MATERIAL_LOOT_FROM_MONSTER_ATTACK,
            (Points.materialPoints.Find(row => row.rarity == rarity)?.points ?? 0) * (long)amount);

    long Worth(Resp.EconomyType type) => Points.economyPoints.Find(row => row.type == type)?.points ?? 0;

    /// <summary>
    /// Type and tier must both match; a troop without a row is worth 0.
    /// </summary>
    static long Worth(List<Resp.TroopPointData> rows, Resp.TroopData troop) =>
        rows.Find(row => row.troopType == troop.troopType && row.tier == troop.tier)?.points ?? 0;

    /// <param name="by">All counters if null.</param>
    void Count(long player, Resp.GameEventTriggerActionType action, long points, IReadOnlyList<IDeedCounter>? by = null)
    {
        // Zero points also come from a zero amount or a missing definition row, so callers need
        // not check for either.
        if (points <= 0 || world.Table<PlayerRow>().Get(player) == null) return;
        foreach (var counter in by ?? counters) counter.Count(player, action, points);
    }
}
