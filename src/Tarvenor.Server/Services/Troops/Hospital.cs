/*
 * Keeps the wounded of a city and heals them for a price. A troop moves from Ready to Wounded in
 * Injure, from Wounded to Healing in a timed Heal, and back to Ready when the healing ends; a
 * cancelled healing returns it to Wounded. The healing is spread over the rows of several kinds of
 * troops but has one job per player, so the methods change all these rows together. Finish, Cancel
 * and a Hurry that uses up the rest all close it through End.
 */
using Tarvenor.Rules;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Items;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Server.Services.Stats;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Server.Services.Troops;

/// <summary>The wounded of a city and their healing. Only one healing can run, and all of its troops have the same start and end.</summary>
sealed class Hospital(World world, TroopBook troops, ResourceBook resources, Economy economy, ModifierBook modifiers, StatBook stats) : IHurriedWork
{
    const string JOB = "healing";

    public Req.ItemTargetType TargetType => Req.ItemTargetType.ItemTargetType_TROOP_HEAL;

    public long FreeBeds(long player)
    {
        // Troops in healing still occupy their beds. The sum is made in 64 bits so that large
        // numbers do not overflow.
        long taken = troops.Of(player).Sum(t => (long)t.Wounded + (t.Healing?.Amount ?? 0));
        // With space for 100, 60 wounded and 50 in healing, the result is 0 and not -10.
        return Math.Max(0, (long)economy.Space(player, Shr.ResourceName.ResourceName_CURRENT_HEAL) - taken);
    }

    /// <summary>Moves ready troops to the hospital. Refuses fortifications, and more troops than there are free beds.</summary>
    public void Injure(long player, Shr.TroopId id, int amount, PushQueue push)
    {
        if (TroopWork.IsFortification(troops.Definition(id))) throw Refusal.NotAllowed();
        if (amount > FreeBeds(player)) throw Refusal.LimitReached();
        var row = troops.Take(player, id, amount);
        row.Wounded += amount;
        push.Save(player, TroopBook.Message(row));
    }

    /// <param name="offeredAnkhs">0 for a timed healing; otherwise the displayed price to finish it at once.</param>
    public List<TroopRow> Heal(long player, IReadOnlyList<Req.TroopData> wishes, long offeredAnkhs)
    {
        bool isAtOnce = offeredAnkhs != 0;
        // Healing at once needs no queue, so it is allowed while a timed healing runs.
        if (!isAtOnce && InHealing(player).Count > 0) throw Refusal.NoFreeQueue();
        // Each wish is checked alone against the wounded. With 10 wounded, two wishes for 8 of the
        // same kind would both pass and leave -6, so duplicates are refused.
        if (wishes.Count == 0 || wishes.DistinctBy(w => w.troopId).Count() < wishes.Count) throw Refusal.LimitReached();
        // The list is filled here, so a bad wish is refused before anything is paid or changed.
        List<Patients> groups = [.. wishes.Select(wish => Examine(player, wish))];

        // Costs of the same resource are merged across the groups, so that each resource is paid
        // once with its total.
        Shr.Cost[] costs =
        [
            .. groups.SelectMany(g => g.Costs).GroupBy(c => c.resourceName, (resource, all) => Price.In(resource, all.Sum(c => (long)c.amount))),
        ];
        int seconds = TroopWork.WholeHealingSeconds(groups.Sum(g => (long)g.Seconds));
        if (isAtOnce) resources.PayAtOnce(player, costs, seconds, offeredAnkhs);
        else resources.Pay(player, costs);

        foreach (var group in groups)
        {
            var row = world.Table<TroopRow>().Edit(group.Row);
            row.Wounded -= group.Amount;
            // Each row keeps the costs of its own group for a later refund, but gets the duration
            // of the whole healing.
            if (isAtOnce) Discharge(row, group.Amount);
            else row.Healing = TroopOrder.Begin(group.Amount, world.Now, seconds, group.Costs);
        }
        if (!isAtOnce) world.Plan(world.Now + seconds, JOB, player, "");
        return [.. groups.Select(g => g.Row)];
    }

    /// <summary>Returns the troops to the hospital and refunds half of the costs.</summary>
    public void Cancel(long player, PushQueue push)
    {
        var rows = InHealing(player);
        if (rows.Count == 0) throw Refusal.WrongState();
        // The sum is halved, not each part: payments of 3 and 3 refund 3, while halving them
        // singly would give 2. This must precede End, which clears the paid costs.
        foreach (var paid in rows.SelectMany(r => r.Healing!.Paid).GroupBy(p => p.Key)) resources.Add(player, paid.Key, paid.Sum(p => (long)p.Value) / 2);
        End(player, isHealed: false, push);
    }

    /// <summary>
    /// There is at most one target, and it has no name, because the healing can only be hurried as
    /// a whole.
    /// </summary>
    public IEnumerable<string> Targets(long player) => InHealing(player) is [] ? [] : [""];

    /// <summary>
    /// The first row can stand for all, since they share the same end.
    /// </summary>
    public long Rest(long player, string target) =>
        InHealing(player) is [var row, ..] ? Math.Max(0, row.Healing!.DoneAt - world.Now) : throw Refusal.UnknownId();

    public void Hurry(long player, string target, long seconds, PushQueue push)
    {
        // At time 1000 with 300 seconds left, hurrying by 120 gives 1180. Hurrying by 300 gives
        // 1000, which counts as done.
        long doneAt = world.Now + Rest(player, target) - seconds;
        if (doneAt <= world.Now)
        {
            End(player, isHealed: true, push);
            return;
        }
        foreach (var row in InHealing(player))
        {
            world.Table<TroopRow>().Edit(row).Healing = row.Healing! with { DoneAt = doneAt };
            push.Save(player, TroopBook.Message(row));
        }
        // The job has to move along with DoneAt, or the healing would still end at the old time.
        world.Unplan(JOB, player, "");
        world.Plan(doneAt, JOB, player, "");
    }

    Patients Examine(long player, Req.TroopData wish)
    {
        var troop = troops.Definition(wish.troopId);
        // Only the wounded outside a running healing can be chosen.
        if (troops.Find(player, wish.troopId) is not { } row || wish.amount < 1 || wish.amount > row.Wounded) throw Refusal.LimitReached();
        var cheaper = modifiers.Sum(player, ModifierTarget_HEAL_COSTS);
        Shr.Cost[] costs = [.. troop.healingCost.Select(c => Price.In(c.resourceName, TroopWork.Cost(c, cheaper, wish.amount)))];
        return new(row, wish.amount, costs, TroopWork.HealingSeconds(troop, modifiers.Sum(player, ModifierTarget_HEAL_TIME), wish.amount));
    }

    List<TroopRow> InHealing(long player) => [.. troops.Of(player).Where(t => t.Healing != null)];

    [Job(JOB)]
    void Finish(JobRow job, PushQueue push)
    {
        // The job does nothing if the healing is gone or its end lies in the future.
        if (InHealing(job.Player) is [var row, ..] && row.Healing!.DoneAt <= world.Now) End(job.Player, isHealed: true, push);
    }

    void End(long player, bool isHealed, PushQueue push)
    {
        world.Unplan(JOB, player, "");
        foreach (var row in InHealing(player))
        {
            // The amount is read before Healing is cleared below. It was taken from Wounded when
            // the healing began, so only a cancelled healing adds it back there.
            if (isHealed) Discharge(row, row.Healing!.Amount);
            else row.Wounded += row.Healing!.Amount;
            world.Table<TroopRow>().Edit(row).Healing = null;
            push.Save(player, TroopBook.Message(row));
        }
    }

    void Discharge(TroopRow row, int amount)
    {
        row.Ready += amount;
        stats.Add(row.Owner, StatNames.TROOPS_HEALED, amount);
    }

    /// <summary>The selected troops of one kind, with their part of the costs and the time.</summary>
    sealed record Patients(TroopRow Row, int Amount, Shr.Cost[] Costs, int Seconds);
}
