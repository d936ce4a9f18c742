namespace Tarvenor.Engine;

/// <summary>Plays sounds at the object's position or without one. All of them stop when the component is disabled.</summary>
public sealed class SoundSource : Component
{
    /// <summary>In seconds. Stopping a sound without a fade causes a click.</summary>
    internal const float SHORTEST_FADE = 0.05f;

    [field: Authored] public SoundClip? Clip { get => field.OrNone(); set; }
    [field: Authored] public SoundGroup? Group { get => field.OrNone(); set; }
    [field: Authored] public float Volume { get; set => field = Maths.Clamp01(value); } = 1;
    /// <summary>The playback speed, which also changes the pitch.</summary>
    [field: Authored] public float Pitch { get; set => field = value > 0.01f ? value : 0.01f; } = 1;
    [field: Authored] public bool Loop { get; set; }
    /// <summary>The duration of the fade after the sound has been stopped.</summary>
    [field: Authored] public float FadeSeconds { get; set => field = Math.Max(value, SHORTEST_FADE); } = SHORTEST_FADE;

    /// <summary>0 plays the sound at the same volume everywhere, 1 depending on the distance.</summary>
    [field: Authored] public float Spatial { get; set => field = Maths.Clamp01(value); }
    [field: Authored] public Rolloff Rolloff { get; set; }
    /// <summary>The volume does not increase below this distance.</summary>
    [field: Authored] public float MinDistance { get; set; } = 1;
    /// <summary>Beyond this distance the volume does not decrease further. With a linear rolloff, the sound is silent there.</summary>
    [field: Authored] public float MaxDistance { get; set; } = 500;

    /// <summary>Also true while a delayed start is pending.</summary>
    public bool IsPlaying => Sounds.IsPlaying(this);

    /// <summary>Restarts the clip.</summary>
    public void Play(float delaySeconds = 0)
    {
        Stop();
        if (IsActiveAndEnabled && Clip is { } clip) Sounds.Start(this, clip, 1, delaySeconds, isOneShot: false);
    }

    /// <summary>Stops the clip, but not one-shot sounds.</summary>
    public void Stop() => Sounds.Stop(this, oneShotsToo: false);

    /// <summary>Plays an additional sound without stopping others.</summary>
    public void PlayOnce(SoundClip clip, float volume = 1)
    {
        if (IsActiveAndEnabled && clip.Exists()) Sounds.Start(this, clip, volume, 0, isOneShot: true);
    }

    internal override void Detach() => Sounds.Stop(this, oneShotsToo: true);

    /// <summary>The current gain, without the volume of a one-shot sound.</summary>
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
