using Tarvenor.Services.Sounds;

namespace Tarvenor.WorldMap.Figures;

/// <summary>Lets a figure on the map be heard, the louder the closer the camera is.</summary>
public sealed class FigureVoice : Component
{
    /// <summary>Keeps many steps from sounding like one.</summary>
    const float PITCH_VARIATION = 0.12f;

    [Authored] public SoundSource m_source;

    public void Play(GameSound sound)
    {
        m_source.Pitch = Rng.Shared.Range(1 - PITCH_VARIATION, 1 + PITCH_VARIATION);
        if (GameSounds.Clip(sound) is { } clip) m_source.PlayOnce(clip);
    }
}
