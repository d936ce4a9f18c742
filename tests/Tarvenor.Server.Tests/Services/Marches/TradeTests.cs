/*
 * Checks that goods sent to an ally arrive, that the sender pays a fee on top, and that
 * undelivered goods return. InitializeAsync builds the marketplace whose first level allows 1000
 * units per trade, which the limits in the tests rely on. Most tests build a request with Trade,
 * post it as Player and compare stocks read before and after the clock moves. The last theory
 * skips the server and calls TradeWork.Most directly.
 */
using Tarvenor.Rules;
using Tarvenor.Server.Services.Modifiers;

namespace Tarvenor.Server.Tests.Services.Marches;

public sealed class TradeTests : AlliedMarchTest
{
    const string FOOD = "ResourceName_FOOD";
    /// <summary>
    /// Seconds for one direction, so a delivery with the way back takes 20.
    /// </summary>
    const int WAY = 10;

    public override async ValueTask InitializeAsync()
    {
        await base.InitializeAsync();
        await SetLevel(Shr.BuildingType.BuildingType_PALACE, 5);
        await Build(Me, 20, Shr.BuildingType.BuildingType_MARKETPLACE, 1);
    }

    [Fact]
    public async Task Goods_reach_an_ally_and_the_fee_is_lost()
    {
        // Both stocks are read before the order, because the goods and the fee leave the sender's
        // stock at once.
        var (mine, theirs) = (await State(), await TheirState());
        var march = await Player.Ask<Resp.ExtendedMarch>("march/trade", Trade(1000));
        Assert.Equal((Shr.MarchType.MarchType_TRADE, At(WAY), 1000), (march.march!.marchType, march.march.arrivalAt, march.loot.Single().amount));
        // The base fee of 0.3 is lowered by 1.4 percent and rounded up: 1000 * 0.2958 = 295.8
        // becomes 296, so 1296 units leave the stock.
        long fee = (long)Math.Ceiling(1000 * (0.3 * (1 - 0.014)));
        Assert.Equal(Amount(mine, "FOOD") - 1000 - fee, Amount(await State(), "FOOD"), tolerance: 1);
        Assert.Equal(1000, Assert.Single((await TheirState()).incomingReports).loot.Single().amount);

        Clock.Advance(WAY);
        Assert.Equal(Amount(theirs, "FOOD") + 1000, Amount(await TheirState(), "FOOD"), tolerance: 20);
        var report = (await ReportOf(Other, Shr.ReportType.ReportType_TRADE_REPORT)).report!.tradeReport!;
        Assert.Equal((FOOD, 1000L, (int)Me), (report.resources.Single().resourceName, report.resources.Single().amount, report.sender!.id));
        // The statistic counts the 1000 delivered units without the fee.
        Assert.Equal(1000, (await State()).stats.Single(stat => stat.type == "RESOURCES_TRADED").value);
        Clock.Advance(WAY);
        Assert.Empty((await State()).ownMarches);
    }

    /// <summary>
    /// Zero and negative amounts are refused with the same code as too large ones. For 900 units
    /// the fee is 266.22, rounded up to 267, and the sum of 1167 exceeds the stock of 1000.
    /// </summary>
    [Theory]
    [InlineData(LIMIT_REACHED, FOOD, 1001)]                             // more than the marketplace's capacity
    [InlineData(LIMIT_REACHED, FOOD, 0)]
    [InlineData(LIMIT_REACHED, FOOD, -5)]
    [InlineData(TOO_POOR, FOOD, 900, 1000)]                             // the stock does not cover the fee
    [InlineData(NOT_ALLOWED, "ResourceName_ANKHS", 10)]
    [InlineData(NOT_ALLOWED, "gold", 10)]
    public async Task Some_goods_stay_at_home(int code, string good, long amount, int stock = 5000)
    {
        // The default stock of 5000 covers the goods and the fee in the other cases, so poverty
        // cannot hide the refusal they expect.
        await Change(world => world.Table<Tarvenor.Server.Services.Resources.ResourceRow>().Edit(Me, FOOD)!.Amount = stock);
        await Refused(code, "march/trade", Trade(amount, good));
    }

    [Fact]
    public async Task Research_makes_trade_cheaper_and_larger()
    {
        await Change(world =>
        {
            // Half as much again raises the capacity from 1000 to 1500, exactly the amount sent
            // below.
            Bonus(Shr.ModifierTarget.ModifierTarget_TRADE_CAPACITY, 0.5f);
            // With this bonus no fee is left, so the stock must fall by the 1500 goods alone.
            Bonus(Shr.ModifierTarget.ModifierTarget_TRADE_FEE, -1);

            void Bonus(Shr.ModifierTarget target, float factor) => world.Table<ModifierRow>().Add(
                Me, target.ToString(), new() { Target = target, Factor = factor, ExpiresAt = At(1000) });
        });
        double before = Amount(await State(), "FOOD");
        await Player.Ask<Resp.ExtendedMarch>("march/trade", Trade(1500));
        Assert.Equal(before - 1500, Amount(await State(), "FOOD"), tolerance: 1);
    }

    /// <summary>The sender reads the reason if it was not his own decision.</summary>
    [Theory]
    [InlineData("recalled", "welcome")]
    [InlineData("no ally any more", "goods_no_ally")]
    [InlineData("moved", "goods_gone")]
    public async Task Goods_that_are_not_delivered_come_home(string why, string letter)
    {
        var march = await Player.Ask<Resp.ExtendedMarch>("march/trade", Trade(1000));
        // This is read after goods and fee have been taken. Expecting 1000 more at the end
        // therefore means that the goods return but the fee does not.
        double left = Amount(await State(), "FOOD");
        if (why == "recalled") await Recall(march);
        else if (why == "moved") await Other.Ask<Shr.Coordinates>("teleport/random");
        else await Other.Ask("alliance/membership/leave");
        // Two ways are enough even if the failure is noticed only on arrival. A recalled march is
        // home earlier.
        Clock.Advance(2 * WAY);
        Assert.Equal(left + 1000, Amount(await State(), "FOOD"), tolerance: 40);
        Assert.Equal(0, (await TheirState()).reportCount!.count);
        // For a recall the welcome letter must still be the newest, since the sender needs no
        // explanation of his own decision.
        Assert.Contains(letter, await NewestLetter());
    }

    [Fact]
    public async Task Strangers_get_nothing()
    {
        await Other.Ask("alliance/membership/leave");
        await Refused(TARGET_IS_NO_ALLY, "march/trade", Trade(100));
        // The general march request refuses the trade type with a code of its own, so it cannot be
        // used to go round the checks of march/trade.
        await Refused(NOT_ALLOWED, "march/send",
            new Req.March { targetType = Shr.TargetType.TargetType_CITY, targetObjectId = TheirCity, marchType = Shr.MarchType.MarchType_TRADE });
    }

    /// <summary>Depends on the stock, the fee and the marketplace's capacity.</summary>
    [Theory]
    [InlineData(1000, 0.25f, 5000, 800)]
    [InlineData(65, 0.3f, 5000, 50)]                                     // the fee for 50 equals the rest of the stock
    [InlineData(123_456_789, 0, int.MaxValue, 123_456_789)]
    [InlineData(1000, 0.25f, 500, 500)]
    [InlineData(1, 0.3f, 500, 0)]
    public void The_stock_pays_goods_and_fee(double stock, float fee, long load, long most) => Assert.Equal(most, TradeWork.Most(stock, fee, load));

    /// <summary>
    /// The amount is passed on unchecked, so that zero and negative values reach the server. The
    /// target is the player's id, not the id of his city.
    /// </summary>
    Req.Trade Trade(long amount, string good = FOOD) => new()
    {
        march = new() { targetType = Shr.TargetType.TargetType_PLAYER, targetObjectId = Them },
        resources = [new() { resourceName = good, amount = amount }],
    };
}
