/*
 * Holds the parts that register, remove, find and run modules. The constructor gives one storage
 * to the first three, so a module registered through one part is visible to the others. Their
 * setters pass through `Replace`, which asks the current getter whether a module exists;
 * `ModuleLifeCycle` has no such check.
 */
namespace Tarvenor.Services.Modules;

/// <summary>Uses one `ModuleStorage` for all purposes. It cannot be replaced once it contains a module, because the module would be lost.</summary>
public sealed class ModuleConfigurator : IModularityConfigurator
{
    IModuleRegisterer m_registerer;
    IModuleUnregisterer m_unregisterer;
    IModuleGetter m_getter;

    public ModuleConfigurator()
    {
        var storage = new ModuleStorage();
        m_registerer = storage;
        m_unregisterer = storage;
        m_getter = storage;
        // Receives this object rather than the storage, so it sees a getter that is replaced
        // later.
        ModuleLifeCycle = new ModuleLifeCycleManager(this);
    }

    public IModuleRegisterer ModuleRegisterer { get => m_registerer; set => Replace(ref m_registerer, value); }
    public IModuleUnregisterer ModuleUnregisterer { get => m_unregisterer; set => Replace(ref m_unregisterer, value); }
    public IModuleGetter ModuleGetter { get => m_getter; set => Replace(ref m_getter, value); }
    public IModuleLifeCycle ModuleLifeCycle { get; set; }

    void Replace<T>(ref T part, T other)
    {
        // A refused replacement logs a warning instead of throwing, and the old part stays in use.
        if (m_getter.GetAll<IModule>().Count == 0) part = other;
        else EngineLog.Write(LogLevel.Warning, this, "Module were already installed");
    }
}
