namespace Tarvenor.Rules;

/// <summary>Calculates fractions for progress bars and rates.</summary>
public static class Share
{
    /// <summary>Returns a value from 0 to 1; 0 if the total is 0.</summary>
    public static float Of(double value, double total) => total > 0 && value > 0 ? (float)Math.Min(value / total, 1) : 0;
}
