namespace Tarvenor.Services.Modules;

/// The parts of the registry. Each can be replaced.
public interface IModularityConfigurator
{
    IModuleRegisterer ModuleRegisterer { get; set; }
    IModuleUnregisterer ModuleUnregisterer { get; set; }
    IModuleGetter ModuleGetter { get; set; }
    IModuleLifeCycle ModuleLifeCycle { get; set; }
}
