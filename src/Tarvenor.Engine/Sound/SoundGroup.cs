namespace Tarvenor.Engine;

/// Sounds of one kind: they share a volume of their mixer.
public sealed class SoundGroup(SoundMixer mixer, string parameter) : EngineObject
{
    public SoundMixer Mixer => mixer;
    /// The name of that volume.
    public string Parameter => parameter;

    internal float Gain => mixer.Gain(parameter);
}
