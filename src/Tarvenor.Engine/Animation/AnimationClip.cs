namespace Tarvenor.Engine;

/// Curves that move values of an object tree, and calls at certain times. Made in code; several players share one.
public sealed class AnimationClip : EngineObject
{
    internal readonly record struct Event(float Time, Action<SceneObject> Call);

    internal readonly List<ClipTrack> Tracks = [];
    internal readonly List<Event> Events = [];

    public AnimationClip(string name, float length, bool loop = false)
    {
        Name = name;
        Length = length;
        Loop = loop;
    }

    /// Seconds.
    public float Length { get; }
    public bool Loop { get; }

    /// The path leads from the player's object down by names, with '/' between them; it is empty for the object itself.
    /// The setter must be static, as all players of the clip share it.
    public AnimationClip Track<T>(string path, Curve curve, Action<T, float> set) where T : class
    {
        Tracks.Add(new ClipTrack<T>(path, curve, set));
        return this;
    }

    /// Calls an operation of a component on the player's object; nothing happens where that is missing.
    public AnimationClip At<T>(float time, Action<T> call) where T : class
    {
        Events.Add(new(time, o =>
        {
            if (o.Get<T>() is { } target) call(target);
        }));
        return this;
    }
}
