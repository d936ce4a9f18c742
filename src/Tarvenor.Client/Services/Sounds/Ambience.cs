namespace Tarvenor.Services.Sounds;

/// <summary>Plays a looping ambient sound while its object is enabled.</summary>
public sealed class Ambience : Component
{
    /// <summary>The number of enabled sources of each track. Five fights are not five times as loud as one.</summary>
    static readonly int[] s_playing = new int[Enum.GetValues<GameTrack>().Length];

    static Ambience() => Statics.OnReset(static () => Array.Clear(s_playing));

    [Authored] public GameTrack m_track;
    [Authored] public SoundSource m_source;

    protected override void OnEnabled()
    {
        s_playing[(int)m_track]++;
        Share();
        m_source.Clip ??= GameSounds.Clip(m_track);
        m_source.Play();
    }

    protected override void OnDisabled() => s_playing[(int)m_track]--;
    protected override void OnFrame() => Share();

    void Share() => m_source.Volume = 1 / MathF.Sqrt(Math.Max(1, s_playing[(int)m_track]));
}
