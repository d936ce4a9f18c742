/*
 * Raises `MapInvalidationSignal` for each response it handles, without reading the content, so
 * listeners learn that something changed but not what.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.WorldMap.Data;

/// <summary>Tells when the map has changed.</summary>
public sealed class MapInvalidationService : TvService, IMapInvalidationService
{
    static readonly Type[] s_associatedResponses = [typeof(Resp.MapInvalidate)];

    [Inject] public MapInvalidationSignal MapInvalidationSignal { get; set; }

    /// <summary>
    /// The same name as `DynamicMapDataService.SERVICE_NAME`; the two services list different
    /// response types.
    /// </summary>
    public override string ServiceName => "map";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url) => MapInvalidationSignal.Dispatch();
}
