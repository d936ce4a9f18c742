namespace Tarvenor.Services.Modules;

/// Removes modules. Throws if the module is not registered.
public interface IModuleUnregisterer
{
    IModule Unregister(Type type);
    T Unregister<T>() where T : IModule => (T)Unregister(typeof(T));
}
