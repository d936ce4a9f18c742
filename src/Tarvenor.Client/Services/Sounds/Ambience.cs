namespace Tarvenor.Services.Sounds;

/// Plays a looping ambient sound while its object is enabled.
public sealed class Ambience : Component
{
    [Authored] public GameTrack m_track;
    [Authored] public SoundSource m_source;

    protected override void OnEnabled()
    {
        m_source.Clip ??= GameSounds.Clip(m_track);
        m_source.Play();
    }
}
