using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Server.Services.Marches;

/// <summary>Handles requests to send, recall and show marches.</summary>
[GameService("march")]
sealed class MarchService(MarchOrders orders, MarchProgress progress, MarchBook marches, MarchMessages messages)
{
    [Method("send")]
    Answer Send(long player, Req.March request, PushQueue push)
    {
        // These have requests of their own: "rally/start" and "rally/join".
        if (TypeOf(player, request) is var type && type is MarchType_RALLY_ATTACK or MarchType_RALLY_SUPPORT) throw Refusal.NotAllowed();
        return messages.Extended(orders.Send(player, type, request, push));
    }

    /// <summary>Players can also send reinforcements in their own city home.</summary>
    [Method("recall")]
    Answer Recall(long player, Req.MarchRecallRequest request, PushQueue push)
    {
        if (marches.GuestsOf(player).FirstOrDefault(march => march.Id == request.id) is { } guest)
        {
            progress.Recall(guest, push);
            return Answer.Ack;
        }
        var march = Own(player, request.id);
        progress.Recall(march, push);
        return messages.Extended(march);
    }

    /// <summary>Ignores armies that are on their way home, and rallies that have set out.</summary>
    [Method("recall_all")]
    Answer RecallAll(long player, PushQueue push)
    {
        foreach (var march in marches.Of(player).Where(MarchProgress.MayRecall).ToArray()) progress.Recall(march, push);
        return Answer.Ack;
    }

    /// <summary>Finds the march by its id, or by the id of the farming ground on which it gathers.
    /// Other players' marches are only visible while they gather.</summary>
    [Method("info")]
    Answer Info(long player, Req.MarchInfoRequest request)
    {
        var march = request.marchId != 0 ? marches.Find(request.marchId)
            : marches.OccupierOf(request.farmingGroundId) ?? marches.Of(player).FirstOrDefault(own => own.TargetId == request.farmingGroundId);
        if (march?.Owner == player) return messages.Extended(march);
        if (march?.Type == MarchType_OCCUPIER) return messages.Gathering(march, player);
        // A client's map may still show an army that has left its ground.
        return request.marchId == 0 ? Answer.Ack : throw Refusal.UnknownId();
    }

    MarchRow Own(long player, long id) => marches.Of(player).FirstOrDefault(march => march.Id == id) ?? throw Refusal.UnknownId();

    /// <summary>Clients leave out the type of an attack. At a farming ground it then depends on whether somebody else gathers there.</summary>
    Shr.MarchType TypeOf(long player, Req.March order) => order.marchType != 0 ? order.marchType : order.targetType switch
    {
        Shr.TargetType.TargetType_MONSTER => MarchType_MONSTERATTACK,
        Shr.TargetType.TargetType_DUNGEON => MarchType_RALLY_ATTACK,
        Shr.TargetType.TargetType_FARMINGGROUND when marches.OccupierOf(order.targetObjectId) is not { } occupier || occupier.Owner == player => MarchType_FARM,
        Shr.TargetType.TargetType_FARMINGGROUND or Shr.TargetType.TargetType_CITY => MarchType_PLUNDER,
        _ => throw Refusal.UnknownId(),
    };
}
