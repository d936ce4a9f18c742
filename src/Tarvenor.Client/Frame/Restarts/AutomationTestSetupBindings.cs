namespace Tarvenor.Frame.Restarts;

/// Preparing a player for tests.
public sealed class AutomationTestSetupBindings : IComponentMapping;
