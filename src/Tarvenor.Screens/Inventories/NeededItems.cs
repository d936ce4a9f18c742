namespace Tarvenor.Ui.Screens.Inventories;

/// How many items of one value it takes. The player's own limit the answer.
static class NeededItems
{
    /// So many that it is enough.
    public static int For(double rest, double value, int owned) => Count(rest, value, owned, Math.Ceiling);
    /// So many that nothing is wasted.
    public static int Within(double rest, double value, int owned) => Count(rest, value, owned, Math.Floor);

    static int Count(double rest, double value, int owned, Func<double, double> round) =>
        value < 1 ? owned : (int)Math.Min(owned, round(rest / Math.Truncate(value)));
}
