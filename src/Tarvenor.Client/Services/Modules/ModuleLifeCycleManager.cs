/*
 * Passes installation and removal straight to the given module, while verification visits the
 * modules in the configurator's getter, read anew on each call.
 */
namespace Tarvenor.Services.Modules;

/// <summary>Forwards each step to the modules.</summary>
public sealed class ModuleLifeCycleManager(IModularityConfigurator parts) : IModuleLifeCycle
{
    public void Install(IModule module) => module.Install();
    public void Uninstall(IModule module) => module.Uninstall();

    public void VerifyDependencies()
    {
        foreach (var module in parts.ModuleGetter.GetAll<IModule>()) module.VerifyDependencies(parts.ModuleGetter);
    }
}
