namespace Tarvenor.Rules.Tables;

/// A value that grows by the same factor from level to level, in numbers that are easy to read.
public readonly record struct Growth(double First, double Factor)
{
    /// From level 1, with two leading digits.
    public long At(int level) => (long)Readable(First * Math.Pow(Factor, level - 1));

    /// Two leading digits, the rest are zeros.
    static double Readable(double value)
    {
        if (value < 100) return Math.Round(value, MidpointRounding.AwayFromZero);
        double step = Math.Pow(10, Math.Floor(Math.Log10(value)) - 1);
        return Math.Round(value / step, MidpointRounding.AwayFromZero) * step;
    }
}
