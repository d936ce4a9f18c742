/*
 * Sends the request through the base class and dispatches the matching answer as a signal, which
 * StrategicMapBindings ties to the command that updates the model.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.WorldMap.Data;

/// <summary>Requests the positions of the player's alliance members and buildings.</summary>
public sealed class StrategicMapService : TvService, IStrategicMapService
{
    public const string SERVICE_NAME = "map";
    public const string METHOD_INFO = "strategicmap_info";

    static readonly Type[] s_associatedResponses = [typeof(Resp.StrategicMapInfo)];

    [Inject] public StrategicMapServiceChangedSignal StrategicMapServiceChangedSignal { get; set; }

    public override string ServiceName => SERVICE_NAME;
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise RequestInfo() => Ask(METHOD_INFO);

    protected override void HandleResponse(object? response, ServerActionType actionType, Headers? headers, string url)
    {
        // Null or a response of another type dispatches nothing and leaves the promise alone.
        if (response is not Resp.StrategicMapInfo info) return;
        // The signal goes out first, so that code waiting on the promise continues after the
        // dispatch.
        StrategicMapServiceChangedSignal.Dispatch(info);
        ResolvePromise();
    }
}
