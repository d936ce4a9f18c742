namespace Tarvenor.Services.Modules;

/// Lets each module do its steps itself.
public sealed class ModuleLifeCycleManager(IModularityConfigurator parts) : IModuleLifeCycle
{
    public void Install(IModule module) => module.Install();
    public void Uninstall(IModule module) => module.Uninstall();

    public void VerifyDependencies()
    {
        foreach (var module in parts.ModuleGetter.GetAll<IModule>()) module.VerifyDependencies(parts.ModuleGetter);
    }
}
