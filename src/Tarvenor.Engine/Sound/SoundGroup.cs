namespace Tarvenor.Engine;

/// Sounds of one kind: they share a volume of their mixer.
/// <param name="within">Whose volume counts, too.</param>
public sealed class SoundGroup(SoundMixer mixer, string parameter, SoundGroup? within = null) : EngineObject
{
    public SoundMixer Mixer => mixer;
    /// The name of that volume.
    public string Parameter => parameter;

    internal float Gain => mixer.Gain(parameter) * (within?.Gain ?? 1);
}
