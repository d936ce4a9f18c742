/*
 * Sends the logout request and, once an answer is handled, dispatches the response signal before
 * it resolves the promise. The answer's content is not read, and the local session stays
 * untouched, as LogoutPlayerCommand ends that.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Frame.Logouts;

public sealed class LogoutService : TvService, ILogoutService
{
    [Inject] public LogoutServiceResponseSignal LogoutServiceResponseSignal { get; set; }

    public override string ServiceName => "logout";
    public override IReadOnlyList<Type>? AssociatedResponses => null;

    public Promise Logout() => SendRequest("");

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        LogoutServiceResponseSignal.Dispatch();
        ResolvePromise();
    }
}
