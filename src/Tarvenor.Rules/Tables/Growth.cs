namespace Tarvenor.Rules.Tables;

/// A value that grows exponentially with the level, rounded to readable numbers.
public readonly record struct Growth(double First, double Factor)
{
    /// Returns the value for a one-based level, rounded to two significant digits.
    public long At(int level) => (long)Readable(First * Math.Pow(Factor, level - 1));

    /// Rounds to two significant digits.
    static double Readable(double value)
    {
        if (value < 100) return Math.Round(value, MidpointRounding.AwayFromZero);
        double step = Math.Pow(10, Math.Floor(Math.Log10(value)) - 1);
        return Math.Round(value / step, MidpointRounding.AwayFromZero) * step;
    }
}
