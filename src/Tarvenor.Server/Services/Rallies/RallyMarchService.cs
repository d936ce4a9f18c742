/*
 * Turns players' requests to start or join a rally into marches. Starting checks the order, sends
 * the leader's army through MarchOrders, and only then makes the rally from that march with
 * RallyCourse.Call, whose row goes on to the bots. Joining needs an existing rally and sends a
 * support march towards it.
 */
using Tarvenor.Rules;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using static Tarvenor.Proto.Shared.MarchType;
using static Tarvenor.Proto.Shared.TargetType;

namespace Tarvenor.Server.Services.Rallies;

/// <summary>Handles requests to start and join rallies.</summary>
[GameService("march")]
sealed class RallyMarchService(
    World world, RallyBook rallies, RallyCourse course, RallyRules rules, MarchOrders orders, MarchMessages messages, AllianceGate gate, MapBook map,
    RallyingBots bots)
{
    [Method("rally/start")]
    Answer Start(long player, Req.RallyAttack request, PushQueue push)
    {
        var order = request.march ?? throw Refusal.UnknownId();
        var alliance = gate.Own(player);
        if (!RallyWork.Delays.Contains(order.startDelay)) throw Refusal.LimitReached();
        // Clients send the target type of a player together with the id of his city.
        if (order.targetType == TargetType_PLAYER) order.targetType = TargetType_CITY;
        // Runs before the army is sent. A leader's TargetId and TargetChildId are what a later
        // order is compared with.
        if (rallies.Of(alliance.Id).Any(rally => IsSame(player, rally, order))) throw RallyRefusal.Duplicate();

        var march = orders.Send(player, MarchType_RALLY_ATTACK, order, push);
        // Needs the march row, so it follows Send. An army that equals the capacity is refused
        // too, which keeps room for at least one ally's troop: with a capacity of 1000, 999 pass
        // and 1000 do not.
        if (march.Troops.Sum(troop => (long)troop.Ready) >= rules.Capacity(player, march.TargetType)) throw RallyRefusal.TooManyTroops();
        // The dungeon must last through the waiting time and the leader's own travel. With a delay
        // of 300 and a travel time of 120 it must not expire before now + 420; exactly then is
        // accepted. Slower allies are not considered here.
        if (map.Find(march.TargetId) is { Kind: MapThingKind.Dungeon } dungeon && dungeon.ExpiresAt < world.Now + order.startDelay + march.TravelSeconds)
            throw RallyRefusal.DungeonClosesBefore();
        bots.Join(course.Call(march, alliance.Id, order.startDelay, push));
        return messages.Extended(march);
    }

    [Method("rally/join")]
    Answer Join(long player, Req.RallyAttack request, PushQueue push)
    {
        var order = request.march ?? throw Refusal.UnknownId();
        var rally = rallies.Find(order.rallyId) ?? throw RallyRefusal.Gone();
        // The leader's march decides the target type, whatever the client has sent.
        order.targetType = rallies.LeaderOf(rally).TargetType;
        return messages.Extended(orders.Send(player, MarchType_RALLY_SUPPORT, order, push));
    }

    /// <summary>True if the order repeats a rally: an alliance can have one against each apostate, and one per member against other targets.</summary>
    bool IsSame(long player, RallyRow rally, Req.March order)
    {
        var leader = rallies.LeaderOf(rally);
        // If one member's rally targets an apostate, another member's order for it is a duplicate;
        // for a city, only a second order by the same owner is.
        return (leader.TargetId, leader.TargetChildId) == (order.targetObjectId, order.targetChildId)
            && (rally.Owner == player || order.targetType == TargetType_DUNGEON);
    }
}
