/*
 * Turns a march row into messages of different depth. Message builds the map view, which Extended
 * wraps with loot, home city and target for the owner, and Gathering wraps with less for other
 * viewers. The viewer's id passes down to Army, which fills in troops only if it equals the
 * owner's. Push, PushRemoval and Tell deliver the owner's version as a save, a delete or a part of
 * the startup state.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Guardians;

namespace Tarvenor.Server.Services.Marches;

/// <summary>Converts marches to messages, and sends them to their owners.</summary>
sealed class MarchMessages(World world, MarchBook marches, CityBook cities, GuardianBook guardians, GuardianMessages guardianMessages) : IPlayerPart
{
    /// <summary>
    /// The message is built from the row as it is now, so stage, type and times must be set before
    /// the call, as MarchCourse does.
    /// </summary>
    public void Push(MarchRow march, PushQueue push)
    {
        if (IsPlayers(march)) push.Save(march.Owner, Extended(march));
    }

    /// <summary>
    /// MarchCourse.End calls this before it removes the row, and the deletion carries the full
    /// message, not only the id.
    /// </summary>
    public void PushRemoval(MarchRow march, PushQueue push)
    {
        if (IsPlayers(march)) push.Delete(march.Owner, Extended(march));
    }

    /// <summary>
    /// Armies on their way home or gathering for a rally are included. Guests in the player's city
    /// are not, because they belong to their senders.
    /// </summary>
    public void Tell(long player, Resp.DynamicStartupData state) => state.ownMarches = [.. marches.Of(player).Select(Extended)];

    /// <summary>The details for the march's owner.</summary>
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

    /// <summary>The details of a gathering march for other players: its effect on the ground, without troops and loot.</summary>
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

    /// <summary>The march as the viewer sees it on the map.</summary>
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

    /// <summary>The guardian is visible to everybody, but the troops only to the owner.</summary>
    public Shr.Army Army(MarchRow march, long viewer) => new()
    {
        troops = march.Owner != viewer ? [] : [.. march.Troops.Select(Message)],
        guardians = guardians.Find(march.Owner, march.Guardian) is { } leader ? [guardianMessages.Message(leader)] : [],
    };

    /// <summary>
    /// Wounded troops are counted apart even while they still travel: 80 ready and 20 wounded give
    /// an amount of 80 and an inHospitalAmount of 20.
    /// </summary>
    static Resp.Troop Message(MarchTroop troop) => new() { troopId = troop.Id, amount = troop.Ready, inHospitalAmount = troop.Wounded };

    /// <summary>
    /// Bots own marches too, but have no PlayerRow. Their marches are therefore never pushed, and
    /// Extended leaves out their origin city.
    /// </summary>
    bool IsPlayers(MarchRow march) => world.Table<PlayerRow>().Get(march.Owner) != null;
}
