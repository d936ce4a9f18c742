namespace Tarvenor.Engine;

/// <summary>The context of a template builder: the requested entry and its bundle.</summary>
public sealed class TemplateBuild(AssetBundle bundle, AssetEntry entry)
{
    public string Path => entry.Path;

    public T Settings<T>() where T : new() => entry.Read<T>();
    /// <summary>Loads another asset from the same bundle.</summary>
    public T Load<T>(string path) where T : EngineObject =>
        bundle.Load<T>(path) ?? throw new InvalidDataException($"{entry.Path} needs {path}, which {bundle.Name} does not hold");

    public SceneObject Object(string name, SceneObject? parent = null) => new(name, parent);
    public SceneObject Rect(string name, SceneObject? parent = null) => new(name, parent, rect: true);
}
