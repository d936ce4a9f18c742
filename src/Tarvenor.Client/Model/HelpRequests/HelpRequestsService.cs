namespace Tarvenor.Model.HelpRequests;

// STAND-IN(alliances): the service drops its answers and pushes, and most of its requests are missing.
/// Hears of requests for help.
public sealed class HelpRequestsService() : ComingService(
    "helprequests", typeof(Resp.HelpRequestList), typeof(Resp.HelpRequestListOwn), typeof(Resp.HelpRequest)), IHelpRequestsService
{
    public Promise AssistAll() => SendRequest("assist_all");
}
