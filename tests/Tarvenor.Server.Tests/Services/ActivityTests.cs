/*
 * Checks the daily activity tasks: which deeds raise a task's counter, and how the reward tiers
 * are claimed and reset. The theory performs one deed through Do and reads the counter back
 * through Day. The other test walks one player through a day, from too few points to a claimed
 * tier and past midnight. Time moves only when a test advances the manual clock.
 */
using Tarvenor.Server.Services.Stats;
using Tarvenor.Server.Services.Troops;

namespace Tarvenor.Server.Tests.Services;

/// <summary>The tests begin at 8:00. A login earns 10 of the 20 points for the first tier.</summary>
public sealed class ActivityTests : CityTest
{
    const int HOUR = 3600;

    /// <summary>Actions that do not count for events. The others are in `EventTests`.</summary>
    [Theory]
    [InlineData("LOGIN", 1)]
    [InlineData("CHEST_OPENED", 1)]
    [InlineData("BOOST_USED", 1)]
    [InlineData("PURCHASED_IN_BAZAAR", 1)]
    [InlineData("VISITOR_CHEST_CLAIMED", 1)]
    [InlineData("CEREMONIES_CLAIMED", 1)]
    [InlineData("TROOPS_HEALED", 5)]
    public async Task Deeds_count_for_their_task(string task, int actions)
    {
        // LOGIN has no case in Do, so its count of 1 must already come from the setup.
        await Do(task);
        Assert.Equal(actions, (await Day()).dailyPlayerActivities.Single(activity => activity.activityType == task).value);
    }

    [Fact]
    public async Task Each_tier_pays_once_a_day()
    {
        // The login alone gives 10 points, short of the 20 for this tier.
        await Refused(TOO_EARLY, "daily/player/activity/claim", new Req.Milestone { index = 1 });
        // Adds the kills straight to the statistics of player 2, which saves the hunting. They
        // must lift the points to the first tier but not to the second, as the claims below show.
        await Server.Step(_ => Server.Get<StatBook>().Add(2, "MONSTERS_KILLED", 2));
        var gifts = await Player.Ask<Resp.DailyPlayerActivityRewards>("daily/player/activity/claim", new Req.Milestone { index = 1 });
        Assert.Contains(gifts.rewards, gift => gift.type == "ITEM_CHEST_DAILY_1");
        Assert.Contains((await State()).inventoryItem, item => item.itemId == "ITEM_CHEST_DAILY_1");
        await Refused(WRONG_STATE, "daily/player/activity/claim", new Req.Milestone { index = 1 });
        await Refused(TOO_EARLY, "daily/player/activity/claim", new Req.Milestone { index = 2 });

        // From 8:00, 16 hours lead exactly to midnight. The next reset is then a day later, 16 +
        // 24 = 40 hours after the start.
        Clock.Advance(16 * HOUR);
        var day = await Day();
        Assert.Equal((0, START + 40 * HOUR), (day.dailyPlayerActivityMilestones.Count, day.nextDailyActivityResetAt));
        // The new day counts a login although the player has not logged in again; the other
        // counters are back at zero.
        Assert.Equal(["LOGIN"], day.dailyPlayerActivities.Where(activity => activity.value > 0).Select(activity => activity.activityType));
    }

    async Task Do(string task)
    {
        switch (task)
        {
            case "CHEST_OPENED":
                // The answer is not checked here. A refused deed shows in the caller, where the
                // counter stays too low.
                await Player.Ask("items/consume", Consume("ITEM_CHEST_WELCOME"));
                break;
            case "BOOST_USED":
                await Player.Ask("items/consume", Consume("ITEM_BOOST_FOOD_PRODUCTION_8"));
                break;
            case "PURCHASED_IN_BAZAAR":
                var offer = (await Player.Ask<Resp.ItemDiscountList>("items/discounts")).discounts.MinBy(discount => discount.cost)!;
                await Player.Ask<Resp.InventoryItem>("items/buy", new Req.ItemBuy { itemId = offer.itemId, discount = true });
                break;
            case "VISITOR_CHEST_CLAIMED":
                Clock.Advance(HOUR);
                // The state is loaded after the hour has passed, so the id belongs to the visitor
                // present then.
                await Player.Ask("visitor/claim", new Req.ClaimReward { id = (await State()).visitor!.id });
                break;
            case "CEREMONIES_CLAIMED":
                // Must come before the state is read, since the ceremony is taken from that state.
                await SetLevel(Shr.BuildingType.BuildingType_PALACE, 5);
                var ceremony = (await State()).ceremony[0];
                await Player.Ask("ceremony/start", new Req.Ceremony { id = ceremony.id });
                // The worship is requested at the very second when the celebration ends.
                Clock.Advance(ceremony.celebratingTime);
                await Player.Ask("ceremony/request_worship", new Req.Ceremony { id = ceremony.id });
                break;
            case "TROOPS_HEALED":
                // Wounds five soldiers in the table without a battle. The number matches the five
                // healed and the count that the theory expects, because this task counts soldiers,
                // not orders.
                await Change(world => world.Table<TroopRow>().Edit(2, $"{Shr.TroopId.TroopId_TROOP_T1_DAMAGER}")!.Wounded = 5);
                await Player.Ask("troops/heal", new Req.Heal { troops = [new() { troopId = Shr.TroopId.TroopId_TROOP_T1_DAMAGER, amount = 5 }] });
                Clock.Advance(HOUR);
                break;
        }
    }

    async Task<Resp.DailyPlayerActivityDynamicData> Day() => (await State()).dailyPlayerActivityDynamicData!;
}
