namespace Tarvenor.Engine;

/// <summary>An animation clip: curves for values in an object tree, and events at certain times. Created in code and shared by all its players.</summary>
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

    /// <summary>In seconds.</summary>
    public float Length { get; }
    public bool Loop { get; }

    /// <summary>The path contains the names of the objects below the player's own, separated by '/'. It is empty for the player's object itself.
    /// The setter must be static, because all players of the clip share it.</summary>
    public AnimationClip Track<T>(string path, Curve curve, Action<T, float> set) where T : class
    {
        Tracks.Add(new ClipTrack<T>(path, curve, set));
        return this;
    }

    /// <summary>Adds an event that calls a method of a component on the player's object. It has no effect if the component does not exist.</summary>
    public AnimationClip At<T>(float time, Action<T> call) where T : class
    {
        Events.Add(new(time, o =>
        {
            if (o.Get<T>() is { } target) call(target);
        }));
        return this;
    }
}
