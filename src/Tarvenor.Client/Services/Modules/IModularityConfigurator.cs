namespace Tarvenor.Services.Modules;

/// The replaceable parts of the registry.
public interface IModularityConfigurator
{
    IModuleRegisterer ModuleRegisterer { get; set; }
    IModuleUnregisterer ModuleUnregisterer { get; set; }
    IModuleGetter ModuleGetter { get; set; }
    IModuleLifeCycle ModuleLifeCycle { get; set; }
}
