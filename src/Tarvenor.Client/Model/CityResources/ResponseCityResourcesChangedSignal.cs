namespace Tarvenor.Model.CityResources;

/// The server sent a stock.
public sealed class ResponseCityResourcesChangedSignal : Signal<Resp.Resource>;
