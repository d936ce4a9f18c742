namespace Tarvenor.Engine;

/// Volumes for kinds of sounds, in decibels: 0 leaves them as they are, −80 is silence.
public sealed class SoundMixer : EngineObject
{
    public const string Effects = "volFX", Music = "volMusic", Environment = "vol3DEnvironment";
    const float SILENCE = -80;

    readonly Dictionary<string, float> _decibels = new() { [Effects] = 0, [Music] = 0, [Environment] = 0 };

    /// False if there is no such volume.
    public bool SetVolume(string parameter, float decibel)
    {
        if (!_decibels.ContainsKey(parameter) || float.IsNaN(decibel)) return false;
        _decibels[parameter] = decibel;
        return true;
    }

    public bool GetVolume(string parameter, out float decibel) => _decibels.TryGetValue(parameter, out decibel);

    internal float Gain(string parameter) =>
        GetVolume(parameter, out float decibel) && decibel > SILENCE ? MathF.Pow(10, decibel / 20) : 0;
}
