namespace Tarvenor.Engine;

/// Plays sounds at the object's position or without one. All of them stop when the component is disabled.
public sealed class SoundSource : Component
{
    /// In seconds. Stopping a sound without a fade causes a click.
    internal const float SHORTEST_FADE = 0.05f;

    [field: Authored] public SoundClip? Clip { get => field.OrNone(); set; }
    [field: Authored] public SoundGroup? Group { get => field.OrNone(); set; }
    [field: Authored] public float Volume { get; set => field = Maths.Clamp01(value); } = 1;
    /// The playback speed, which also changes the pitch.
    [field: Authored] public float Pitch { get; set => field = value > 0.01f ? value : 0.01f; } = 1;
    [field: Authored] public bool Loop { get; set; }
    /// The duration of the fade after the sound has been stopped.
    [field: Authored] public float FadeSeconds { get; set => field = Math.Max(value, SHORTEST_FADE); } = SHORTEST_FADE;

    /// 0 plays the sound at the same volume everywhere, 1 depending on the distance.
    [field: Authored] public float Spatial { get; set => field = Maths.Clamp01(value); }
    [field: Authored] public Rolloff Rolloff { get; set; }
    /// The volume does not increase below this distance.
    [field: Authored] public float MinDistance { get; set; } = 1;
    /// Beyond this distance the volume does not decrease further. With a linear rolloff, the sound is silent there.
    [field: Authored] public float MaxDistance { get; set; } = 500;

    /// Also true while a delayed start is pending.
    public bool IsPlaying => Sounds.IsPlaying(this);

    /// Restarts the clip.
    public void Play(float delaySeconds = 0)
    {
        Stop();
        if (IsActiveAndEnabled && Clip is { } clip) Sounds.Start(this, clip, 1, delaySeconds, isOneShot: false);
    }

    /// Stops the clip, but not one-shot sounds.
    public void Stop() => Sounds.Stop(this, oneShotsToo: false);

    /// Plays an additional sound without stopping others.
    public void PlayOnce(SoundClip clip, float volume = 1)
    {
        if (IsActiveAndEnabled && clip.Exists()) Sounds.Start(this, clip, volume, 0, isOneShot: true);
    }

    internal override void Detach() => Sounds.Stop(this, oneShotsToo: true);

    /// The current gain, without the volume of a one-shot sound.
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
