/*
 * Backs registration, removal and lookup with one dictionary, whose key is the runtime class of
 * the instance and not the type argument of the call.
 */
namespace Tarvenor.Services.Modules;

/// <summary>Stores one module per class.</summary>
public sealed class ModuleStorage : IModuleRegisterer, IModuleUnregisterer, IModuleGetter
{
    readonly OrderedDictionary<Type, IModule> m_modules = [];

    /// <summary>
    /// A second instance of a class is dropped and the caller receives the first one, so use the
    /// returned value.
    /// </summary>
    public T Register<T>(T instance) where T : IModule => m_modules.TryAdd(instance.GetType(), instance) ? instance : (T)m_modules[instance.GetType()];

    public IModule Unregister(Type type) =>
        m_modules.Remove(type, out var module) ? module : throw new ModularityException(ModularityException.ModuleNotFound, type);

    /// <summary>
    /// Matches the exact class, whereas `GetAll` also finds modules by base type or interface.
    /// </summary>
    public IModule Get(Type type) =>
        m_modules.TryGetValue(type, out var module) ? module : throw new ModularityException(ModularityException.ModuleNotInstalled, type);

    public bool Contains(Type type) => m_modules.ContainsKey(type);
    /// <summary>
    /// Copies the matches in order of registration, so modules may be added or removed during a
    /// loop over the result.
    /// </summary>
    public IReadOnlyList<T> GetAll<T>() where T : IModule => [.. m_modules.Values.OfType<T>()];
}
