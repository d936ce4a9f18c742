using System.Reflection;

namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>Marks the builder in the gallery that shows a scene with sample data when it is opened alone, as with `--scene Dialog.Upgrade`.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class PreviewAttribute(string scene) : Attribute
{
    public string Scene => scene;

    /// <summary>True while no game is running, so that a scene has neither a context nor a player.</summary>
    public static bool IsNeeded => Context.Root == null;

    /// <summary>Builds the preview in place of the scene that `b` is building.</summary>
    public static IEnumerable<float> Build(SceneBuild b)
    {
        var preview = KnownTypes.Implementing<ISceneBuilder>().Find(type => type.GetCustomAttribute<PreviewAttribute>()?.Scene == b.Name)
            ?? throw new InvalidOperationException($"The scene \"{b.Name}\" cannot open alone: the gallery has no builder with [Preview(\"{b.Name}\")].");
        return ((ISceneBuilder)Activator.CreateInstance(preview)!).Build(b);
    }
}
