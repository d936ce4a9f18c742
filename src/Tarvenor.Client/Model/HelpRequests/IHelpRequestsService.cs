namespace Tarvenor.Model.HelpRequests;

/// Members of an alliance help each other.
public interface IHelpRequestsService
{
    /// Helps everybody who has asked.
    Promise AssistAll();
}
