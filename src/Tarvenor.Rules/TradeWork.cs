using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Rules;

/// What players can send to their allies, and the fee for it. The fee is taken on top of the goods and is lost.
public static class TradeWork
{
    public static readonly Shr.ResourceName[] s_goods = [ResourceName_GOLD, ResourceName_BRICK, ResourceName_FOOD];

    /// Rounded up.
    /// <param name="fee">The share of the goods: 0.1 for 10 %.</param>
    public static long Fee(long amount, float fee) => GameRound.Up(amount * (double)fee);

    /// The most that can be sent, so that the stock pays the fee as well.
    /// <param name="load">What the marketplace can send at once.</param>
    public static long Most(double stock, float fee, long load)
    {
        long all = GameRound.Down(stock), amount = Math.Min(load, GameRound.Down(all / (1 + (double)fee)));
        while (amount > 0 && amount + Fee(amount, fee) > all) amount--;
        return Math.Max(0, amount);
    }
}
