namespace Tarvenor.Rules;

/// <summary>Calculates the price in ankhs for missing resources and time. It is based on the packs that the shop sells.</summary>
public static class AnkhPrice
{
    /// <param name="Worth">The amount of the resource, or the seconds that it saves.</param>
    public readonly record struct Pack(int Ankhs, long Worth);

    /// <summary>Adds up packs: as many of the largest ones as fit, then the smallest one that covers the rest.</summary>
    /// <param name="packs">The packs of one resource, in the order of the items. Without any, the price is 0.</param>
    public static int OfMissing(long missing, IReadOnlyList<Pack> packs)
    {
        long price = 0;
        while (missing > 0 && Best(missing, packs) is { } pack)
        {
            // Several packs of the same size are counted in one step.
            long count = Math.Max(1, missing / pack.Worth);
            price += count * pack.Ankhs;
            missing -= count * pack.Worth;
        }
        return (int)Math.Min(price, int.MaxValue);
    }

    /// <summary>Returns the price of the smallest pack that saves the whole time, or of the largest one.</summary>
    public static int OfTime(long seconds, IReadOnlyList<Pack> packs) => seconds > 0 && Best(seconds, packs) is { } pack ? pack.Ankhs : 0;

    static Pack? Best(long missing, IReadOnlyList<Pack> packs)
    {
        Pack? best = null;
        foreach (var pack in packs)
        {
            long worth = best?.Worth ?? 0;
            bool isBetter = pack.Worth >= missing ? worth < missing || pack.Worth < worth : pack.Worth >= worth;
            if (isBetter) best = pack;
        }
        return best?.Worth > 0 ? best : null;
    }
}
