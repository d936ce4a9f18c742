namespace Tarvenor.Model.AllianceResources;

/// The alliance's stocks.
public sealed class AllianceResourcesBindings : IComponentMapping;
