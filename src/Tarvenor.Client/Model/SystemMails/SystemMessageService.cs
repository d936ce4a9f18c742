using Tarvenor.Net;

namespace Tarvenor.Model.SystemMails;

// STAND-IN(mail): the service drops its answers and pushes, and most of its requests are missing.
/// Asks how many mails of the system there are.
public sealed class SystemMessageService : ComingService, ISystemMessageService
{
    public SystemMessageService() : base("systemmails", typeof(Resp.SystemMailHeaderList), typeof(Resp.SystemMailCount), typeof(Resp.SystemMailId)) =>
        AllowedConcurrentMethods = ["list", "delete", "delete_all", "count"];

    public Promise<Resp.SystemMailCount> Count() => SendRequest<Resp.SystemMailCount>("count");

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        if (response is Resp.SystemMailCount count) ResolvePromise(count);
    }
}
