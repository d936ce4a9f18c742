using Tarvenor.Server.Services.Stats;

namespace Tarvenor.Server.Tests.Services;

/// The tests begin at 8:00, and a login is worth 10 points of the 20 that the first tier needs.
public sealed class ActivityTests : CityTest
{
    const int TOO_EARLY = 1007, WRONG_STATE = 1008, HOUR = 3600;

    /// Deeds that no event counts; the others are in `EventTests`.
    [Theory]
    [InlineData("LOGIN", "")]
    [InlineData("CHEST_OPENED", "ITEM_CHEST_WELCOME")]
    [InlineData("BOOST_USED", "ITEM_BOOST_FOOD_PRODUCTION_8")]
    public async Task Deeds_count_for_their_task(string task, string item)
    {
        if (item != "") await Player.Ask("items/consume", Consume(item));
        Assert.Equal(1, (await Day()).dailyPlayerActivities.Single(activity => activity.activityType == task).value);
    }

    [Fact]
    public async Task Each_tier_pays_once_a_day()
    {
        await Refused(TOO_EARLY, "daily/player/activity/claim", new Req.Milestone { index = 1 });
        await Server.Step(_ => Server.Get<StatBook>().Add(2, "MONSTERS_KILLED", 2));
        var gifts = await Player.Ask<Resp.DailyPlayerActivityRewards>("daily/player/activity/claim", new Req.Milestone { index = 1 });
        Assert.Contains(gifts.rewards, gift => gift.type == "ITEM_CHEST_DAILY_1");
        Assert.Contains((await State()).inventoryItem, item => item.itemId == "ITEM_CHEST_DAILY_1");
        await Refused(WRONG_STATE, "daily/player/activity/claim", new Req.Milestone { index = 1 });
        await Refused(TOO_EARLY, "daily/player/activity/claim", new Req.Milestone { index = 2 });

        Clock.Advance(16 * HOUR);
        var day = await Day();
        Assert.Equal((0, START + 40 * HOUR), (day.dailyPlayerActivityMilestones.Count, day.nextDailyActivityResetAt));
        Assert.Equal(["LOGIN"], day.dailyPlayerActivities.Where(activity => activity.value > 0).Select(activity => activity.activityType));
    }

    async Task<Resp.DailyPlayerActivityDynamicData> Day() => (await State()).dailyPlayerActivityDynamicData!;
}
