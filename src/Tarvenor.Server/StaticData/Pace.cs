namespace Tarvenor.Server.StaticData;

/// How many times as fast everything goes that takes time.
public readonly record struct Pace(int Times)
{
    public long Seconds(double usual) => Math.Max(1, (long)(usual / Times));
    public long Milliseconds(double usualSeconds) => Math.Max(1, (long)(usualSeconds * 1000 / Times));
}
