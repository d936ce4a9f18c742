/*
 * Packs the arguments of each request into a Req.Ceremony and sends it under an action name of the
 * "ceremony" service. The promises carry no ceremony back to the caller. What the server answers
 * goes from HandleResponse, together with its action, to ChangedSignal, and the command bound to
 * that signal in CeremoniesBindings brings it into the model.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.Ceremonies;

/// <summary>Sends the sanctuary's requests and receives ceremonies.</summary>
public sealed class CeremoniesService : TvService, ICeremoniesService
{
    static readonly Type[] s_associatedResponses = [typeof(Resp.Ceremony)];

    [Inject] public CeremoniesServiceChangedSignal ChangedSignal { get; set; }

    public override string ServiceName => "ceremony";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise Start(long id, int ankhs) => SendRequest("start", new Req.Ceremony { id = id, providedAnkhsCost = ankhs });
    public Promise Cancel(long id) => SendRequest("cancel", new Req.Ceremony { id = id });
    public Promise Claim(long id, string source) => SendRequest("request_worship", new Req.Ceremony { id = id, sourceScreen = source });

    public Promise Generate(long id, bool forceCleanup, int ankhs) =>
        SendRequest("generate", new Req.Ceremony { id = id, forceCleanup = forceCleanup, providedAnkhsCost = ankhs });

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url) =>
        DispatchResponse(response, action, ChangedSignal);
}
