namespace Tarvenor.Engine;

/// Creates the objects of the scene that a builder is building.
public sealed class SceneBuild(LoadedScene scene)
{
    /// The name of the scene that is being built.
    public string Name => scene.Name;

    /// A permanent scene stays when another one is loaded alone; only loading it again replaces it.
    public bool Permanent { set => scene.IsPermanent = value; }

    public SceneObject Object(string name, SceneObject? parent = null) => new(name, parent);

    /// Without anchors, the rectangle fills its parent.
    public SceneObject Rect(string name, SceneObject? parent = null, Action<RectTransform>? place = null)
    {
        var o = new SceneObject(name, parent, rect: true);
        if (place != null) place(o.Rect!);
        else o.Rect!.Stretch();
        return o;
    }
}
