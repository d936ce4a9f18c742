using Tarvenor.Rules;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Server.Services.Gathering;

/// Marches that gather on the farming grounds of the map.
sealed class FieldGathering(World world, MapBook map, MarchBook marches, ArmyRules army, MarchModifiers modifiers, GuardianBook guardians, StaticDataBook definitions)
    : IMarchKind
{
    public bool Handles(Shr.MarchType type, Shr.TargetType target) => (type, target) == (MarchType_FARM, Shr.TargetType.TargetType_FARMINGGROUND);

    public MarchGoal Aim(long player, Req.March order)
    {
        if (map.Find(order.targetObjectId) is not { Kind: MapThingKind.FarmingGround, Amount: > 0 } ground) throw MarchRefusal.TargetGone();
        if (marches.Of(player).Any(march => march.TargetId == ground.Id && !MarchCourse.IsReturning(march))) throw Refusal.WrongState();
        return new(ground.Id, ground.Tile) { Name = ground.Resource.ToString()["ResourceName_".Length..] };
    }

    /// Nothing can be gathered on a ground that somebody else has taken first.
    public MarchStay? Arrive(MarchRow march, PushQueue push)
    {
        var ground = map.Find(march.TargetId)!;
        if (marches.OccupierOf(ground.Id) != null || ground.Amount < 1) return null;
        march.Capacity = army.Capacity(march);
        march.GatheringSpeed = Speed(march, ground);
        if (march.Capacity < 1) return null;
        long end = world.Now + GameRound.Up(Math.Min(march.Capacity, ground.Amount) / march.GatheringSpeed);
        return new(MarchType_OCCUPIER, ground.ExpiresAt == 0 ? end : Math.Min(end, ground.ExpiresAt));
    }

    public void Leave(MarchRow march, bool isRecalled, PushQueue push)
    {
        long gathered = (long)Math.Min(march.Capacity, march.GatheringSpeed * (world.Now - march.StartAt));
        if (map.Find(march.TargetId) is { } ground)
        {
            gathered = Math.Min(gathered, ground.Amount);
            map.Edit(ground).Amount -= (int)gathered;
            if (ground.Amount < 1) map.Remove(ground);
        }
        march.Take("RESOURCE", march.TargetName, gathered);
        march.GatheringSpeed = march.Capacity = 0;
    }

    double Speed(MarchRow march, MapThingRow ground)
    {
        var faster = modifiers.Sum(march.Owner, guardians.Find(march.Owner, march.Guardian), Shr.ModifierTarget.ModifierTarget_PLUNDER_SPEED);
        return faster.Of(definitions.Data.farmingGrounds.Find(data => data.resource == ground.Resource && data.level == ground.Level)!.gatherSpeed);
    }
}
