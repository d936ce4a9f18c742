namespace Tarvenor.Services.Sounds;

/// <summary>Copies the distance attenuation of a reference source to all sound sources of its object. Scene builders call `Apply` after adding them.</summary>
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
