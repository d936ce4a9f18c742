namespace Tarvenor.Model.Cities;

/// <summary>The city gained this much of a resource.</summary>
public sealed class CityResourcesAddedSignal : Signal<UiResourceType, int>;
