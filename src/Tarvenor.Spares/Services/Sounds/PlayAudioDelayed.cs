namespace Tarvenor.Services.Sounds;

/// <summary>Plays a sound source with a delay after its object has started or been enabled.</summary>
public sealed class PlayAudioDelayed : Component
{
    [Authored] public SoundSource? m_source;
    [Authored] public float m_delaySeconds = 1;
    [Authored] public bool m_onStart = true, m_onEnable;

    public void PlaySound() => m_source?.Play(Math.Max(0, m_delaySeconds));

    protected override void OnEnabled()
    {
        if (m_onEnable) PlaySound();
    }

    protected override void OnFirstFrame()
    {
        if (m_onStart) PlaySound();
    }
}
