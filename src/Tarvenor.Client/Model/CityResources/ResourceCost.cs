namespace Tarvenor.Model.CityResources;

/// An amount of a resource that something costs.
public readonly record struct ResourceCost(UiResourceType Resource, long Amount);
