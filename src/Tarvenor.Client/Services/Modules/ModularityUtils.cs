using Tarvenor.Core;

namespace Tarvenor.Services.Modules;

/// <summary>Creates and finds the scene objects of modules.</summary>
public static class ModularityUtils
{
    /// <summary>The object survives scene changes and logouts.</summary>
    public static SceneObject CreateModularityChild(string name) => new(name, ModularityService.Instance.ModularityGO);

    /// <summary>Returns the names from the root down to the object, each followed by "/".</summary>
    public static string GetModuleObjectPath(SceneObject thing)
    {
        List<SceneObject> way = [thing, .. thing.GetAllParents()];
        if (!way.Contains(ModularityService.Instance.ModularityGO))
            throw new InvalidOperationException($"The path of {thing.Name} is not found below {ModularityService.ROOT_NAME}");
        way.Reverse();
        return string.Concat(way.Select(step => step.Name + "/"));
    }
}
