namespace Tarvenor.Services.Sounds;

/// Something in the world that is heard for as long as it is there.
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
