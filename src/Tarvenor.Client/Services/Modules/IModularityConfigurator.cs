/*
 * Holds the four parts to which `ModularityService` delegates; it reads them at each use, so a
 * replacement takes effect immediately.
 */
namespace Tarvenor.Services.Modules;

/// <summary>The replaceable parts of the registry.</summary>
public interface IModularityConfigurator
{
    IModuleRegisterer ModuleRegisterer { get; set; }
    IModuleUnregisterer ModuleUnregisterer { get; set; }
    IModuleGetter ModuleGetter { get; set; }
    IModuleLifeCycle ModuleLifeCycle { get; set; }
}
