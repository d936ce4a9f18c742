/*
 * Compares formulas for stocks, modifiers and prices with fixed numbers, without a server. A stock
 * keeps an amount and the moment it was counted, and works out later amounts from its rates.
 * Modifiers are collected in a sum and then applied to an amount or a duration, while prices come
 * from a list of packs.
 */
using static Tarvenor.Proto.Shared.ModifierType;

namespace Tarvenor.Rules.Tests;

/// <summary>Client and server both use these formulas. If the results differed, a player would not pay the displayed price.</summary>
public sealed class EconomyTests
{
    /// <summary>Amount, production, consumption, maximum and protected amount; then the seconds, and the expected amount.</summary>
    [Theory]
    [InlineData(100, 10, 0, 1000, 0, 5, 150)]
    [InlineData(995, 10, 0, 1000, 0, 5, 1000)]
    [InlineData(1200, 10, 0, 1000, 0, 5, 1200)]         // rewards can exceed the limit
    [InlineData(100, 0, 2, 1000, 90, 10, 90)]
    [InlineData(80, 0, 2, 1000, 90, 10, 80)]
    [InlineData(80, 4, 6, 1000, 90, 10, 90)]
    [InlineData(100, 10, 0, 1000, 0, -5, 100)]          // the clock is behind
    public void Stocks_grow_up_to_their_limit_and_shrink_down_to_what_is_safe(double amount, double add,
        double sub, double most, double safe, long seconds, double expected) =>
        Assert.Equal(expected, new ResourceStock(amount, 1000, add, sub, most, safe).At(1000 + seconds));

    [Fact]
    public void Only_the_premium_currency_can_be_owed()
    {
        var stock = new ResourceStock(10, 0, 0, 2, 5, 0);
        Assert.Equal(0, stock.At(100));
        // 10 - 2 * 100 is -190. An ordinary stock stops at 0, but this one may fall as far as its
        // protected amount of -1000.
        Assert.Equal(-190, new ResourceStock(10, 0, 0, 2, 5, -1000).At(100, isPremium: true));
    }

    [Fact]
    public void Shares_of_one_layer_add_up_and_layers_multiply()
    {
        var sum = new ModifierSum();
        Assert.Equal(1000, sum.OfWhole(1000));
        sum.Add(ModifierType_BUFF, 0.1f, 0);
        sum.Add(ModifierType_BUFF, 0.2f, 0);
        sum.Add(ModifierType_INVALID, 5, 5);
        Assert.Equal(1300, sum.OfWhole(1000));
        sum.Add(ModifierType_TROOP_IMPROVEMENT, 0.5f, 100);
        // The fixed 100 joins the base before the layers multiply: 110 * 1.5 * 1.3 = 214.5. The
        // invalid type adds nothing.
        Assert.Equal((10 + 100) * 1.5 * 1.3, sum.Of(10), 4);
        Assert.Equal(new ModifierSum().OfWhole(3), new ModifierSum().OfDuration(3));
    }

    /// <summary>
    /// The duration is divided by 1 + factor: 1000 / 1.25 = 800. Halves go to the even number, so
    /// 2.5 becomes 2 and 3.5 becomes 4. A factor of -1 would divide by 0 and means endless time.
    /// </summary>
    [Theory]
    [InlineData(0.25f, 1000, 800)]
    [InlineData(1f, 5, 2)]
    [InlineData(1f, 7, 4)]
    [InlineData(-1f, 7, long.MaxValue)]
    public void Speed_shortens_time(float factor, long duration, long expected)
    {
        var speed = new ModifierSum();
        speed.Add(ModifierType_BUFF, factor, 0);
        Assert.Equal(expected, speed.OfDuration(duration));
    }

    /// <summary>
    /// The largest pack is used as often as it fits, then one pack covers the rest: 1200 costs 70 +
    /// 40.
    /// </summary>
    [Theory]
    [InlineData(450, 40)]
    [InlineData(1200, 110)]
    [InlineData(2500, 180)]
    [InlineData(1_000_000_000, 70_000_000)]             // without a loop over all packs
    [InlineData(0, 0)]
    [InlineData(-5, 0)]
    public void Missing_resources_cost_as_many_packs_as_it_takes(long missing, int ankhs) =>
        Assert.Equal(ankhs, AnkhPrice.OfMissing(missing, [new(10, 100), new(40, 500), new(70, 1000)]));

    /// <summary>
    /// The smallest pack that covers the time is charged, or the largest if none does.
    /// </summary>
    [Theory]
    [InlineData(4_000, 170)]
    [InlineData(100_000, 170)]
    [InlineData(300, 4)]
    [InlineData(0, 0)]
    public void Time_costs_one_pack(long seconds, int ankhs) => Assert.Equal(ankhs, AnkhPrice.OfTime(seconds, [new(4, 300), new(30, 3600), new(170, 28_800)]));
}
