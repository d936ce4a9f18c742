namespace Tarvenor.Engine;

/// How much the graphics card is asked to do.
public static class Quality
{
    public const int LevelCount = 3;

    static Quality() => Statics.OnReset(() => (Level, MaxShaderLod) = (LevelCount - 1, int.MaxValue));

    /// 0 is the plainest, without mirrors.
    public static int Level { get; set => field = Math.Clamp(value, 0, LevelCount - 1); } = LevelCount - 1;
    public static int MaxShaderLod { get; set; } = int.MaxValue;
}
