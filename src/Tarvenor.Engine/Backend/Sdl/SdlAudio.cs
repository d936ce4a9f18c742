using System.Diagnostics;
using SDL;
using static SDL.SDL3;

namespace Tarvenor.Engine;

/// <summary>The default sound device. It is opened for the first sound, and SDL switches to another device when the user does.</summary>
sealed class SdlAudio : IAudio
{
    /// <summary>A volume that leaves headroom for several sounds, because clipping causes crackling.</summary>
    const float HEADROOM = 0.7f;
    /// <summary>The interval between attempts to open a device on a machine without one, which may be connected later.</summary>
    static readonly TimeSpan s_retry = TimeSpan.FromSeconds(10);

    readonly List<SdlVoice> _all = [], _new = [];
    SDL_AudioDeviceID _device;
    long _tried;

    public IVoice? Open(SoundClip clip, bool loop)
    {
        if (_device == 0 && !TryOpenDevice()) return null;
        if (SdlVoice.Open(clip, loop, this) is not { } voice) return null;
        _all.Add(voice);
        _new.Add(voice);
        return voice;
    }

    /// <summary>Sounds of the same frame start with the same sample, so that simultaneous tracks stay in sync.</summary>
    public unsafe void Feed()
    {
        foreach (var voice in _all)
            if (voice.Loops) voice.Feed();
        if (_new.Count == 0) return;
        var streams = stackalloc SDL_AudioStream*[_new.Count];
        for (int i = 0; i < _new.Count; i++) streams[i] = _new[i].Stream;
        SDL_BindAudioStreams(_device, streams, _new.Count);
        _new.Clear();
    }

    internal void Forget(SdlVoice voice)
    {
        _all.Remove(voice);
        _new.Remove(voice);
    }

    public void Dispose()
    {
        if (_device == 0) return;
        while (_all.Count > 0) _all[^1].Dispose();                  // their owners may dispose of them later
        SDL_CloseAudioDevice(_device);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        _device = 0;
    }

    unsafe bool TryOpenDevice()
    {
        if (_tried != 0 && Stopwatch.GetElapsedTime(_tried) < s_retry) return false;
        bool first = _tried == 0;
        _tried = Stopwatch.GetTimestamp();
        if (first)
        {
            AlsaMessages.Silence();
            SDL_setenv_unsafe("PIPEWIRE_DEBUG", "0", 0);            // PipeWire prints to the terminal at each attempt, too
        }
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            _device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);
            if (_device != 0)
            {
                SDL_SetAudioDeviceGain(_device, HEADROOM);
                return true;
            }
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        }
        if (first) EngineLog.Write(LogLevel.Debug, this, "No sound: {0}", SDL_GetError());
        return false;
    }
}
