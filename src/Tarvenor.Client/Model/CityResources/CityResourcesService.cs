/*
 * Turns each Resp.Resource that arrives into a ResponseCityResourcesChangedSignal and then
 * resolves the promise with the same object. It stores nothing itself, so the stock changes
 * through whoever listens to the signal. Any other response is ignored.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.CityResources;

/// <summary>Passes on the stocks that the server pushes or adds to its answers.</summary>
public sealed class CityResourcesService : TvService, ICityResourcesService
{
    static readonly Type[] s_associatedResponses = [typeof(Resp.Resource)];

    [Inject] public ResponseCityResourcesChangedSignal ResourcesChangedSignal { get; set; }

    public override string ServiceName => "resource";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        if (response is not Resp.Resource resource) return;
        ResourcesChangedSignal.Dispatch(resource);
        ResolvePromise(resource);
    }
}
