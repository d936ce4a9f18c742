/*
 * Installs, finds and removes modules through the parts held by `Configurator`. Every installation
 * registers the instance and ends in `Start`, which runs the module's own installation and queues
 * its dependencies. `Initialize` works off that queue, has all modules verified and raises
 * `OnReady`. `TearDown` removes everything, including the singleton.
 */
namespace Tarvenor.Services.Modules;

/// <summary>The module registry, a singleton for the lifetime of the program. Main thread only.</summary>
public sealed class ModularityService : IModularityService
{
    public const ModularityVersion Version = ModularityVersion.Tolmere;
    public const string ROOT_NAME = "(singleton) Modularity";

    static ModularityService? s_instance;

    /// <summary>Required modules that are not installed yet, direct dependencies first.</summary>
    readonly Queue<Type> m_dependencies = new();

    static ModularityService() => Statics.OnReset(() => s_instance = null);
    ModularityService() => ModularityGO.SurviveLoads();

    public event Action? OnReady;

    public static ModularityService Instance => s_instance ??= new();

    /// <summary>The parent of all scene objects of modules.</summary>
    public SceneObject ModularityGO { get; } = new(ROOT_NAME);
    public IModularityConfigurator Configurator { get; } = new ModuleConfigurator();
    public bool IsReady { get; private set; }

    IModuleGetter Getter => Configurator.ModuleGetter;

    public T Install<T>() where T : class, IModule, new() => (T)Install(typeof(T));
    /// <summary>
    /// A null instance takes the path by type, which throws for components.
    /// </summary>
    public T Install<T>(T? instance) where T : class, IModule =>
        instance == null ? (T)Install(typeof(T)) : Start(Configurator.ModuleRegisterer.Register(instance));

    public IModule Install(Type moduleType) => moduleType.IsSubclassOf(typeof(Component))
        ? throw new ModularityException(ModularityException.ModuleIsScenelet, moduleType)
        : Start(Configurator.ModuleRegisterer.Register(moduleType));

    public T Uninstall<T>() where T : IModule => (T)Uninstall(typeof(T));
    public T Get<T>() where T : IModule => Getter.Get<T>();
    public bool Contains<T>() where T : IModule => Getter.Contains<T>();

    public void Initialize()
    {
        if (Getter.GetAll<IModule>().Count == 0) throw new ModularityException(ModularityException.NoModuleInstalled);
        // Each installation may queue more types, so the loop runs until none is left. Skipping
        // registered modules also ends cycles: if A and B need each other, A is already registered
        // when B asks for it.
        while (m_dependencies.TryDequeue(out var needed))
            if (!Getter.Contains(needed)) Install(needed);
        Configurator.ModuleLifeCycle.VerifyDependencies();
        // Set before the event, so that handlers see a ready registry. If verification throws,
        // neither happens.
        IsReady = true;
        OnReady?.Invoke();
    }

    /// <summary>Uninstalls all modules. The next access to `Instance` creates a new registry.</summary>
    public void TearDown()
    {
        foreach (var module in Getter.GetAll<IModule>()) Uninstall(module.GetType());
        Life.DestroyNow(ModularityGO);
        OnReady = null;
        IsReady = false;
        s_instance = null;
    }

    T Start<T>(T module) where T : IModule
    {
        // A different generation only causes a warning, and the installation continues.
        if (module.Version is { Modularity: not Version and var other })
            EngineLog.Write(LogLevel.Warning, this, "The module {0} is not compatible with the modularity you are using : {1} instead of {2}.",
                module.GetType(), other, Version);
        Configurator.ModuleLifeCycle.Install(module);
        // Dependencies are only queued here. Those of a module installed after `Initialize` wait
        // for the next call of it.
        foreach (var needed in module.dependencyTypes) m_dependencies.Enqueue(needed);
        return module;
    }

    IModule Uninstall(Type type)
    {
        // Unregistering comes first, so a type that is not registered throws before any
        // uninstallation step runs.
        var module = Configurator.ModuleUnregisterer.Unregister(type);
        Configurator.ModuleLifeCycle.Uninstall(module);
        return module;
    }
}
