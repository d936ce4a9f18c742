namespace Tarvenor.Services.Modules;

/// Takes modules out. Throws for one that is not there.
public interface IModuleUnregisterer
{
    IModule Unregister(Type type);
    T Unregister<T>() where T : IModule => (T)Unregister(typeof(T));
}
