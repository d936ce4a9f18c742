namespace Tarvenor.Engine;

/// The root objects of a loaded scene, including those that were created while it was the active scene.
public sealed class LoadedScene
{
    internal readonly List<SceneObject> Objects = [];
    internal bool IsLive, IsPermanent;
    internal bool IsNamed { get; init; } = true;

    public string Name { get; internal init; } = "";
    public bool IsValid => IsLive;

    /// In the order of creation.
    public void Roots(List<SceneObject> into) => into.AddRange(Objects);

    internal void Take(SceneObject root)
    {
        root.Home?.Objects.Remove(root);
        root.Home = this;
        Objects.Add(root);
    }
}
