namespace Tarvenor.Engine;

/// <summary>Creates the objects of the scene that a builder is building.</summary>
public sealed class SceneBuild(LoadedScene scene)
{
    /// <summary>The name of the scene.</summary>
    public string Name => scene.Name;

    /// <summary>A permanent scene is kept when another one is loaded in single mode. It is only replaced by loading it again.</summary>
    public bool Permanent { set => scene.IsPermanent = value; }

    public SceneObject Object(string name, SceneObject? parent = null) => new(name, parent);

    /// <summary>By default, the rectangle fills its parent.</summary>
    public SceneObject Rect(string name, SceneObject? parent = null, Action<RectTransform>? place = null)
    {
        var o = new SceneObject(name, parent, rect: true);
        if (place != null) place(o.Rect!);
        else o.Rect!.Stretch();
        return o;
    }
}
