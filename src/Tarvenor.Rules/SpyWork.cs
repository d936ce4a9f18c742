namespace Tarvenor.Rules;

/// <summary>Calculates the price of spies, and their probabilities to succeed and to stay undetected.</summary>
public static class SpyWork
{
    const double SUCCESS = 0.7, SUCCESS_PER_LEVEL = 0.03, LEAST_SUCCESS = 0.2, MOST_SUCCESS = 0.95;
    const double DETECTION = 0.3, LEAST_DETECTION = 0.05, MOST_DETECTION = 0.9;
    const double FIRST_ACCURACY = 0.2;

    /// <summary>Returns the price before modifiers. It depends on the level of the target's palace or alliance building.</summary>
    public static long PlainCost(int ownPalace, int targetLevel, int perLevel, int perDifference) =>
        (long)perLevel * ownPalace + (long)perDifference * (targetLevel - ownPalace);

    /// <param name="factor">The factor for alliance buildings; 1 for other targets.</param>
    /// <param name="least">The minimum price.</param>
    public static int Cost(long plain, ModifierSum cheaper, double factor, int least) =>
        (int)Math.Clamp(cheaper.OfWhole(plain) * factor, least, int.MaxValue);

    public static double SuccessChance(int ownPalace, int otherPalace) =>
        Math.Clamp(SUCCESS + SUCCESS_PER_LEVEL * (ownPalace - otherPalace), LEAST_SUCCESS, MOST_SUCCESS);

    /// <summary>Returns the probability that successful spies are detected.</summary>
    /// <param name="watchfulness">The modifiers of the target city.</param>
    /// <param name="hiding">The modifiers of the spies, of which only the relative ones apply.</param>
    public static double DetectionChance(ModifierSum watchfulness, ModifierSum hiding) =>
        Math.Clamp(watchfulness.Of(DETECTION) * (2 - hiding.Of(1)), LEAST_DETECTION, MOST_DETECTION);

    /// <summary>Returns 1 for exact numbers.</summary>
    /// <param name="research">The modifiers of the accuracy, of which only the relative ones apply.</param>
    public static double Accuracy(ModifierSum research) => Math.Clamp(Math.Round(research.Of(1) - 1, 4), FIRST_ACCURACY, 1);

    /// <summary>Returns what spies tell of an amount. It is too high or too low by at most the factor 1 + tolerance, so the real amount lies
    /// within the tolerance of what the player reads.</summary>
    /// <param name="tolerance">0 for exact numbers.</param>
    /// <param name="luck">A random number from 0 to 1.</param>
    public static long Estimate(long amount, double tolerance, double luck)
    {
        double told = amount * Math.Pow(1 + tolerance, 2 * luck - 1);
        return (long)(told < amount ? Math.Ceiling(told) : told);
    }
}
