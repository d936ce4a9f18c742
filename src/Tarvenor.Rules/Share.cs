namespace Tarvenor.Rules;

/// Calculates fractions for progress bars and rates.
public static class Share
{
    /// Returns a value from 0 to 1; 0 if the total is 0.
    public static float Of(double value, double total) => total > 0 && value > 0 ? (float)Math.Min(value / total, 1) : 0;
}
