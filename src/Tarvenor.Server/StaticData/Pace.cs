namespace Tarvenor.Server.StaticData;

/// <summary>The factor by which timed tasks are faster in a world.</summary>
public readonly record struct Pace(int Times)
{
    public long Seconds(double usual) => Math.Max(1, (long)(usual / Times));
    public long Milliseconds(double usualSeconds) => Math.Max(1, (long)(usualSeconds * 1000 / Times));
}
