/*
 * Exercises alliance gifts through the requests that a client sends. Gifts arise from allies as
 * time passes, from a developer command, or from rows that `Give` writes straight into the table.
 * `List` and `Counts` ask the server anew on each call, so an assertion sees what the requests
 * before it left behind.
 */
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Gifts;

namespace Tarvenor.Server.Tests.Services;

public sealed class GiftTests : AllianceTest
{
    const string CLAIM = "alliance/claim_gift";

    [Fact]
    public async Task Allies_bring_gifts_that_can_be_claimed_once_and_only_by_their_owner()
    {
        await Player.Ask("alliance/membership/join", new Req.Alliance { id = 1 });
        await Friend.Ask("alliance/membership/join", new Req.Alliance { id = 1 });
        Clock.Advance(1800);
        // `Single` throws on none or several, so the two allies must have brought exactly one gift
        // in this half hour.
        var gift = (await List()).Single();
        Assert.Equal((1, 0), await Counts());
        Assert.Equal(UNKNOWN_ID, await CodeOf(Friend, CLAIM, new Req.ClaimGift { id = gift.id }));
        Assert.Equal(gift.id, (await Player.Ask<Resp.AllianceGiftReward>(CLAIM, new Req.ClaimGift { id = gift.id })).giftId);
        await Refused(UNKNOWN_ID, CLAIM, new Req.ClaimGift { id = gift.id });
        Assert.Equal((0, 0), await Counts());
    }

    [Fact]
    public async Task Expired_gifts_can_only_be_cleared_and_VIPs_claim_all_at_once()
    {
        await Give(expiresIn: 1, "GOLD");
        await Give(expiresIn: 100, "GOLD");
        await Give(expiresIn: 100, "GOLD");
        Assert.Equal((2, 1), await Counts());
        await Refused(WRONG_STATE, CLAIM, new Req.ClaimGift { id = (await List())[^1].id });      // the expired one is last
        await Refused(REQUIREMENT_MISSING, "alliance/claim_gifts");

        await Change(world =>
        {
            // VIP status lasts 1000 seconds from now, so it still holds when the request refused
            // above is repeated.
            var player = world.Table<PlayerRow>().Edit(ME)!;
            (player.VipPoints, player.VipUntil) = (1_000_000, world.Now + 1000);
        });
        double before = Amount(await State(), "GOLD");
        Assert.Null(await Player.Ask("alliance/claim_gifts"));
        // Two open gifts of 10 GOLD make 20. If the expired one were paid out too, it would be 30.
        Assert.Equal(before + 20, Amount(await State(), "GOLD"));
        Assert.Equal((0, 1), await Counts());
        Assert.Null(await Player.Ask("alliance/delete_expired_gifts"));
        Assert.Equal((0, 0), await Counts());
    }

    [Fact]
    public async Task Who_has_not_looked_at_his_gifts_is_told_when_one_expires()
    {
        await Found();
        await Player.Listen();
        await Server.Developer.Run(ME, "alliance/addgift", ("giftName", "ALLIANCEGIFT"), ("expiresInSeconds", 60));
        // After 70 seconds the gift of 60 has expired. The player asks for nothing in between, so
        // the count has to arrive as a push.
        Clock.Advance(70);
        await HearUntil<Resp.AllianceGiftCount>(Player, count => count is { open: 0, expired: 1 });
    }

    Task Give(int expiresIn, string resource) => Change(world =>
    {
        long id = world.NextId();
        world.Table<GiftRow>().Add(ME, id, new() { Id = id, ExpiresAt = world.Now + expiresIn, Category = "RESOURCE", Content = resource, Amount = 10 });
    });

    async Task<List<Resp.AllianceGift>> List() => (await Player.Ask<Resp.AllianceGifts>("alliance/list_gifts", new Req.AllianceRange { limit = 10 })).gifts;

    /// <summary>
    /// `is var` matches any value, even null, and only names the awaited state within the
    /// expression. The `default` branch is never reached.
    /// </summary>
    async Task<(int Open, int Expired)> Counts() => await State() is var state ? (state.allianceGifts, state.expiredAllianceGifts) : default;
}
