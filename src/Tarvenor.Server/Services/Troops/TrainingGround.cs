/*
 * Runs the training orders of a city, one for troops and one for fortifications. Train checks the
 * queue and the room, takes payment, and then either adds the units at once or stores an order
 * with a job for its end. The order ends through the job, Hurry or Cancel. SetOrder is the only
 * place that changes the Training of a row, because the job and the used capacity must change with
 * it; Graduate is the only one that adds finished units.
 */
using Tarvenor.Rules;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Events;
using Tarvenor.Server.Services.Items;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.BuildingType;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.Troops;

/// <summary>Training in the barracks and building of fortifications in the stronghold. Each of the two runs one order at a time.</summary>
sealed class TrainingGround(
    World world, TroopBook troops, BuildingBook buildings, ResourceBook resources, Economy economy, ModifierBook modifiers, DeedBook deeds,
    StaticDataBook definitions)
    : IHurriedWork
{
    const string JOB = "training";

    public Req.ItemTargetType TargetType => Req.ItemTargetType.ItemTargetType_TROOP_TRAIN;

    /// <param name="offeredAnkhs">0 for a timed order; otherwise the displayed price to finish it at once.</param>
    public TroopRow Train(long player, Resp.TroopData troop, int amount, long offeredAnkhs)
    {
        bool isAtOnce = offeredAnkhs != 0;
        bool isFortification = TroopWork.IsFortification(troop);
        // The two queues are told apart only by the kind of troop, so an order for troops does not
        // block one for fortifications.
        var running = troops.Of(player).FirstOrDefault(t => t.Training != null && troops.IsFortification(t) == isFortification)?.Training;
        if (running != null && !isAtOnce) throw Refusal.NoFreeQueue();
        // Fortifications already in training are not yet Ready, so their number is passed along to
        // count against the support capacity.
        long most = isFortification ? RoomForFortifications(player, running?.Amount ?? 0) : (long)economy.Space(player, ResourceName_CURRENT_TRAIN);
        // This also covers a negative limit, which can result when more fortifications stand than
        // the stronghold supports.
        if (amount < 1 || amount > most) throw Refusal.LimitReached();

        var cheaper = modifiers.Sum(player, TroopWork.CostTargets(troop));
        Shr.Cost[] costs = [.. troop.cost.Select(c => Price.In(c.resourceName, TroopWork.Cost(c, cheaper, amount)))];
        int seconds = TroopWork.TrainingSeconds(troop, modifiers.Sum(player, TroopWork.SpeedTargets(troop)), amount);
        if (isAtOnce) resources.PayAtOnce(player, costs, seconds, offeredAnkhs);
        else resources.Pay(player, costs);

        var row = troops.Edit(player, troop.id);
        // Units finished at once do not touch a running order, even one on the same row.
        if (isAtOnce) Graduate(row, amount);
        else SetOrder(row, TroopOrder.Begin(amount, world.Now, seconds, costs));
        return row;
    }

    /// <summary>Refunds half of the cost.</summary>
    public TroopRow Cancel(long player, Shr.TroopId id)
    {
        if (troops.Find(player, id) is not { Training: { } order } row) throw Refusal.WrongState();
        // Each resource is halved in whole numbers, so 75 paid refunds 37.
        foreach (var (resource, amount) in order.Paid) resources.Add(player, resource, amount / 2);
        SetOrder(row, null);
        return row;
    }

    /// <summary>
    /// The key "TroopId_TROOP_T1_DAMAGER" becomes the target "TROOP_T1_DAMAGER"; Busy puts the
    /// prefix back.
    /// </summary>
    public IEnumerable<string> Targets(long player) => troops.Of(player).Where(t => t.Training != null).Select(t => t.Key["TroopId_".Length..]);

    public long Rest(long player, string target) => Math.Max(0, Busy(player, target).Training!.DoneAt - world.Now);

    public void Hurry(long player, string target, long seconds, PushQueue push)
    {
        var row = Busy(player, target);
        SetOrder(row, row.Training! with { DoneAt = row.Training.DoneAt - seconds });
        // At time 1000, an order due at 1300 and hurried by 300 seconds is due now and finishes
        // here. Finish then also removes the job that SetOrder has just planned.
        if (row.Training.DoneAt <= world.Now) Finish(row);
        push.Save(player, TroopBook.Message(row));
    }

    /// <param name="target">The id of the troop without its prefix, such as "TROOP_T1_DAMAGER".</param>
    TroopRow Busy(long player, string target) =>
        troops.Of(player).FirstOrDefault(t => t.Training != null && t.Key == $"TroopId_{target}") ?? throw Refusal.UnknownId();

    /// <summary>A single order is limited by the stronghold's training capacity, and the total number of fortifications by its support capacity.</summary>
    long RoomForFortifications(long player, int inTraining)
    {
        if (buildings.IsLocked(player, BuildingType_STRONGHOLD)) throw Refusal.RequirementMissing();
        var stronghold = definitions.Building(BuildingType_STRONGHOLD, buildings.Highest(player, BuildingType_STRONGHOLD))!;
        long standing = troops.Of(player).Where(troops.IsFortification).Sum(t => (long)t.Ready);
        // With a training capacity of 50, support for 200, 170 standing and 10 in training, the
        // room is 20.
        return Math.Min(stronghold.capacity!.capacity, stronghold.supported!.amount - standing - inTraining);
    }

    [Job(JOB)]
    void Finish(JobRow job, PushQueue push)
    {
        // The job's target is the row's key. A job is ignored if the order was cancelled or is not
        // due yet.
        if (world.Table<TroopRow>().Get(job.Player, job.Target) is not { Training: { } order } row || order.DoneAt > world.Now) return;
        Finish(row);
        push.Save(job.Player, TroopBook.Message(row));
    }

    void Finish(TroopRow row)
    {
        // Graduate must come first, because SetOrder clears the order that holds the amount.
        Graduate(row, row.Training!.Amount);
        SetOrder(row, null);
    }

    /// <summary>
    /// Trained only grows here, while Ready also falls when troops leave, so missions can rely on
    /// Trained.
    /// </summary>
    void Graduate(TroopRow row, int amount)
    {
        deeds.Train(row.Owner, Enum.Parse<Shr.TroopId>(row.Key), amount);
        row.Ready += amount;
        row.Trained += amount;
    }

    /// <summary>Updates the job and the used training capacity together with the order.</summary>
    void SetOrder(TroopRow row, TroopOrder? order)
    {
        // Only the difference to the old order is booked, so this must run before Training is
        // replaced. A new order of 40 adds 40, hurrying it adds 0, and its end subtracts 40.
        // Fortifications do not use this capacity.
        if (!troops.IsFortification(row)) resources.Add(row.Owner, ResourceName_CURRENT_TRAIN, (order?.Amount ?? 0) - (row.Training?.Amount ?? 0));
        world.Table<TroopRow>().Edit(row).Training = order;
        // Removing the old job first keeps one job per row when an order is moved to another time.
        world.Unplan(JOB, row.Owner, row.Key);
        if (order != null) world.Plan(order.DoneAt, JOB, row.Owner, row.Key);
    }
}
