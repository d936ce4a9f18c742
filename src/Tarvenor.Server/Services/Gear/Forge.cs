using System.Globalization;
using Tarvenor.Rules;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Items;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.Services.Resources;
using static Tarvenor.Proto.Shared.BuildingType;

namespace Tarvenor.Server.Services.Gear;

/// <summary>The crafting of a player's forge, which has one task at a time: start, speed-up, cancellation and claim.
/// It needs no job, because a finished task waits until the player claims it.</summary>
sealed class Forge(World world, GearBook gear, BuildingBook buildings, ResourceBook resources, ModifierBook modifiers) : IPlayerPart, IHurriedWork
{
    /// <summary>In seconds: the tolerance for a client's clock that is ahead.</summary>
    const int TOLERANCE = 2;

    public Req.ItemTargetType TargetType => Req.ItemTargetType.ItemTargetType_GUARDIAN_GEAR_CRAFTING_PROGRESS;

    public void Start(long player, Resp.GuardianGearDefinition plan)
    {
        if (buildings.IsLocked(player, BuildingType_FORGE) || buildings.Highest(player, BuildingType_FORGE) < plan.requiredForgeLevelToCraft)
            throw GearRefusal.ForgeTooLow();
        if (TaskOf(player) != null) throw Refusal.NoFreeQueue();
        gear.RequireRoom(player);
        resources.Pay(player, plan.craftingCosts);
        world.Table<CraftingRow>().Add(player, "", new()
        {
            Id = world.NextId(),
            Plan = plan.gearId,
            StartedAt = world.Now,
            DoneAt = world.Now + GearWork.CraftingSeconds(plan.craftingTime, modifiers.Sum(player, Shr.ModifierTarget.ModifierTarget_CRAFT_SPEED)),
            Paid = plan.craftingCosts.ToDictionary(cost => cost.resourceName, cost => cost.amount),
        });
    }

    /// <summary>Refused while the inventory is full. The finished piece then stays in the forge.</summary>
    public GearRow Claim(long player, long id)
    {
        var task = Own(player, id);
        var plan = gear.Plan(task.Plan);
        if (task.DoneAt > world.Now + TOLERANCE) throw Refusal.TooEarly();
        gear.RequireRoom(player);
        world.Table<CraftingRow>().Remove(task);
        return gear.Make(player, plan);
    }

    /// <summary>Refunds half of each material, rounded down.</summary>
    public void Cancel(long player, long id)
    {
        var task = Own(player, id);
        foreach (var (resource, amount) in task.Paid) resources.Add(player, resource, amount / 2);
        world.Table<CraftingRow>().Remove(task);
    }

    public IEnumerable<string> Targets(long player) => TaskOf(player) is { } task && task.DoneAt > world.Now ? [TargetOf(task)] : [];

    public long Rest(long player, string target) => Running(player, target).DoneAt - world.Now;

    public void Hurry(long player, string target, long seconds, PushQueue push)
    {
        var task = world.Table<CraftingRow>().Edit(Running(player, target));
        task.DoneAt = Math.Max(world.Now, task.DoneAt - seconds);
        push.Save(player, Progress(player));
    }

    public void Tell(long player, Resp.DynamicStartupData state) => state.guardianGearCraftingProgress = Progress(player);

    public Resp.CraftingProgressItemList Progress(long player) => TaskOf(player) is { } task
        ? new() { craftingProgressItem = [Message(task)] }
        : new() { isEmpty = true };

    CraftingRow? TaskOf(long player) => world.Table<CraftingRow>().Get(player);
    CraftingRow Own(long player, long id) => TaskOf(player) is { } task && task.Id == id ? task : throw Refusal.UnknownId();

    /// <summary>Also refuses a finished task, so that no speed-up item is wasted on it.</summary>
    CraftingRow Running(long player, string target) => Targets(player).Contains(target) ? TaskOf(player)! : throw Refusal.UnknownId();

    static Resp.CraftingProgressItem Message(CraftingRow task) =>
        new() { uniqueId = task.Id, itemId = task.Plan, craftingStartedAt = task.StartedAt, craftingFinishedAt = task.DoneAt };

    static string TargetOf(CraftingRow task) => task.Id.ToString(CultureInfo.InvariantCulture);
}
