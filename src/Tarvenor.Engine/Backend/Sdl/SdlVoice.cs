using SDL;
using static SDL.SDL3;

namespace Tarvenor.Engine;

sealed unsafe class SdlVoice : IVoice
{
    /// <summary>The length of a loop's buffer, so that a slow frame causes no gap.</summary>
    const int SECONDS_AHEAD = 3;

    readonly SoundClip _clip;
    readonly SdlAudio _owner;
    int _next;

    SdlVoice(SDL_AudioStream* stream, SoundClip clip, bool loops, SdlAudio owner)
    {
        Stream = stream;
        Loops = loops;
        _clip = clip;
        _owner = owner;
    }

    /// <summary>Null after disposal.</summary>
    internal SDL_AudioStream* Stream { get; private set; }
    internal bool Loops { get; }

    public static SdlVoice? Open(SoundClip clip, bool loop, SdlAudio owner)
    {
        var spec = new SDL_AudioSpec { format = SDL_AudioFormat.SDL_AUDIO_S16LE, channels = clip.Channels, freq = clip.Rate };
        var stream = SDL_CreateAudioStream(&spec, &spec);           // an output format is required here, but the device replaces it by its own
        if (stream == null) return null;
        var voice = new SdlVoice(stream, clip, loop, owner);
        if (loop) voice.Feed();
        else
        {
            for (int i = 0; i < clip.Pieces; i++) voice.Put();
            SDL_FlushAudioStream(stream);
        }
        return voice;
    }

    // SDL ignores a null stream
    public void SetGain(float gain) => SDL_SetAudioStreamGain(Stream, gain);
    public void SetPitch(float pitch) => SDL_SetAudioStreamFrequencyRatio(Stream, Math.Clamp(pitch, 0.01f, 100));

    public void Feed()
    {
        int enough = SECONDS_AHEAD * _clip.BytesPerSecond;
        while (SDL_GetAudioStreamQueued(Stream) is >= 0 and var queued && queued < enough && Put()) { }
    }

    public void Dispose()
    {
        if (Stream == null) return;
        _owner.Forget(this);
        SDL_DestroyAudioStream(Stream);
        Stream = null;
    }

    /// <summary>Queues the next piece. A loop continues with the first one after the last.</summary>
    bool Put()
    {
        if (_clip.Pieces == 0) return false;
        var samples = _clip.Piece(_next);
        _next = (_next + 1) % _clip.Pieces;
        fixed (short* first = samples) return samples.Length > 0 && SDL_PutAudioStreamData(Stream, (nint)first, samples.Length * sizeof(short));
    }
}
