namespace Tarvenor.Rules.Tables;

/// <summary>A value that grows exponentially with the level, rounded to readable numbers.</summary>
public readonly record struct Growth(double First, double Factor)
{
    /// <summary>Returns the value for a one-based level, rounded to two significant digits.</summary>
    public long At(int level) => (long)Readable(First * Math.Pow(Factor, level - 1));

    /// <summary>Rounds to two significant digits.</summary>
    static double Readable(double value)
    {
        if (value < 100) return Math.Round(value, MidpointRounding.AwayFromZero);
        double step = Math.Pow(10, Math.Floor(Math.Log10(value)) - 1);
        return Math.Round(value / step, MidpointRounding.AwayFromZero) * step;
    }
}
