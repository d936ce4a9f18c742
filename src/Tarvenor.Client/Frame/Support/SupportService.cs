/*
 * Asks the "support" service for the player's support addresses. The answer comes back through
 * HandleResponse, which raises the signal for listeners and then resolves the promise that Link
 * returned.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Frame.Support;

/// <summary>Requests the addresses of the support pages.</summary>
public sealed class SupportService : TvService, ISupportService
{
    static readonly Type[] s_associatedResponses = [typeof(Resp.SupportSession)];

    [Inject] public ResponseSupportLinkReceivedSignal LinkReceivedSignal { get; set; }

    public override string ServiceName => "support";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise<Resp.SupportSession> Link() => Ask<Resp.SupportSession>("link");

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        // An answer of another type, or null, raises no signal and resolves nothing.
        if (response is not Resp.SupportSession session) return;
        LinkReceivedSignal.Dispatch(session);
        ResolvePromise(session);
    }
}
