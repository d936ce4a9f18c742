/*
 * Checks one run through the alliance shop: stock is paid for with the alliance's tokens, then
 * members buy it with their own coins. The steps share one world and build on each other, so their
 * order matters. The refusals come first and must change nothing, because the later balances and
 * the history count would show it.
 */
using Tarvenor.Server.Services.AllianceShops;
using Tarvenor.Server.Services.Resources;

namespace Tarvenor.Server.Tests.Services;

public sealed class AllianceShopTests : AllianceTest
{
    const string BUY = "alliance/shop/buy", SUPPLY = "alliance/shop/supply", LIMITED = "ITEM_SHIELD_8", UNLIMITED = "ITEM_SPEEDUP_3600";

    [Fact]
    public async Task The_council_fills_the_stock_with_tokens_and_members_buy_it_with_their_coins()
    {
        int id = await FoundWithFriend();
        await Change(world =>
        {
            world.Table<ShopRow>().Add(0, id, new() { Tokens = 8000 });
            foreach (int player in new[] { ME, FRIEND_ID }) world.Table<ResourceRow>().Add(player, "ResourceName_ALLIANCE_COIN", new() { Amount = 500 });
        });
        Assert.Equal(NOT_ALLOWED, await CodeOf(Friend, SUPPLY, Order(LIMITED)));
        Assert.Equal(SOLD_OUT, await CodeOf(Friend, BUY, Order(LIMITED)));
        // One shield uses up all 8000 tokens, as the balance of 0 further down shows, so two are
        // too dear.
        await Refused(TOO_POOR, SUPPLY, Order(LIMITED, 2));
        await Refused(LIMIT_REACHED, SUPPLY, Order(LIMITED, -1));
        await Refused(UNKNOWN_ID, SUPPLY, Order(UNLIMITED));

        Assert.Equal(1, (await Player.Ask<Resp.AllianceInventoryItem>(SUPPLY, Order(LIMITED))).amount);
        Assert.Equal(0, (await Player.Ask<Resp.AllianceResourceList>("alliance/resource/list")).resources.Single().amount);
        Assert.Equal(0, (await Friend.Ask<Resp.AllianceInventoryItem>(BUY, Order(LIMITED))).amount);
        // The shield has already taken part of the 500 coins. The rest covers exactly one speedup,
        // which leaves 0.
        Assert.Equal(TOO_POOR, await CodeOf(Friend, BUY, Order(UNLIMITED, 2)));
        await Friend.Ask<Resp.AllianceInventoryItem>(BUY, Order(UNLIMITED));

        var friend = await Friend.Ask<Resp.DynamicStartupData>("load/current");
        Assert.Equal((0, 1), (Amount(friend, "ALLIANCE_COIN"), friend.inventoryItem.Single(item => item.itemId == LIMITED).amount));
        // Three deeds count: one supply and two purchases. They come newest first, so offset 1
        // skips the speedup and leaves the friend's shield, then the supply.
        var history = await Player.Ask<Resp.AllianceShopHistoryList>("alliance/shop/history", new Req.Range { offset = 1, limit = 20 });
        Assert.Equal((3, 1), (history.totalCount, history.offset));
        Assert.Equal([FRIEND_ID, ME], history.history.Select(deed => deed.playerInfo!.id));
    }

    static Req.ItemPurchase Order(string item, int amount = 1) => new() { itemId = item, amount = amount };
}
