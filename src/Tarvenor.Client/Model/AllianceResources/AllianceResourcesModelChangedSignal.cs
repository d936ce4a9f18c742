namespace Tarvenor.Model.AllianceResources;

/// The stocks of the alliance changed.
public sealed class AllianceResourcesModelChangedSignal : Signal;
