namespace Tarvenor.Engine;

/// Creates the objects of the scene that a builder is building.
public sealed class SceneBuild(LoadedScene scene)
{
    /// The name of the scene.
    public string Name => scene.Name;

    /// A permanent scene is kept when another one is loaded in single mode. It is only replaced by loading it again.
    public bool Permanent { set => scene.IsPermanent = value; }

    public SceneObject Object(string name, SceneObject? parent = null) => new(name, parent);

    /// By default, the rectangle fills its parent.
    public SceneObject Rect(string name, SceneObject? parent = null, Action<RectTransform>? place = null)
    {
        var o = new SceneObject(name, parent, rect: true);
        if (place != null) place(o.Rect!);
        else o.Rect!.Stretch();
        return o;
    }
}
