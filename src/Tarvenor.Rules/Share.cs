namespace Tarvenor.Rules;

/// How much of a whole there is, for bars and rates.
public static class Share
{
    /// 0..1; 0 where there is no whole.
    public static float Of(double value, double total) => total > 0 && value > 0 ? (float)Math.Min(value / total, 1) : 0;
}
