using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Guardians;

namespace Tarvenor.Server.Services.Marches;

/// Turns marches into the wire's messages, and tells their owners about them.
sealed class MarchMessages(World world, MarchBook marches, CityBook cities, GuardianBook guardians, GuardianMessages guardianMessages) : IPlayerPart
{
    public void Push(MarchRow march, PushQueue push)
    {
        if (IsPlayers(march)) push.Save(march.Owner, Extended(march));
    }

    public void PushRemoval(MarchRow march, PushQueue push)
    {
        if (IsPlayers(march)) push.Delete(march.Owner, Extended(march));
    }

    public void Tell(long player, Resp.DynamicStartupData state) => state.ownMarches = [.. marches.Of(player).Select(Extended)];

    /// All that the owner may know.
    public Resp.ExtendedMarch Extended(MarchRow march) => new()
    {
        march = Message(march, march.Owner),
        army = Army(march, march.Owner),
        originCity = IsPlayers(march) ? cities.Message(march.Owner) : null,
        loot = [.. march.Loot.Select(loot => loot.ToReward())],
        targetLocaKey = march.TargetName,
        targetPlayer = march.TargetPlayer == 0 ? null : guardianMessages.Info(march.TargetPlayer),
        targetId = march.TargetId,
        targetType = march.TargetType,
        gatheringSpeed = (float)march.GatheringSpeed,
        lootCapacity = march.Capacity,
    };

    /// A gathering march as other players see it: what it takes from the ground, without its troops and loot.
    public Resp.ExtendedMarch Gathering(MarchRow march, long viewer) => new()
    {
        march = Message(march, viewer),
        army = Army(march, viewer),
        targetLocaKey = march.TargetName,
        targetId = march.TargetId,
        targetType = march.TargetType,
        gatheringSpeed = (float)march.GatheringSpeed,
        lootCapacity = march.Capacity,
    };

    /// As the viewer sees the march on the map.
    public Resp.March Message(MarchRow march, long viewer) => new()
    {
        id = march.Id,
        player = guardianMessages.Info(march.Owner),
        startAt = march.StartAt,
        arrivalAt = march.ArrivalAt,
        marchType = march.Type,
        origin = march.Origin.ToMessage(),
        target = march.Target.ToMessage(),
        lastUpdated = march.StartAt,
        reachedDestination = march.HasArrived,
        army = Army(march, viewer),
    };

    /// Everybody sees the guardian walk, but only the owner knows the troops.
    public Shr.Army Army(MarchRow march, long viewer) => new()
    {
        troops = march.Owner != viewer ? [] : [.. march.Troops.Select(Message)],
        guardians = guardians.Find(march.Owner, march.Guardian) is { } leader ? [guardianMessages.Message(leader)] : [],
    };

    static Resp.Troop Message(MarchTroop troop) => new() { troopId = troop.Id, amount = troop.Ready, inHospitalAmount = troop.Wounded };

    bool IsPlayers(MarchRow march) => world.Table<PlayerRow>().Get(march.Owner) != null;
}
