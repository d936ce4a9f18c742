using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Rules;

/// <summary>Calculates the limits and the fee for goods that players send to allies. The fee is charged in addition to the goods.</summary>
public static class TradeWork
{
    public static readonly Shr.ResourceName[] s_goods = [ResourceName_GOLD, ResourceName_BRICK, ResourceName_FOOD];

    /// <summary>Rounded up.</summary>
    /// <param name="fee">A fraction of the goods: 0.1 for 10 %.</param>
    public static long Fee(long amount, float fee) => GameRound.Up(amount * (double)fee);

    /// <summary>Returns the maximum amount for which the stock also covers the fee.</summary>
    /// <param name="load">The capacity of the marketplace.</param>
    public static long Most(double stock, float fee, long load)
    {
        long all = GameRound.Down(stock), amount = Math.Min(load, GameRound.Down(all / (1 + (double)fee)));
        while (amount > 0 && amount + Fee(amount, fee) > all) amount--;
        return Math.Max(0, amount);
    }
}
