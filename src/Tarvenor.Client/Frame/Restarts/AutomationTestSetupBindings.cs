namespace Tarvenor.Frame.Restarts;

/// Preparing a player for tests.
public sealed class AutomationTestSetupBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<IAutomationTestSetupService, AutomationTestSetupService>();
}
