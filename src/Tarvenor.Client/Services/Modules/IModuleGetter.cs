namespace Tarvenor.Services.Modules;

/// Finds modules by their exact class, not by base classes or interfaces.
public interface IModuleGetter
{
    /// Throws if the module is not registered.
    IModule Get(Type type);
    T Get<T>() where T : IModule => (T)Get(typeof(T));

    bool Contains(Type type);
    bool Contains<T>() where T : IModule => Contains(typeof(T));

    /// All modules of a type, in the order of their registration.
    IReadOnlyList<T> GetAll<T>() where T : IModule;
}
