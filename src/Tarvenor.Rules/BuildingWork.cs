namespace Tarvenor.Rules;

/// Calculates the costs and durations of constructions and upgrades with the player's modifiers.
public static class BuildingWork
{
    /// The modifiers apply only to bricks and gold.
    public static int Amount(Shr.Cost cost, ModifierSum constructionCost) =>
        cost.resourceName is Shr.ResourceName.ResourceName_BRICK or Shr.ResourceName.ResourceName_GOLD
            ? (int)Math.Clamp(constructionCost.OfWhole(cost.amount), 0, int.MaxValue)
            : cost.amount;

    /// Returns at least one second.
    public static long Seconds(long milliseconds, ModifierSum constructionSpeed) => Math.Max(1, constructionSpeed.OfDuration(milliseconds) / 1000);

    /// Demolition is faster than construction by the factor `divisor`.
    public static long SecondsToTearDown(long milliseconds, ModifierSum constructionSpeed, int divisor) =>
        Math.Max(1, Seconds(milliseconds, constructionSpeed) / Math.Max(1, divisor));
}
