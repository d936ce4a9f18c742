using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>All playing sounds. Their end is calculated from the time and not reported by the device, so it is the same without sound output.</summary>
static class Sounds
{
    /// <summary>The maximum number of simultaneous sounds.</summary>
    const int MOST = 32;
    /// <summary>The latency of the sound device.</summary>
    const float DEVICE_SECONDS = 0.2f;

    /// <summary>A struct to avoid garbage, because there can be many short sounds per second.</summary>
    struct Sounding
    {
        public required SoundSource Source;
        public required SoundClip Clip;
        public float Volume, Delay, Seconds, Gain;
        public bool IsOneShot, Loops;
        public IVoice? Voice;
    }

    /// <summary>A sound that is fading out after its end.</summary>
    record struct Ending(IVoice Voice, float Gain, float Left, float Fade);

    static readonly List<Sounding> s_all = [];
    static readonly List<Ending> s_endings = [];

    static Sounds() => Statics.OnReset(Clear);

    public static int Count => s_all.Count;

    public static bool IsPlaying(SoundSource source)
    {
        foreach (var s in s_all)
            if (s.Source == source && !s.IsOneShot) return true;
        return false;
    }

    public static void Start(SoundSource source, SoundClip clip, float volume, float delay, bool isOneShot)
    {
        if (isOneShot && source.Gain == 0) return;      // inaudible at this distance, and it would replace an audible sound
        if (s_all.Count == MOST && !MakeRoom()) return;
        var sounding = new Sounding { Source = source, Clip = clip, Volume = Maths.Clamp01(volume), IsOneShot = isOneShot, Loops = source.Loop && !isOneShot };
        // compensates for this frame's duration, which would shorten the delay after a slow frame
        if (delay > 0) sounding.Delay = delay + Time.UnscaledDelta;
        else
        {
            sounding.Seconds = -Time.UnscaledDelta;
            Open(ref sounding);
        }
        s_all.Add(sounding);
    }

    public static void Stop(SoundSource source, bool oneShotsToo)
    {
        for (int i = s_all.Count - 1; i >= 0; i--)
            if (s_all[i].Source == source && (oneShotsToo || !s_all[i].IsOneShot)) End(i, source.FadeSeconds);
    }

    /// <summary>Called once per frame after all objects have moved. Sounds use real time, independent of the game's speed.</summary>
    public static void Advance()
    {
        for (int i = s_all.Count - 1; i >= 0; i--)
        {
            ref var s = ref CollectionsMarshal.AsSpan(s_all)[i];
            if (s.Delay > 0)
            {
                s.Delay -= Time.UnscaledDelta;
                if (s.Delay <= 0) Open(ref s);
                continue;
            }
            s.Seconds += Time.UnscaledDelta * s.Source.Pitch;
            if ((s.Seconds >= s.Clip.Length && !s.Loops) || !s.Clip.Exists()) End(i, 0);
            else Set(ref s);
        }
        FadeEndings();
        Host.Audio.Feed();
    }

    static void FadeEndings()
    {
        for (int i = s_endings.Count - 1; i >= 0; i--)
        {
            var e = s_endings[i];
            e.Left -= Time.UnscaledDelta;
            s_endings[i] = e;
            if (e.Left <= 0)
            {
                e.Voice.Dispose();
                s_endings.RemoveAt(i);
            }
            else if (e.Fade > 0) e.Voice.SetGain(e.Gain * e.Left / e.Fade);
        }
    }

    static void Open(ref Sounding s)
    {
        s.Voice = Host.Audio.Open(s.Clip, s.Loops);
        Set(ref s);
    }

    static void Set(ref Sounding s)
    {
        s.Gain = s.Source.Gain * s.Volume;
        s.Voice?.SetGain(s.Gain);
        s.Voice?.SetPitch(s.Source.Pitch);
    }

    /// <summary>Stops the oldest one-shot sound if the maximum is reached.</summary>
    static bool MakeRoom()
    {
        int oldest = s_all.FindIndex(static s => s.IsOneShot);
        if (oldest < 0) return false;
        End(oldest, SoundSource.SHORTEST_FADE);
        return true;
    }

    static void End(int i, float fade)
    {
        if (s_all[i] is { Voice: { } voice } s) s_endings.Add(new(voice, s.Gain, fade > 0 ? fade : DEVICE_SECONDS, fade));
        s_all.RemoveAt(i);
    }

    static void Clear()
    {
        foreach (var s in s_all) s.Voice?.Dispose();
        foreach (var e in s_endings) e.Voice.Dispose();
        s_all.Clear();
        s_endings.Clear();
    }
}
