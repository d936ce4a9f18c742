namespace Tarvenor.Engine;

/// <summary>A sound output without sound.</summary>
sealed class NullAudio : IAudio
{
    public IVoice? Open(SoundClip clip, bool loop) => null;
    public void Feed() { }
    public void Dispose() { }
}
