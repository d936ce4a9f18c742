namespace Tarvenor.Engine;

/// <summary>The volumes of sound groups in decibels: 0 is unchanged, −80 is silence.</summary>
public sealed class SoundMixer : EngineObject
{
    public const string Effects = "volFX", Music = "volMusic", SceneMusic = "volSceneMusic", Environment = "vol3DEnvironment";
    const float SILENCE = -80;

    readonly Dictionary<string, Level> _levels = new() { [Effects] = default, [Music] = default, [SceneMusic] = default, [Environment] = default };

    /// <param name="GainBefore">The gain at the beginning of the fade.</param>
    readonly record struct Level(float Decibel, float GainBefore, double ChangedAt, float FadeSeconds);

    /// <summary>Returns false if the volume does not exist.</summary>
    public bool SetVolume(string parameter, float decibel, float fadeSeconds = 0)
    {
        if (!_levels.ContainsKey(parameter) || float.IsNaN(decibel)) return false;
        _levels[parameter] = new(decibel, Gain(parameter), Time.UnscaledNow, fadeSeconds);
        return true;
    }

    /// <summary>Returns the target volume, even during a fade.</summary>
    public bool GetVolume(string parameter, out float decibel)
    {
        bool known = _levels.TryGetValue(parameter, out var level);
        decibel = level.Decibel;
        return known;
    }

    internal float Gain(string parameter)
    {
        if (!_levels.TryGetValue(parameter, out var level)) return 0;
        float gain = level.Decibel > SILENCE ? MathF.Pow(10, level.Decibel / 20) : 0;
        if (level.FadeSeconds <= 0) return gain;
        return Maths.Lerp(level.GainBefore, gain, Maths.Clamp01((float)(Time.UnscaledNow - level.ChangedAt) / level.FadeSeconds));
    }
}
