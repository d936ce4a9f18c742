namespace Tarvenor.Rules;

/// What spies cost, and how likely they succeed and stay unseen.
public static class SpyWork
{
    const double SUCCESS = 0.7, SUCCESS_PER_LEVEL = 0.03, LEAST_SUCCESS = 0.2, MOST_SUCCESS = 0.95;
    const double DETECTION = 0.3, LEAST_DETECTION = 0.05, MOST_DETECTION = 0.9;
    const double FIRST_ACCURACY = 0.2;

    /// The price before modifiers. Higher palaces cost more, and so do higher buildings of alliances.
    public static long PlainCost(int ownPalace, int targetLevel, int perLevel, int perDifference) =>
        (long)perLevel * ownPalace + (long)perDifference * (targetLevel - ownPalace);

    /// <param name="factor">Applies to the buildings of alliances; 1 for all other targets.</param>
    /// <param name="least">The lowest price there is.</param>
    public static int Cost(long plain, ModifierSum cheaper, double factor, int least) =>
        (int)Math.Clamp(cheaper.OfWhole(plain) * factor, least, int.MaxValue);

    public static double SuccessChance(int ownPalace, int otherPalace) =>
        Math.Clamp(SUCCESS + SUCCESS_PER_LEVEL * (ownPalace - otherPalace), LEAST_SUCCESS, MOST_SUCCESS);

    /// How likely successful spies are seen.
    /// <param name="watchfulness">The modifiers of the city that is spied on.</param>
    /// <param name="hiding">The modifiers of the spies, of which only the shares count.</param>
    public static double DetectionChance(ModifierSum watchfulness, ModifierSum hiding) =>
        Math.Clamp(watchfulness.Of(DETECTION) * (2 - hiding.Of(1)), LEAST_DETECTION, MOST_DETECTION);

    /// 1 for exact numbers.
    /// <param name="research">The modifiers of the accuracy, of which only the shares count.</param>
    public static double Accuracy(ModifierSum research) => Math.Clamp(Math.Round(research.Of(1) - 1, 4), FIRST_ACCURACY, 1);
}
