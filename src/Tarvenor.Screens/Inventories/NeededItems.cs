namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>How many items are needed to reach an amount, limited by those that the player owns.</summary>
static class NeededItems
{
    /// <summary>Rounded up, so that the amount is reached.</summary>
    public static int For(double rest, double value, int owned) => Count(rest, value, owned, Math.Ceiling);
    /// <summary>Rounded down, so that no item is wasted.</summary>
    public static int Within(double rest, double value, int owned) => Count(rest, value, owned, Math.Floor);

    static int Count(double rest, double value, int owned, Func<double, double> round) =>
        value < 1 ? owned : (int)Math.Min(owned, round(rest / Math.Truncate(value)));
}
