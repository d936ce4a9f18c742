namespace Tarvenor.Services.Modules;

/// A service with the lifetime of the program, independent of logins.
public interface IModule
{
    /// Null skips the check for the registry's generation.
    ModuleVersion? Version { get; }
    /// The modules that this one requires. `IModularityService.Initialize` installs those that are missing.
    List<Type> dependencyTypes { get; }

    void Install();
    /// Called after all modules have been installed. Throws if a requirement is not met.
    void VerifyDependencies(IModuleGetter getter);
    void Uninstall();
}
