namespace Tarvenor.Engine;

/// <summary>The curve of one animated value, with the path of the object that it belongs to.</summary>
abstract class ClipTrack(string path, Curve curve)
{
    public string Path => path;
    public Curve Curve => curve;

    /// <summary>Returns the object at the path below the root, or the root itself for an empty path.</summary>
    protected SceneObject? Find(SceneObject root)
    {
        var at = root.Transform;
        foreach (var name in Path.Split('/', StringSplitOptions.RemoveEmptyEntries))
        {
            Transform? next = null;
            for (int i = 0; i < at.ChildCount && next == null; i++)
                if (at.Child(i).Name == name) next = at.Child(i);
            if (next == null) return null;
            at = next;
        }
        return at.SceneObject;
    }

    public abstract BoundTrack? Bind(SceneObject root);
}

/// <summary>Applies the value to a component, or to the scene object itself.</summary>
sealed class ClipTrack<T>(string path, Curve curve, Action<T, float> set) : ClipTrack(path, curve) where T : class
{
    public override BoundTrack? Bind(SceneObject root)
    {
        var o = Find(root);
        var target = o as T ?? o?.Get<T>();
        return target == null ? null : new Bound(this, target, set);
    }

    sealed class Bound(ClipTrack track, T target, Action<T, float> set) : BoundTrack(track)
    {
        protected override void Set(float value)
        {
            if (target.Exists()) set(target, value);
        }
    }
}
