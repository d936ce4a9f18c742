namespace Tarvenor.Services.Modules;

/// The modules of the program: install those that are wanted, initialize, then get them by their classes.
public interface IModularityService
{
    event Action? OnReady;
    bool IsReady { get; }

    /// A second one of a class is dropped; the first is installed again and handed back.
    T Install<T>() where T : class, IModule, new();
    /// For a module that the caller has made, as a component must be.
    T Install<T>(T? instance) where T : class, IModule;
    T Uninstall<T>() where T : IModule;

    /// Throws if it is not there.
    T Get<T>() where T : IModule;
    bool Contains<T>() where T : IModule;

    /// Installs what the modules need, and lets each check it. Whatever fails on the way reaches the caller.
    void Initialize();
}
