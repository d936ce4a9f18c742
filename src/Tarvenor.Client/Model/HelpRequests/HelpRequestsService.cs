namespace Tarvenor.Model.HelpRequests;

/// Hears of requests for help.
public sealed class HelpRequestsService() : ComingService(
    "helprequests", typeof(Resp.HelpRequestList), typeof(Resp.HelpRequestListOwn), typeof(Resp.HelpRequest)), IHelpRequestsService
{
    public Promise AssistAll() => SendRequest("assist_all");
}
