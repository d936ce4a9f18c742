namespace Tarvenor.Services.Modules;

/// Leads modules through their steps.
public interface IModuleLifeCycle
{
    void Install(IModule module);
    /// Of all modules, in the order in which they came.
    void VerifyDependencies();
    void Uninstall(IModule module);
}
