using Tarvenor.Rules;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Stats;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Server.Services.Gathering;

/// Marches that gather on the farming grounds of the map. The ground keeps its amount until they leave.
sealed class FieldGathering(
    World world, MapBook map, MarchBook marches, ArmyRules army, MarchModifiers modifiers, GuardianBook guardians, StatBook stats,
    StaticDataBook definitions) : IMarchKind
{
    public bool Handles(Shr.MarchType type, Shr.TargetType target) => (type, target) == (MarchType_FARM, Shr.TargetType.TargetType_FARMINGGROUND);

    public MarchGoal Aim(long player, Req.March order)
    {
        if (map.Find(order.targetObjectId) is not { Kind: MapThingKind.FarmingGround } ground) throw MarchRefusal.TargetGone();
        if (marches.Of(player).Any(march => march.TargetId == ground.Id && march.Stage != MarchStage.Returning)) throw Refusal.WrongState();
        if (ground.Type != "" && guardians.Find(player, order.army?.guardians.FirstOrDefault()?.id ?? 0)?.Key != ground.Type) throw Refusal.RequirementMissing();
        return new(ground.Id, ground.Tile) { Name = ground.Resource.ToString()["ResourceName_".Length..] };
    }

    /// Turns back at once if somebody else has come first.
    public MarchStay? Arrive(MarchRow march, PushQueue push)
    {
        var ground = map.Find(march.TargetId)!;
        long capacity = ground.Resource == Shr.ResourceName.ResourceName_WORSHIP
            ? GameRound.Down(army.Capacity(march) * (double)definitions.Data.worshipLootFactor)
            : army.Capacity(march);
        if (marches.OccupierOf(ground.Id) != null || capacity < 1) return null;

        march.Capacity = Math.Min(capacity, ground.Amount);
        march.GatheringSpeed = Speed(march, ground);
        long end = world.Now + GameRound.Up(march.Capacity / march.GatheringSpeed);
        return new(MarchType_OCCUPIER, Math.Min(end, ground.ExpiresAt));
    }

    public void Leave(MarchRow march, bool isRecalled, PushQueue push)
    {
        long gathered = (long)Math.Min(march.Capacity, march.GatheringSpeed * (world.Now - march.StartAt));
        if (map.Find(march.TargetId) is { } ground)
        {
            map.Edit(ground).Amount -= (int)gathered;
            if (ground.Amount < 1) map.Remove(ground);
        }
        march.Take("RESOURCE", march.TargetName, gathered);
        march.GatheringSpeed = march.Capacity = 0;
        stats.Add(march.Owner, $"{march.TargetName}_FARMED", gathered);
    }

    double Speed(MarchRow march, MapThingRow ground)
    {
        var faster = modifiers.Sum(march.Owner, guardians.Find(march.Owner, march.Guardian), Shr.ModifierTarget.ModifierTarget_PLUNDER_SPEED);
        return faster.Of(definitions.Data.farmingGrounds.Find(data => data.resource == ground.Resource && data.level == ground.Level)!.gatherSpeed);
    }
}
