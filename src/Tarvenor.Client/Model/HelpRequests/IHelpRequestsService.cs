using Tarvenor.Net;

namespace Tarvenor.Model.HelpRequests;

/// Members of an alliance help each other.
public interface IHelpRequestsService : IService
{
    /// The player's own requests; null if the server does not answer with them.
    Promise<Resp.HelpRequestListOwn?> ListSent();
    Promise GrantHelp(long helpRequestId);
    /// Helps everybody who has asked.
    Promise AssistAll();
}
