using Tarvenor.Services.Sounds;

namespace Tarvenor.WorldMap.Figures;

/// Lets a figure on the map be heard, the louder the closer the camera is.
public sealed class FigureVoice : Component
{
    /// Keeps many steps from sounding like one.
    const float PITCH_VARIATION = 0.12f;

    [Authored] public SoundSource m_source;

    public void Play(GameSound sound)
    {
        m_source.Pitch = Rng.Shared.Range(1 - PITCH_VARIATION, 1 + PITCH_VARIATION);
        if (GameSounds.Clip(sound) is { } clip) m_source.PlayOnce(clip);
    }
}
