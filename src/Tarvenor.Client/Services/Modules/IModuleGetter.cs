namespace Tarvenor.Services.Modules;

/// <summary>Finds modules by their exact class, not by base classes or interfaces.</summary>
public interface IModuleGetter
{
    /// <summary>Throws if the module is not registered.</summary>
    IModule Get(Type type);
    T Get<T>() where T : IModule => (T)Get(typeof(T));

    bool Contains(Type type);
    bool Contains<T>() where T : IModule => Contains(typeof(T));

    /// <summary>All modules of a type, in the order of their registration.</summary>
    IReadOnlyList<T> GetAll<T>() where T : IModule;
}
