namespace Tarvenor.Services.Sounds;

/// Makes all sound sources of its object fade with distance as a reference source does. A scene builder calls `Apply` after adding the sources.
public sealed class AudioApplyRolloffSetting : Component
{
    [Authored] public SoundSource? m_sourceSetting;

    public void Apply()
    {
        if (m_sourceSetting == null) return;
        List<SoundSource> sources = [];
        GetAll(sources);
        foreach (var source in sources)
        {
            source.Rolloff = m_sourceSetting.Rolloff;
            source.MinDistance = m_sourceSetting.MinDistance;
            source.MaxDistance = m_sourceSetting.MaxDistance;
        }
    }
}
