using Tarvenor.Net;

namespace Tarvenor.Model.Rallies;

/// <summary>Members of an alliance march together.</summary>
public interface IRallyService : IService
{
    Promise<Resp.RallyDetailList> RequestRallyDetailList();
    Promise<Resp.RallyDetail> RequestRallyDetail(long rallyId);
    Promise<Resp.RallyDetailList> RequestRallyDetails(List<long> rallyIds);
    /// <summary>Asks only for what is missing, and not at all if nothing is.</summary>
    void RequestAllUnknownDetails();
    /// <summary>Asks only if there are rallies.</summary>
    void RequestAllDetails();

    /// <summary>Calls off a rally that the player has started.</summary>
    Promise StopRally(long rallyId);
    Promise LeaveRally(long rallyId);
    Promise KickRallyParticipant(long rallyId, int playerId);
}
