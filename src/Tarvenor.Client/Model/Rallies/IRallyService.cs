using Tarvenor.Net;

namespace Tarvenor.Model.Rallies;

/// Members of an alliance march together.
public interface IRallyService : IService
{
    Promise<Resp.RallyDetailList> RequestRallyDetailList();
    Promise<Resp.RallyDetail> RequestRallyDetail(long rallyId);
    Promise<Resp.RallyDetailList> RequestRallyDetails(List<long> rallyIds);
    /// Asks only for what is missing, and not at all if nothing is.
    void RequestAllUnknownDetails();
    /// Asks only if there are rallies.
    void RequestAllDetails();

    /// Calls off a rally that the player has started.
    Promise StopRally(long rallyId);
    Promise LeaveRally(long rallyId);
    Promise KickRallyParticipant(long rallyId, int playerId);
}
