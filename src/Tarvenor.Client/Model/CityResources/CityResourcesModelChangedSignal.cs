namespace Tarvenor.Model.CityResources;

/// The stocks of the city changed.
public sealed class CityResourcesModelChangedSignal : Signal;
