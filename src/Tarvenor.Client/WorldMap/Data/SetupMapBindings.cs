namespace Tarvenor.WorldMap.Data;

/// Preparing a map for tests.
public sealed class SetupMapBindings : IComponentMapping;
