namespace Tarvenor.Model.CityResources;

/// <summary>The stocks of the city changed.</summary>
public sealed class CityResourcesModelChangedSignal : Signal;
