/*
 * Moves a clip's time forward and writes its curve values to objects in the root's tree. Tracks
 * are bound once, at construction, so a changed tree needs a new playback. Start only sets
 * position and fade; values reach their targets in the next Advance, which raises events before it
 * wraps or clamps the time.
 */
namespace Tarvenor.Engine;

/// <summary>The playback of a clip on one object tree: its time and its bound tracks.</summary>
sealed class Playback(AnimationClip clip, SceneObject root)
{
    readonly BoundTrack[] _tracks = Bind(clip, root);
    float _fade, _faded;

    public AnimationClip Clip => clip;
    public float Time { get; private set; }
    public bool AtEnd => !clip.Loop && Time >= clip.Length;

    public void Start(float time, float fadeSeconds = 0, Playback? before = null)
    {
        Time = time;
        (_fade, _faded) = (fadeSeconds, 0);
        if (fadeSeconds <= 0) return;
        // Fades from the value that the previous playback last wrote, or from the curve's value at
        // 0 if there is no matching track.
        foreach (var track in _tracks) track.FadeFrom(before?.Find(track.Track.Path, track));
    }

    /// <summary>Advances the time, raises the events in between, and applies the values.</summary>
    public void Advance(float seconds)
    {
        float before = Time;
        Time += seconds;
        // Absolute, so that a fade also progresses at negative speed.
        _faded += Math.Abs(seconds);
        if (clip.Events.Count > 0) RaiseEvents(before, Time);
        if (clip.Loop && clip.Length > 0) Time = Maths.Repeat(Time, clip.Length);
        else Time = Math.Clamp(Time, 0, clip.Length);
        Write();
    }

    public void Write()
    {
        float weight = _fade > 0 ? _faded / _fade : 1;
        foreach (var track in _tracks) track.Write(Time, weight);
    }

    void RaiseEvents(float from, float to)
    {
        // Otherwise a finished clip would raise its end events again in each step.
        if (!clip.Loop && from >= clip.Length) return;
        if (!clip.Loop && to >= clip.Length) to = float.PositiveInfinity;      // includes an event at the very end of the clip
        for (int i = 0; i < clip.Events.Count; i++)
        {
            var e = clip.Events[i];
            // The second case covers the wrap: with length 1, a step from 0.9 to 1.1 raises an
            // event at 0.05, because 1.05 < 1.1.
            if (e.Time >= from && e.Time < to || clip.Loop && e.Time + clip.Length < to) Call(e);
        }
    }

    void Call(AnimationClip.Event e)
    {
        try
        {
            e.Call(root);
        }
        catch (Exception x)
        {
            EngineLog.Report(x, root);
        }
    }

    BoundTrack? Find(string path, BoundTrack like)
    {
        // The runtime type includes the component type, which separates tracks for different
        // components on one path.
        foreach (var track in _tracks)
            if (track.Track.Path == path && track.GetType() == like.GetType()) return track;
        return null;
    }

    static BoundTrack[] Bind(AnimationClip clip, SceneObject root)
    {
        var bound = new List<BoundTrack>(clip.Tracks.Count);
        foreach (var track in clip.Tracks)
        {
            if (track.Bind(root) is { } found) bound.Add(found);
            else EngineLog.Write(LogLevel.Debug, root, "The clip {0} finds nothing at \"{1}\" below {2}", clip.Name, track.Path, root.Name);
        }
        return [.. bound];
    }
}
