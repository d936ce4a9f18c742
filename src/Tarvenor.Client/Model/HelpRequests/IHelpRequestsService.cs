using Tarvenor.Net;

namespace Tarvenor.Model.HelpRequests;

/// <summary>Members of an alliance help each other.</summary>
public interface IHelpRequestsService : IService
{
    /// <summary>The player's own requests; null if the server does not answer with them.</summary>
    Promise<Resp.HelpRequestListOwn?> ListSent();
    Promise GrantHelp(long helpRequestId);
    /// <summary>Helps everybody who has asked.</summary>
    Promise AssistAll();
}
