namespace Tarvenor.Engine;

/// A sound output without sound.
sealed class NullAudio : IAudio
{
    public IVoice? Open(SoundClip clip, bool loop) => null;
    public void Feed() { }
    public void Dispose() { }
}
