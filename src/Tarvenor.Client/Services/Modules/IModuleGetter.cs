namespace Tarvenor.Services.Modules;

/// Finds modules by their own classes, not by bases or interfaces.
public interface IModuleGetter
{
    /// Throws if it is not there.
    IModule Get(Type type);
    T Get<T>() where T : IModule => (T)Get(typeof(T));

    bool Contains(Type type);
    bool Contains<T>() where T : IModule => Contains(typeof(T));

    /// Those of a kind, in the order in which they came.
    IReadOnlyList<T> GetAll<T>() where T : IModule;
}
