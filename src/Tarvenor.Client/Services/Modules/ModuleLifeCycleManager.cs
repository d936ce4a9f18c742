namespace Tarvenor.Services.Modules;

/// Forwards each step to the modules.
public sealed class ModuleLifeCycleManager(IModularityConfigurator parts) : IModuleLifeCycle
{
    public void Install(IModule module) => module.Install();
    public void Uninstall(IModule module) => module.Uninstall();

    public void VerifyDependencies()
    {
        foreach (var module in parts.ModuleGetter.GetAll<IModule>()) module.VerifyDependencies(parts.ModuleGetter);
    }
}
