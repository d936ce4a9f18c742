namespace Tarvenor.Engine;

/// Plays sounds, at its place in the world or everywhere. Going off ends all of them.
public sealed class SoundSource : Component
{
    /// A sound that is cut makes a click.
    internal const float SHORTEST_FADE = 0.05f;

    [field: Authored] public SoundClip? Clip { get => field.OrNone(); set; }
    [field: Authored] public SoundGroup? Group { get => field.OrNone(); set; }
    [field: Authored] public float Volume { get; set => field = Maths.Clamp01(value); } = 1;
    /// Speed, and with it the height of the tone.
    [field: Authored] public float Pitch { get; set => field = value > 0.01f ? value : 0.01f; } = 1;
    [field: Authored] public bool Loop { get; set; }
    /// How long it is still heard after it was stopped.
    [field: Authored] public float FadeSeconds { get; set => field = Math.Max(value, SHORTEST_FADE); } = SHORTEST_FADE;

    /// 0 sounds the same everywhere, 1 only where it is.
    [field: Authored] public float Spatial { get; set => field = Maths.Clamp01(value); }
    [field: Authored] public Rolloff Rolloff { get; set; }
    /// Closer than this it gets no louder.
    [field: Authored] public float MinDistance { get; set; } = 1;
    /// Farther than this it gets no quieter, or is silent where it fades evenly.
    [field: Authored] public float MaxDistance { get; set; } = 500;

    /// Also while a delayed start is waiting.
    public bool IsPlaying => Sounds.IsPlaying(this);

    /// Starts the clip anew.
    public void Play(float delaySeconds = 0)
    {
        Stop();
        if (IsActiveAndEnabled && Clip is { } clip) Sounds.Start(this, clip, 1, delaySeconds, isOneShot: false);
    }

    /// Ends the clip, not the one-shots.
    public void Stop() => Sounds.Stop(this, oneShotsToo: false);

    /// Plays over whatever sounds already.
    public void PlayOnce(SoundClip clip, float volume = 1)
    {
        if (IsActiveAndEnabled && clip.Exists()) Sounds.Start(this, clip, volume, 0, isOneShot: true);
    }

    internal override void Detach() => Sounds.Stop(this, oneShotsToo: true);

    /// Without the volume of a one-shot.
    internal float Gain => Volume * (Group?.Gain ?? 1) * (1 + (AtDistance() - 1) * Spatial);

    float AtDistance()
    {
        if (Spatial == 0) return 1;
        if (SoundListener.Current is not { } listener) return 0;
        float distance = Vector3.Distance(listener.Transform.Position, Transform.Position);
        if (Rolloff == Rolloff.Linear) return 1 - Maths.Clamp01((distance - MinDistance) / Math.Max(MaxDistance - MinDistance, 0.001f));
        return Math.Min(1, MinDistance / Math.Max(Math.Min(distance, MaxDistance), 0.001f));
    }
}
