using System.Diagnostics;
using SDL;
using static SDL.SDL3;

namespace Tarvenor.Engine;

/// The system's usual sound device. It is opened with the first sound, and follows the user to another device.
sealed class SdlAudio : IAudio
{
    /// Loudness that leaves room for several sounds at once: what is too loud together is cut, and cracks.
    const float HEADROOM = 0.7f;
    /// Between two tries on a machine that has no device: one may be plugged in.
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

    /// Sounds of one frame begin with the same sample: tracks that belong together stay together.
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
        while (_all.Count > 0) _all[^1].Dispose();                  // their owners may come later
        SDL_CloseAudioDevice(_device);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        _device = 0;
    }

    unsafe bool TryOpenDevice()
    {
        if (_tried != 0 && Stopwatch.GetElapsedTime(_tried) < s_retry) return false;
        bool first = _tried == 0;
        _tried = Stopwatch.GetTimestamp();
        if (first) AlsaMessages.Silence();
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
