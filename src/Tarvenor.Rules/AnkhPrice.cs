namespace Tarvenor.Rules;

/// What it costs to have at once what is missing. Prices are those of the packs that the shop sells.
public static class AnkhPrice
{
    /// <param name="Worth">How much of a resource is in it, or how many seconds it saves.</param>
    public readonly record struct Pack(int Ankhs, long Worth);

    /// As many packs as it takes: the largest ones first, then the smallest one that covers the rest.
    /// <param name="packs">Those of one resource, in the order of the items. Without any it costs nothing.</param>
    public static int OfMissing(long missing, IReadOnlyList<Pack> packs)
    {
        long price = 0;
        while (missing > 0 && Best(missing, packs) is { } pack)
        {
            // Many packs of the largest kind are taken in one step.
            long count = Math.Max(1, missing / pack.Worth);
            price += count * pack.Ankhs;
            missing -= count * pack.Worth;
        }
        return (int)Math.Min(price, int.MaxValue);
    }

    /// One pack: the smallest that saves all the time, or the largest there is.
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
