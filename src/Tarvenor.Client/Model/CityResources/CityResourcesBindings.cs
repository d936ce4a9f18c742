namespace Tarvenor.Model.CityResources;

/// The city's stocks.
public sealed class CityResourcesBindings : IComponentMapping;
