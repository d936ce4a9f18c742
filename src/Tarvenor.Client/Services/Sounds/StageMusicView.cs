namespace Tarvenor.Services.Sounds;

/// Fades out the music of the scene for as long as a stage plays its own.
public sealed class StageMusicView : Component
{
    public const float FADE_SECONDS = 1.5f;

    /// One stage may open before the last one closes.
    static int s_playing;

    static StageMusicView() => Statics.OnReset(() => s_playing = 0);

    protected override void OnEnabled() => Fade(++s_playing);
    protected override void OnDisabled() => Fade(--s_playing);

    static void Fade(int playing) => GameSounds.SetVolume(GameSounds.SceneMusic, TvAudioListener.FloatToDecibel(playing > 0 ? 0 : 1), FADE_SECONDS);
}
