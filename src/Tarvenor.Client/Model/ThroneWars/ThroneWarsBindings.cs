namespace Tarvenor.Model.ThroneWars;

/// The fight for the throne.
public sealed class ThroneWarsBindings : IComponentMapping;
