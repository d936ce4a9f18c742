namespace Tarvenor.Rules;

/// <summary>Rounds calculated amounts to integers, with a tolerance for floating-point errors:
/// 1000 plus 15 % is 1150, not 1149. Client and server both use it, so the displayed price equals the charged one.</summary>
public static class GameRound
{
    const double WIDTH = 1e-6;

    public static long Down(double value) => Whole(value, out long whole) ? whole : Fit(Math.Truncate(value));
    public static long Up(double value) => Whole(value, out long whole) ? whole : Fit(Math.Ceiling(value));

    static bool Whole(double value, out long whole)
    {
        double nearest = Math.Round(value);
        whole = Fit(nearest);
        return Math.Abs(value - nearest) <= Math.Abs(nearest) * WIDTH;
    }

    static long Fit(double value) => double.IsNaN(value) ? 0 : value >= long.MaxValue ? long.MaxValue : value <= long.MinValue ? long.MinValue : (long)value;
}
