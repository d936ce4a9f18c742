namespace Tarvenor.Engine;

/// <summary>The root objects of a loaded scene, including those that were created while it was the active scene.</summary>
public sealed class LoadedScene
{
    internal readonly List<SceneObject> Objects = [];
    internal bool IsLive, IsPermanent;
    internal bool IsNamed { get; init; } = true;

    public string Name { get; internal init; } = "";
    public bool IsValid => IsLive;

    /// <summary>In the order of creation.</summary>
    public void Roots(List<SceneObject> into) => into.AddRange(Objects);

    internal void Take(SceneObject root)
    {
        root.Home?.Objects.Remove(root);
        root.Home = this;
        Objects.Add(root);
    }
}
