namespace Tarvenor.Ui.Widgets.ProgressBars;

/// <summary>The fill of a bar in which all tiers are equally wide, however many points they need.</summary>
public static class TierProgress
{
    /// <param name="required">Returns the points that a tier needs in all. Tiers count from 0, and need more and more.</param>
    public static float Of(long points, int tiers, Func<int, long> required)
    {
        long previous = 0;
        for (int i = 0; i < tiers; i++)
        {
            long needed = required(i);
            if (points < needed) return (float)((i + Math.Max(0, points - previous) / (double)(needed - previous)) / tiers);
            previous = needed;
        }
        return tiers > 0 ? 1 : 0;
    }
}
