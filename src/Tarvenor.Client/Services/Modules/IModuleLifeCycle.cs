namespace Tarvenor.Services.Modules;

/// <summary>Runs the installation steps of modules.</summary>
public interface IModuleLifeCycle
{
    void Install(IModule module);
    /// <summary>Checks all modules in the order of their registration.</summary>
    void VerifyDependencies();
    void Uninstall(IModule module);
}
