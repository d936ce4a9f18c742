namespace Tarvenor.Model.Cities;

/// The city gained this much of a resource.
public sealed class CityResourcesAddedSignal : Signal<UiResourceType, int>;
