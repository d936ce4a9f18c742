using Tarvenor.Core;

namespace Tarvenor.Services.Modules;

/// The scene objects of modules.
public static class ModularityUtils
{
    /// It outlives every scene and every login.
    public static SceneObject CreateModularityChild(string name) => new(name, ModularityService.Instance.ModularityGO);

    /// The names from the top down to the object, each with a "/" behind it.
    public static string GetModuleObjectPath(SceneObject thing)
    {
        List<SceneObject> way = [thing, .. thing.GetAllParents()];
        if (!way.Contains(ModularityService.Instance.ModularityGO))
            throw new InvalidOperationException($"The path of {thing.Name} is not found below {ModularityService.ROOT_NAME}");
        way.Reverse();
        return string.Concat(way.Select(step => step.Name + "/"));
    }
}
