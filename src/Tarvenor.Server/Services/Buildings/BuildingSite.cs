/*
 * Runs the timed tasks of buildings. Raise and TearDown find a queue, fill the task fields of the
 * row and plan a job for the end time; the job, or a Hurry that uses up the remaining time, leads
 * to Finish, which raises the level or removes the building. Payment in ankhs skips the task and
 * raises the level at once. A row has at most one task, and DoneAt above 0 marks it as busy. The
 * row's end time and the planned job must change together.
 */
using System.Globalization;
using Tarvenor.Rules;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Events;
using Tarvenor.Server.Services.Items;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.Services.Queues;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Server.Services.Rewards;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.CityBuildingState;
using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Server.Services.Buildings;

/// <summary>The construction and upgrade of buildings: start, end, speed-up and cancellation.</summary>
sealed class BuildingSite(World world, BuildingBook buildings, QueueBook queues, ResourceBook resources,
    ModifierBook modifiers, RewardBook rewards, DeedBook deeds, StaticDataBook definitions) : IHurriedWork
{
    const string JOB = "building";

    /// <param name="place">Called after the payment. Returns the building, and creates it if it is new.</param>
    public BuildingRow Raise(long player, Resp.BuildingData next, Req.Building request, Func<BuildingRow> place, PushQueue push)
    {
        var cheaper = modifiers.Sum(player, ModifierTarget_CONSTRUCTION_COST);
        Shr.Cost[] costs = [.. next.cost.Select(c => Price.In(c.resourceName, BuildingWork.Amount(c, cheaper)))];
        long seconds = BuildingWork.Seconds(next.buildTime, modifiers.Sum(player, ModifierTarget_CONSTRUCTION_SPEED));
        // This path takes no queue and plans no job, so the building stays idle and only its level
        // changes.
        if (request.providedAnkhsCost > 0)
        {
            resources.PayAtOnce(player, costs, seconds, request.providedAnkhsCost);
            var done = place();
            Grow(done, push);
            return done;
        }
        // The queue is found before the payment, so a refusal for lack of a queue costs the player
        // nothing.
        long queue = queues.Free(player, request.queueId, seconds) ?? throw Refusal.NoFreeQueue();
        resources.Pay(player, costs);
        // The row is created or opened for editing only now, so a refused payment leaves no
        // building behind.
        var building = place();
        building.Paid = costs.ToDictionary(c => c.resourceName, c => c.amount);
        // Level 0 means that the row was just created, so this is a first construction and not an
        // upgrade.
        Start(building, building.Level == 0 ? CityBuildingState_CONSTRUCTING : CityBuildingState_UPGRADING, queue, seconds);
        return building;
    }

    public void TearDown(long player, BuildingRow building, long wishedQueue)
    {
        // Needs a finished building, because level 0 has no definition to take the build time
        // from.
        var level = buildings.Definition(building)!;
        long seconds = BuildingWork.SecondsToTearDown(level.buildTime, modifiers.Sum(player, ModifierTarget_CONSTRUCTION_SPEED),
            definitions.Data.buildingDeconstructionTimeDivisor);
        long queue = queues.Free(player, wishedQueue, seconds) ?? throw Refusal.NoFreeQueue();
        // Start only assigns fields, so the row must be opened for editing before it.
        world.Table<BuildingRow>().Edit(building);
        Start(building, CityBuildingState_DESTRUCTING, queue, seconds);
    }

    /// <summary>Refunds half of the costs. A building that was never finished is removed.</summary>
    public void Cancel(long player, BuildingRow building)
    {
        // The refund must come before Rest, which empties Paid. Integer division rounds down: 75
        // paid gives 37 back. A demolition has nothing in Paid and refunds nothing.
        foreach (var (resource, amount) in building.Paid) resources.Add(player, resource, amount / 2);
        Rest(building);
        if (building.Level == 0) world.Table<BuildingRow>().Remove(building);
    }

    public Req.ItemTargetType TargetType => Req.ItemTargetType.ItemTargetType_BUILDING_LEVEL_CHANGE;

    public IEnumerable<string> Targets(long player) => buildings.Of(player).Where(b => b.DoneAt > 0).Select(b => $"{b.Slot}");

    public long Rest(long player, string slot) => Math.Max(0, Busy(player, slot).DoneAt - world.Now);

    public void Hurry(long player, string slot, long seconds, PushQueue push)
    {
        var building = Busy(player, slot);
        // With 100 seconds left, a speed-up of 60 leaves 40 and plans the job again; one of 100 or
        // more finishes the building here.
        world.Table<BuildingRow>().Edit(building).DoneAt -= seconds;
        world.Unplan(JOB, player, building.Key);
        if (building.DoneAt <= world.Now) Finish(building, push);
        else
        {
            world.Plan(building.DoneAt, JOB, player, building.Key);
            push.Save(player, BuildingBook.Message(building));
        }
    }

    /// <summary>
    /// Targets are slot numbers as text. Only plain digits are accepted, without sign or spaces,
    /// and a slot that is empty or has no running task is refused as unknown.
    /// </summary>
    BuildingRow Busy(long player, string slot) =>
        int.TryParse(slot, NumberStyles.None, CultureInfo.InvariantCulture, out int number) && buildings.At(player, number) is { DoneAt: > 0 } building
            ? building
            : throw Refusal.UnknownId();

    [Job(JOB)]
    void Finish(JobRow job, PushQueue push)
    {
        // The job acts only if the building still exists and its task is really due, so a job that
        // no longer fits the row does nothing.
        if (world.Table<BuildingRow>().Get(job.Player, job.Target) is { DoneAt: > 0 } building && building.DoneAt <= world.Now) Finish(building, push);
    }

    void Finish(BuildingRow building, PushQueue push)
    {
        // The state is read before Rest sets it back to idle; afterwards a demolition could not be
        // told from an upgrade.
        bool isGone = building.State == CityBuildingState_DESTRUCTING;
        Rest(building);
        if (isGone)
        {
            world.Table<BuildingRow>().Remove(building);
            push.Delete(building.Owner, BuildingBook.Message(building));
            return;
        }
        Grow(building, push);
        push.Save(building.Owner, BuildingBook.Message(building));
    }

    void Grow(BuildingRow building, PushQueue push)
    {
        // Whether the building is new must be asked before the level rises. The reward below is
        // then that of the level just reached.
        deeds.Build(building.Owner, isNew: building.Level == 0);
        building.Level++;
        rewards.Give(building.Owner, buildings.Definition(building)!.reward, push);
    }

    /// <summary>
    /// Expects a row that was just added or is already open for editing.
    /// </summary>
    void Start(BuildingRow building, Shr.CityBuildingState state, long queue, long seconds)
    {
        building.State = state;
        building.Queue = queue;
        building.StartedAt = world.Now;
        building.DoneAt = world.Now + seconds;
        world.Plan(building.DoneAt, JOB, building.Owner, building.Key);
    }

    /// <summary>
    /// Ends the task without judging its outcome: the job is dropped and the row becomes idle.
    /// Callers must first read what they need from State or Paid.
    /// </summary>
    void Rest(BuildingRow building)
    {
        world.Table<BuildingRow>().Edit(building);
        world.Unplan(JOB, building.Owner, building.Key);
        building.State = CityBuildingState_IDLE;
        building.Queue = 0;
        building.StartedAt = 0;
        building.DoneAt = 0;
        building.Paid = [];
    }
}
