namespace Tarvenor.Model.CityResources;

/// <summary>The server sent a stock.</summary>
public sealed class ResponseCityResourcesChangedSignal : Signal<Resp.Resource>;
