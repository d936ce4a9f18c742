namespace Tarvenor.Engine;

/// <summary>The graphics quality.</summary>
public static class Quality
{
    public const int LevelCount = 3;

    static Quality() => Statics.OnReset(() => (Level, MaxShaderLod) = (LevelCount - 1, int.MaxValue));

    /// <summary>0 is the lowest level, which has no reflections.</summary>
    public static int Level { get; set => field = Math.Clamp(value, 0, LevelCount - 1); } = LevelCount - 1;
    public static int MaxShaderLod { get; set; } = int.MaxValue;
}
