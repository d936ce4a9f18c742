/*
 * Tests offers made to one player, special shops looked up by tag, and answers to campaigns. Time
 * matters only to the first test, which moves the server's clock and reads the offers from a fresh
 * state after each step.
 */
namespace Tarvenor.Server.Tests.Services;

public sealed class ShopTests : ServerTest
{
    const int DAY = 86_400;

    /// <summary>
    /// The base must finish first, since it sets up the player who then enters.
    /// </summary>
    public override async ValueTask InitializeAsync()
    {
        await base.InitializeAsync();
        await Player.Enter();
    }

    [Fact]
    public async Task The_first_offer_for_a_player_alone_comes_after_three_days_and_is_seen_once()
    {
        Assert.Empty((await State()).targetedOffers);
        Clock.Advance(3 * DAY + 1);
        var offer = Assert.Single((await State()).targetedOffers);
        // An id that belongs to no offer of the player must leave the real one unmarked.
        await Player.Ask("payment/viewed_offer", new Req.PersonalOfferList { offerIds = [new() { id = offer.id + 1 }] });
        Assert.False(Assert.Single((await State()).targetedOffers).viewedByUser);
        await Player.Ask("payment/viewed_offer", new Req.PersonalOfferList { offerIds = [new() { id = offer.id }] });
        Assert.True(Assert.Single((await State()).targetedOffers).viewedByUser);
        Clock.Advance(2 * DAY);
        Assert.Empty((await State()).targetedOffers);
    }

    [Theory]
    [InlineData("CM_EPIC", true)]
    [InlineData("MONSTER_HEALER_PHOENIX", true)]
    [InlineData("no such shop", false)]
    public async Task A_special_shop_answers_with_its_tag(string tag, bool hasOffers)
    {
        // An unknown tag still gets a list that echoes it, only without game-defined offers.
        var list = await Player.Ask<Resp.PaymentProductList>("payment/product_list_tagged", new Req.PaymentOfferTag { tag = tag });
        Assert.Equal((tag, hasOffers),
            (list.tag, list.product.Exists(product => product.source == Resp.PaymentProductSource.PaymentProductSource_GAME_DEFINED_OFFERS)));
    }

    [Fact]
    public async Task An_answer_to_an_unknown_campaign_is_refused() =>
        Assert.Equal(UNKNOWN_ID, (await Player.Ask<Resp.GameError>("core/api/crm/content/accept", new Req.CrmInteraction { targetId = "none" })).errorCode);
}
