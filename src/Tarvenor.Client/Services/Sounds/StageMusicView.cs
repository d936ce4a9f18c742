namespace Tarvenor.Services.Sounds;

/// <summary>Fades out the scene's music while a dialog with its own music is open.</summary>
public sealed class StageMusicView : Component
{
    public const float FADE_SECONDS = 1.5f;

    /// <summary>Counts the open stages, because one may open before the previous one closes.</summary>
    static int s_playing;

    static StageMusicView() => Statics.OnReset(() => s_playing = 0);

    protected override void OnEnabled() => Fade(++s_playing);
    protected override void OnDisabled() => Fade(--s_playing);

    static void Fade(int playing) => GameSounds.SetVolume(GameSounds.SceneMusic, TvAudioListener.FloatToDecibel(playing > 0 ? 0 : 1), FADE_SECONDS);
}
