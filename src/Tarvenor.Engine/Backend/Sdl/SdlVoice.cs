using SDL;
using static SDL.SDL3;

namespace Tarvenor.Engine;

sealed unsafe class SdlVoice : IVoice
{
    /// What a loop has in store, so that a slow frame makes no gap.
    const int SECONDS_AHEAD = 3;

    readonly SDL_AudioStream* _stream;
    readonly SoundClip _clip;
    readonly List<SdlVoice> _loops;

    SdlVoice(SDL_AudioStream* stream, SoundClip clip, List<SdlVoice> loops)
    {
        _stream = stream;
        (_clip, _loops) = (clip, loops);
    }

    public static SdlVoice? Open(SDL_AudioDeviceID device, SoundClip clip, bool loop, List<SdlVoice> loops)
    {
        var spec = new SDL_AudioSpec { format = SDL_AudioFormat.SDL_AUDIO_S16LE, channels = clip.Channels, freq = clip.Rate };
        var stream = SDL_CreateAudioStream(&spec, null);
        if (stream == null) return null;
        var voice = new SdlVoice(stream, clip, loops);
        if (loop) voice.Feed();
        else
        {
            voice.Put();
            SDL_FlushAudioStream(stream);
        }
        if (SDL_BindAudioStream(device, stream)) return voice;
        voice.Dispose();
        return null;
    }

    public void Set(float gain, float pitch)
    {
        SDL_SetAudioStreamGain(_stream, gain);
        SDL_SetAudioStreamFrequencyRatio(_stream, Math.Clamp(pitch, 0.01f, 100));
    }

    public void Feed()
    {
        int enough = SECONDS_AHEAD * _clip.BytesPerSecond;
        while (SDL_GetAudioStreamQueued(_stream) is >= 0 and var queued && queued < enough && Put()) { }
    }

    public void Dispose()
    {
        _loops.Remove(this);
        SDL_DestroyAudioStream(_stream);
    }

    bool Put()
    {
        var samples = _clip.Samples.Span;
        fixed (byte* first = samples) return samples.Length > 0 && SDL_PutAudioStreamData(_stream, (nint)first, samples.Length);
    }
}
