namespace Tarvenor.Services.Modules;

/// Runs the installation steps of modules.
public interface IModuleLifeCycle
{
    void Install(IModule module);
    /// Checks all modules in the order of their registration.
    void VerifyDependencies();
    void Uninstall(IModule module);
}
