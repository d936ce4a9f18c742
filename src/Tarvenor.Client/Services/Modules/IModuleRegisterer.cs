namespace Tarvenor.Services.Modules;

/// Takes modules in, one of each class. Each answer is the one that counts: the first of its class.
public interface IModuleRegisterer
{
    T Register<T>(T instance) where T : IModule;
    T Register<T>() where T : IModule, new() => Register(new T());

    IModule Register(Type type) =>
        Register(Activator.CreateInstance(type) as IModule ?? throw new ModularityException(ModularityException.ModuleTypeIsNotAnIModule, type));
}
