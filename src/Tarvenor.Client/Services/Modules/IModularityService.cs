namespace Tarvenor.Services.Modules;

/// The registry of modules. Install modules first, then call `Initialize`, then get them by class.
public interface IModularityService
{
    event Action? OnReady;
    bool IsReady { get; }

    /// If the class is registered already, installs the existing instance again and returns it.
    T Install<T>() where T : class, IModule, new();
    /// For modules that the registry cannot create, such as components.
    T Install<T>(T? instance) where T : class, IModule;
    T Uninstall<T>() where T : IModule;

    /// Throws if the module is not installed.
    T Get<T>() where T : IModule;
    bool Contains<T>() where T : IModule;

    /// Installs missing dependencies and lets every module verify its own. Exceptions are passed to the caller.
    void Initialize();
}
