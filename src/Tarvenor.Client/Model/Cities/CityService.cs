/*
 * Sends the requests about cities and sorts the answers by their type. A MapCity or a City goes
 * out as a signal, whose command stores it in PlayerCityModel, and then resolves the promise of
 * the request. A MinimalCityInfo only resolves its promise, so whoever asked has to store it.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.Cities;

/// <summary>Requests the shield, and passes on what the server sends about the player's city.</summary>
public sealed class CityService : TvService, ICityService
{
    /// <summary>
    /// Names the same types as the switch in HandleResponse; keep the two in step.
    /// </summary>
    static readonly Type[] s_associatedResponses = [typeof(Resp.MapCity), typeof(Resp.MinimalCityInfo), typeof(Resp.City)];

    [Inject] public ResponsePlayerCityChangedSignal CityChangedSignal { get; set; }
    [Inject] public ResponsePlayerCityUpdatedSignal CityUpdatedSignal { get; set; }

    public override string ServiceName => "city";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise<Resp.MapCity> ActivateShield() => SendRequest<Resp.MapCity>("activateshield");
    public Promise<Resp.MapCity> DeactivateShield() => SendRequest<Resp.MapCity>("deactivateshield");
    public Promise<Resp.MinimalCityInfo> MinimalCityInfoRequest(long playerId) => Ask<Resp.MinimalCityInfo>("minimal_info", playerId);

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        switch (response)
        {
            case Resp.MapCity city:
                // The signal goes before the promise, so that the city is announced before whoever
                // waits for the request goes on.
                CityChangedSignal.Dispatch(city);
                ResolvePromise(city);
                break;
            case Resp.MinimalCityInfo info:
                ResolvePromise(info);
                break;
            case Resp.City city:
                CityUpdatedSignal.Dispatch(city);
                ResolvePromise(city);
                break;
        }
    }
}
