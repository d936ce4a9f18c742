using Tarvenor.Net;

namespace Tarvenor.Model.HelpRequests;

/// Members of an alliance help each other.
public interface IHelpRequestsService : IService
{
    /// Helps everybody who has asked.
    Promise AssistAll();
}
