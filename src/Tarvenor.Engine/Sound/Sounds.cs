using Tarvenor.Engine.Testing;

namespace Tarvenor.Engine;

/// Everything that sounds now. Time decides when a sound has ended, not the device: so it ends as well where nobody hears it.
static class Sounds
{
    /// More at once is noise.
    const int MOST = 32;

    sealed class Sounding
    {
        public required SoundSource Source;
        public required SoundClip Clip;
        public float Volume, Delay, Seconds;
        public bool IsOneShot, Loops;
        public IVoice? Voice;
    }

    static readonly List<Sounding> s_all = [];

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
        if (s_all.Count == MOST && !MakeRoom()) return;
        var sounding = new Sounding { Source = source, Clip = clip, Volume = Maths.Clamp01(volume), Delay = delay, IsOneShot = isOneShot, Loops = source.Loop && !isOneShot };
        s_all.Add(sounding);
        if (delay <= 0) Open(sounding);
    }

    public static void Stop(SoundSource source, bool oneShotsToo)
    {
        for (int i = s_all.Count - 1; i >= 0; i--)
            if (s_all[i].Source == source && (oneShotsToo || !s_all[i].IsOneShot)) End(i);
    }

    /// Once a frame, when everything stands where it will be seen. Sounds run in real time, whatever the speed of the game.
    public static void Advance()
    {
        for (int i = s_all.Count - 1; i >= 0; i--)
        {
            var s = s_all[i];
            if (s.Delay > 0)
            {
                s.Delay -= Time.UnscaledDelta;
                if (s.Delay <= 0) Open(s);
                continue;
            }
            s.Seconds += Time.UnscaledDelta * s.Source.Pitch;
            if ((s.Seconds >= s.Clip.Length && !s.Loops) || !s.Clip.Exists()) End(i);
            else s.Voice?.Set(s.Source.Gain * s.Volume, s.Source.Pitch);
        }
        Host.Audio.Feed();
    }

    static void Open(Sounding s)
    {
        s.Voice = Host.Audio.Open(s.Clip, s.Loops);
        s.Voice?.Set(s.Source.Gain * s.Volume, s.Source.Pitch);
    }

    /// The oldest one-shot gives way.
    static bool MakeRoom()
    {
        int oldest = s_all.FindIndex(static s => s.IsOneShot);
        if (oldest < 0) return false;
        End(oldest);
        return true;
    }

    static void End(int i)
    {
        s_all[i].Voice?.Dispose();
        s_all.RemoveAt(i);
    }

    static void Clear()
    {
        while (s_all.Count > 0) End(s_all.Count - 1);
    }
}
