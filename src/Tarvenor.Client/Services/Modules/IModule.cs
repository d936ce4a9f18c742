namespace Tarvenor.Services.Modules;

/// A service that belongs to the program and outlives every login.
public interface IModule
{
    /// One without fits every generation.
    ModuleVersion? Version { get; }
    /// The modules that it needs. Those that nobody installs are installed when the registry is initialized.
    List<Type> dependencyTypes { get; }

    void Install();
    /// When all are installed. Throws if it cannot work with them.
    void VerifyDependencies(IModuleGetter getter);
    void Uninstall();
}
