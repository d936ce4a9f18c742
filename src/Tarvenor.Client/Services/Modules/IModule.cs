namespace Tarvenor.Services.Modules;

/// <summary>A service with the lifetime of the program, independent of logins.</summary>
public interface IModule
{
    /// <summary>Null skips the check for the registry's generation.</summary>
    ModuleVersion? Version { get; }
    /// <summary>The modules that this one requires. `IModularityService.Initialize` installs those that are missing.</summary>
    List<Type> dependencyTypes { get; }

    void Install();
    /// <summary>Called after all modules have been installed. Throws if a requirement is not met.</summary>
    void VerifyDependencies(IModuleGetter getter);
    void Uninstall();
}
