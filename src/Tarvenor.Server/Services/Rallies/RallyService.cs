/*
 * Answers players' requests about rallies. Lookups take their rallies from `RallyViewers`, which
 * filters them for the asking player, and turn them into messages with `RallyMessages`. Changes go
 * to `RallyCourse`, but only after `Waiting` has found a rally of the player's alliance that has
 * not set out. `Own` adds the check for the leader, and `ArmyOf` picks one ally's march. These
 * helpers throw, so a refused request changes nothing.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Marches;
using static Tarvenor.Proto.Shared.ReportSummary;

namespace Tarvenor.Server.Services.Rallies;

/// <summary>Handles requests to show and cancel rallies, to leave them, and to dismiss participants.</summary>
[GameService("rally")]
sealed class RallyService(RallyBook rallies, RallyCourse course, RallyMessages messages, RallyViewers viewers)
{
    [Method("list")]
    Answer List(long player) => new Resp.RallyDetailList { rally = [.. viewers.VisibleTo(player).Select(rally => messages.Detail(rally, player))] };

    /// <summary>For rallies that no longer exist, the response contains only the id.</summary>
    [Method("get_by_ids")]
    Answer List(long player, Req.RallyIds request) => new Resp.RallyDetailList { rally = [.. request.ids.Distinct().Select(id => Detail(player, id))] };

    [Method("get")]
    Answer Get(long player, Req.RallyId request) => Detail(player, request.id);

    [Method("stop")]
    Answer Stop(long player, Req.RallyId request, PushQueue push)
    {
        course.CallOff(Own(player, request.id), ReportSummary_RALLY_CANCELLED_BY_REQUEST, push);
        return Answer.Ack;
    }

    [Method("leave")]
    Answer Leave(long player, Req.RallyId request, PushQueue push)
    {
        var rally = Waiting(player, request.id);
        course.SendHome(ArmyOf(rally, player), push);
        return Answer.Ack;
    }

    [Method("kick")]
    Answer Kick(long player, Req.KickRallyParticipant request, PushQueue push)
    {
        // A request without a rally id is looked up as id 0 and takes the same path through the
        // checks.
        var rally = Own(player, request.rallyId?.id ?? 0);
        course.Dismiss(ArmyOf(rally, request.playerId), rally, ReportSummary_RALLY_CANCELLED_PLAYER_KICKED, push);
        return Answer.Ack;
    }

    /// <summary>
    /// A rally that the player may not see gives the same answer as one that does not exist: a
    /// detail with only the id.
    /// </summary>
    Resp.RallyDetail Detail(long player, long id) =>
        viewers.VisibleTo(player).FirstOrDefault(rally => rally.Id == id) is { } rally ? messages.Detail(rally, player) : new() { id = id };

    /// <summary>Refuses rallies that have set out, because they cannot be changed.</summary>
    RallyRow Waiting(long player, long id) =>
        rallies.Find(id) is { } rally && viewers.IsAlly(player, rally) && rallies.IsWaiting(rally) ? rally : throw RallyRefusal.Gone();

    /// <summary>
    /// `Waiting` throws first, so an ally who is not the leader gets `NotAllowed`, while a player
    /// from elsewhere gets `Gone`.
    /// </summary>
    RallyRow Own(long player, long id) => Waiting(player, id) is { } rally && rally.Owner == player ? rally : throw Refusal.NotAllowed();

    MarchRow ArmyOf(RallyRow rally, long person) =>
        rallies.SupportersOf(rally).FirstOrDefault(march => march.Owner == person) ?? throw Refusal.UnknownId();
}
