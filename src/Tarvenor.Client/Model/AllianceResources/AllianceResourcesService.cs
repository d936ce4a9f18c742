/*
 * Requests the alliance's stocks and passes the answer on as a signal. RequestResources returns
 * nothing to wait for: the answer comes to HandleResponse, its signal runs the command that fills
 * AllianceResourcesModel, and that model's own signal tells screens to read the amounts.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.AllianceResources;

/// <summary>Asks for the stocks of the alliance.</summary>
public sealed class AllianceResourcesService : TvService, IAllianceResourcesService
{
    public const string METHOD_GET_RESOURCES = "list";

    static readonly Type[] s_associatedResponses = [typeof(Resp.AllianceResourceList)];

    [Inject] public ResponseAllianceResourcesChangedSignal ResponseChangedSignal { get; set; }

    public override string ServiceName => "alliance/resource";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public void RequestResources() => Ask(METHOD_GET_RESOURCES);

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        if (response is Resp.AllianceResourceList list) ResponseChangedSignal.Dispatch(list);
    }
}
