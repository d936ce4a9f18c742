namespace Tarvenor.Model.AllianceResources;

/// <summary>The stocks of the alliance changed.</summary>
public sealed class AllianceResourcesModelChangedSignal : Signal;
