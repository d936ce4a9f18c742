namespace Tarvenor.Rules;

/// What building work costs and how long it takes, once the player's modifiers are applied.
public static class BuildingWork
{
    /// Only bricks and gold get cheaper.
    public static int Amount(Shr.Cost cost, ModifierSum constructionCost) =>
        cost.resourceName is Shr.ResourceName.ResourceName_BRICK or Shr.ResourceName.ResourceName_GOLD
            ? (int)Math.Clamp(constructionCost.OfWhole(cost.amount), 0, int.MaxValue)
            : cost.amount;

    /// At least one second.
    public static long Seconds(long milliseconds, ModifierSum constructionSpeed) => Math.Max(1, constructionSpeed.OfDuration(milliseconds) / 1000);

    /// Tearing down is as many times as fast as building the same level.
    public static long SecondsToTearDown(long milliseconds, ModifierSum constructionSpeed, int divisor) =>
        Math.Max(1, Seconds(milliseconds, constructionSpeed) / Math.Max(1, divisor));
}
