namespace Tarvenor.Services.Modules;

/// <summary>Removes modules. Throws if the module is not registered.</summary>
public interface IModuleUnregisterer
{
    IModule Unregister(Type type);
    T Unregister<T>() where T : IModule => (T)Unregister(typeof(T));
}
