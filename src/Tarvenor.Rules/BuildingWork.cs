namespace Tarvenor.Rules;

/// <summary>Calculates the costs and durations of constructions and upgrades with the player's modifiers.</summary>
public static class BuildingWork
{
    /// <summary>The modifiers apply only to bricks and gold.</summary>
    public static int Amount(Shr.Cost cost, ModifierSum constructionCost) =>
        cost.resourceName is Shr.ResourceName.ResourceName_BRICK or Shr.ResourceName.ResourceName_GOLD
            ? (int)Math.Clamp(constructionCost.OfWhole(cost.amount), 0, int.MaxValue)
            : cost.amount;

    /// <summary>Returns at least one second.</summary>
    public static long Seconds(long milliseconds, ModifierSum constructionSpeed) => Math.Max(1, constructionSpeed.OfDuration(milliseconds) / 1000);

    /// <summary>Demolition is faster than construction by the factor `divisor`.</summary>
    public static long SecondsToTearDown(long milliseconds, ModifierSum constructionSpeed, int divisor) =>
        Math.Max(1, Seconds(milliseconds, constructionSpeed) / Math.Max(1, divisor));
}
