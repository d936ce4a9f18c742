/*
 * Tests what players earn, collect or buy: missions, the visiting ship, daily logins, the shield
 * of the obelisk and the sale of resources. Each test enters the game with a fresh player, sends
 * requests and moves the clock to the moment when something becomes due. An expected refusal is
 * read as a GameError and compared by its code, while success shows in the answer, in pushes or in
 * the state asked for afterwards.
 */
namespace Tarvenor.Server.Tests.Services;

public sealed class RewardTests : ServerTest
{
    public override async ValueTask InitializeAsync()
    {
        await base.InitializeAsync();
        await Player.Enter();
    }

    [Fact]
    public async Task Mission_is_done_with_its_building_and_the_next_one_follows()
    {
        const string FIRST = "MISSION_BUILD_FARM_2";
        Assert.Contains((await State()).missions, m => m.id == FIRST && m.state == Resp.MissionState.OPEN);
        Assert.Equal(WRONG_STATE, (await Player.Ask<Resp.GameError>("missions/claim", new Req.ClaimMissionReward { missionID = FIRST })).errorCode);

        await Player.Ask("buildings/upgrade", new Req.Building { slotId = 25 });
        // Removes the pushes about the start of the upgrade, so that the next call hears just
        // those that come with its end.
        await Player.HearPush();
        Clock.Advance(60);
        Assert.Contains(await Player.HearPush(), p => p.Message is Resp.Mission { id: FIRST, state: Resp.MissionState.CLAIMABLE });

        // Read after the clock has moved, so that no production falls between the two amounts and
        // the difference is exactly the reward.
        double before = Amount(await State(), "BRICK");
        Assert.Equal(Resp.MissionState.CLAIMED, (await Player.Ask<Resp.Mission>("missions/claim", new Req.ClaimMissionReward { missionID = FIRST })).state);
        var state = await State();
        Assert.Equal(before + 420, Amount(state, "BRICK"));
        Assert.Contains(state.missions, m => m.id == "MISSION_BUILD_FARM_3");
        Assert.DoesNotContain(state.missions, m => m.id == FIRST);
    }

    [Fact]
    public async Task Ship_brings_a_chest_every_few_hours()
    {
        var ship = (await State()).visitor!;
        Assert.Equal(TOO_EARLY, (await Player.Ask<Resp.GameError>("visitor/claim", new Req.ClaimReward { id = ship.id })).errorCode);
        // Goes exactly to the second at which the chest is due.
        Clock.Advance(ship.nextAvailableAt - START);
        // The request itself answers with nothing. The result comes as two pushes: first the
        // visitor with the next chest, then the reward.
        Assert.Null(await Player.Ask("visitor/claim", new Req.ClaimReward { id = ship.id }));
        var pushes = (await Player.HearPush()).Select(p => p.Message).ToList();
        Assert.Equal("CONTINUOUS_REWARD_CHEST_2", Assert.IsType<Resp.Visitor>(pushes[0]).chestType);
        Assert.IsType<Resp.VisitorReward>(pushes[1]);
    }

    [Fact]
    public async Task Week_of_logins_pays_once_a_day_and_begins_anew()
    {
        Assert.Equal(0, (await Player.Ask<Resp.DailyLogin>("dailylogin/status")).claimedDay);
        for (int day = 1; day <= 7; day++)
        {
            Assert.Equal(day, (await Player.Ask<Resp.DailyLogin>("dailylogin/claim", new Req.RewardClaimDaily { day = day })).claimedDay);
            // On the same day, the gift of the next day must still be refused.
            Assert.Equal(TOO_EARLY, (await Player.Ask<Resp.GameError>("dailylogin/claim", new Req.RewardClaimDaily { day = day + 1 })).errorCode);
            Clock.Advance(86_400);
        }
        // The last round has moved the clock to the eighth day, so the count of claimed days is
        // back at 0.
        Assert.Equal(0, (await Player.Ask<Resp.DailyLogin>("dailylogin/status")).claimedDay);
        Assert.Equal(550, Amount(await State(), "ANKHS"));
    }

    [Fact]
    public async Task Gift_of_a_missed_day_waits_until_the_next_midnight()
    {
        await Player.Ask("dailylogin/claim", new Req.RewardClaimDaily { day = 1 });
        // Three days without a claim neither skip a gift nor reset the week: day 2 is still the
        // next, and day 3 is refused.
        Clock.Advance(3 * 86_400);
        var status = await Player.Ask<Resp.DailyLogin>("dailylogin/status");
        // The whole-number division cuts off the time of day and leaves the last midnight:
        // 1,000,000 would become 11 * 86,400 = 950,400.
        long today = (long)(START + 3 * 86_400) / 86_400 * 86_400;
        Assert.Equal((1, today), (status.claimedDay, status.nextRewardClaimableAt));
        Assert.Equal(WRONG_STATE, (await Player.Ask<Resp.GameError>("dailylogin/claim", new Req.RewardClaimDaily { day = 3 })).errorCode);
        status = await Player.Ask<Resp.DailyLogin>("dailylogin/claim", new Req.RewardClaimDaily { day = 2 });
        Assert.Equal((2, today + 86_400), (status.claimedDay, status.nextRewardClaimableAt));
    }

    [Fact]
    public async Task Obelisk_shields_the_city_for_its_energy()
    {
        var city = await Player.Ask<Resp.MapCity>("city/activateshield");
        Assert.Equal(START + 28_800, city.city!.shieldActiveUntil);
        // The first shield has used up the energy, so a second cannot be paid for.
        Assert.Equal(TOO_POOR, (await Player.Ask<Resp.GameError>("city/activateshield")).errorCode);
        Assert.Equal(0, (await Player.Ask<Resp.MapCity>("city/deactivateshield")).city!.shieldActiveUntil);
    }

    [Fact]
    public async Task Resources_are_sold_at_the_price_that_was_seen()
    {
        var order = new Req.BuyResourceRequest
        {
            resourceName = Shr.ResourceName.ResourceName_CRAFTING_MATERIAL_ORE_COMMON,
            amount = 3,
            expectedCostAmount = 5,
        };
        Assert.Equal(PRICE_CHANGED, (await Player.Ask<Resp.GameError>("resource-purchase/buy", order)).errorCode);
        // Three pieces cost 6, so the order that expected 5 was refused. The final amount of
        // exactly 3 shows that it delivered nothing.
        order.expectedCostAmount = 6;
        Assert.Null(await Player.Ask("resource-purchase/buy", order));
        Assert.Equal(3, Amount(await State(), "CRAFTING_MATERIAL_ORE_COMMON"));
    }
}
