/*
 * Binds the test interface to its implementation, so that injection by interface finds it.
 */
namespace Tarvenor.Frame.Restarts;

/// <summary>Preparing a player for tests.</summary>
public sealed class AutomationTestSetupBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<IAutomationTestSetupService, AutomationTestSetupService>();
}
