namespace Tarvenor.Engine;

/// <summary>A group of sounds that share a volume of the mixer.</summary>
/// <param name="within">The parent group, whose volume also applies.</param>
public sealed class SoundGroup(SoundMixer mixer, string parameter, SoundGroup? within = null) : EngineObject
{
    /// <summary>The name of the volume in the mixer.</summary>
    public string Parameter => parameter;

    internal float Gain => mixer.Gain(parameter) * (within?.Gain ?? 1);
}
