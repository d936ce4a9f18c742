using System.Diagnostics;
using SDL;
using static SDL.SDL3;

namespace Tarvenor.Engine;

/// The system's usual sound device. It is opened with the first sound, and follows the user to another device.
sealed class SdlAudio : IAudio
{
    /// Between two tries on a machine that has no device: one may be plugged in.
    static readonly TimeSpan s_retry = TimeSpan.FromSeconds(10);

    readonly List<SdlVoice> _loops = [];
    SDL_AudioDeviceID _device;
    long _tried;

    public IVoice? Open(SoundClip clip, bool loop)
    {
        if (_device == 0 && !TryOpenDevice()) return null;
        var voice = SdlVoice.Open(_device, clip, loop, _loops);
        if (voice != null && loop) _loops.Add(voice);
        return voice;
    }

    public void Feed()
    {
        foreach (var voice in _loops) voice.Feed();
    }

    public void Dispose()
    {
        if (_device == 0) return;
        SDL_CloseAudioDevice(_device);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        _device = 0;
    }

    unsafe bool TryOpenDevice()
    {
        if (_tried != 0 && Stopwatch.GetElapsedTime(_tried) < s_retry) return false;
        bool first = _tried == 0;
        _tried = Stopwatch.GetTimestamp();
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            _device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);
            if (_device != 0) return true;
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        }
        if (first) EngineLog.Write(LogLevel.Info, this, "No sound: {0}", SDL_GetError());
        return false;
    }
}
