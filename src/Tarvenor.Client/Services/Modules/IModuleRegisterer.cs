namespace Tarvenor.Services.Modules;

/// <summary>Registers one module per class. If the class is registered already, returns the existing instance.</summary>
public interface IModuleRegisterer
{
    T Register<T>(T instance) where T : IModule;
    T Register<T>() where T : IModule, new() => Register(new T());

    IModule Register(Type type) =>
        Register(Activator.CreateInstance(type) as IModule ?? throw new ModularityException(ModularityException.ModuleTypeIsNotAnIModule, type));
}
