namespace Tarvenor.Engine;

/// <summary>Plays clips one after the other without states or conditions. Each clip has its own speed and position.</summary>
public sealed class ClipPlayer : Component
{
    /// <summary>The playback of one of the clips.</summary>
    public sealed class Track
    {
        internal Playback? Playback;

        internal Track(AnimationClip clip) => Clip = clip;

        public AnimationClip Clip { get; }
        public float Speed { get; set; } = 1;
        public float NormalizedTime
        {
            get => Playback == null || Clip.Length <= 0 ? 0 : Playback.Time / Clip.Length;
            set => Playback?.Start(value * Clip.Length);
        }
    }

    [Authored] AnimationClip[] _clips = [];
    Track[]? _tracks;
    int _playing;

    /// <summary>The first clip starts when the object is activated.</summary>
    public AnimationClip[] Clips
    {
        get => _clips;
        set
        {
            _clips = value;
            _tracks = null;
        }
    }
    public IReadOnlyList<Track> Tracks => _tracks ??= [.. _clips.Select(c => new Track(c) { Playback = new(c, SceneObject) })];
    public bool IsPlaying => _playing < Tracks.Count && Tracks[_playing].Playback is { AtEnd: false };

    public void Play(string clip)
    {
        int at = Array.FindIndex(_clips, c => c.Name == clip);
        if (at < 0) return;
        _playing = at;
        Tracks[at].Playback!.Start(0);
    }

    internal override void Attach() => Animations.Add(this);
    internal override void Detach() => Animations.Remove(this);

    internal void Advance()
    {
        if (!IsPlaying) return;
        var track = Tracks[_playing];
        track.Playback!.Advance(Time.Delta * track.Speed);
    }
}
