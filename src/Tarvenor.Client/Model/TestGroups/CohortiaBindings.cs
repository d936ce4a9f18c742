namespace Tarvenor.Model.TestGroups;

/// Test groups of the player.
public sealed class CohortiaBindings : IComponentMapping;
