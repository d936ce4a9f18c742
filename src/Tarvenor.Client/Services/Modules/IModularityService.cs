namespace Tarvenor.Services.Modules;

/// <summary>The registry of modules. Install modules first, then call `Initialize`, then get them by class.</summary>
public interface IModularityService
{
    event Action? OnReady;
    bool IsReady { get; }

    /// <summary>If the class is registered already, installs the existing instance again and returns it.</summary>
    T Install<T>() where T : class, IModule, new();
    /// <summary>For modules that the registry cannot create, such as components.</summary>
    T Install<T>(T? instance) where T : class, IModule;
    T Uninstall<T>() where T : IModule;

    /// <summary>Throws if the module is not installed.</summary>
    T Get<T>() where T : IModule;
    bool Contains<T>() where T : IModule;

    /// <summary>Installs missing dependencies and lets every module verify its own. Exceptions are passed to the caller.</summary>
    void Initialize();
}
