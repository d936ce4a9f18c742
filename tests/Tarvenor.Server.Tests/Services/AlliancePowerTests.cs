/*
 * Tests the powers that an alliance pays for by donations and then researches for all its members.
 * A donation takes two steps: Donation asks for options, which arrive as a separate message, and
 * NextDonation turns the first of them into a request that DONATE accepts. Tests shorten the way
 * by writing levels and donated amounts into the AlliancePowerBook, and reach the end of a
 * research or a week by moving the clock. Tokens reads the alliance's earnings from its shop row.
 */
using Tarvenor.Server.Services.AlliancePowers;
using Tarvenor.Server.Services.AllianceShops;

namespace Tarvenor.Server.Tests.Services;

public sealed class AlliancePowerTests : AllianceTest
{
    const string HELP = "DP_ALLIANCE_HELP_1", DONATE = "alliance/divinepower/donation/donate", RESEARCH = "alliance/divinepower/research";
    /// <summary>
    /// GOAL is the amount with which the first level can be researched, and STEP is what one
    /// donation adds, so 20 donations would be needed.
    /// </summary>
    const int GOAL = 4000, STEP = 200, DAY = 86_400;

    [Fact]
    public async Task Members_donate_for_a_power_which_then_helps_all_of_them()
    {
        int id = await FoundWithFriend();
        await Refused(REQUIREMENT_MISSING, RESEARCH, Power(HELP));
        await Refused(WRONG_STATE, DONATE, new Req.DivinePowerDonation { divinePower = Power("DP_ALLIANCE_BUILD_SPEED_1") });
        var cheap = await Donation(Player);
        // Offers one less than the price that the server has just named.
        cheap.suppliedDonationCosts[0].amount--;
        await Refused(PRICE_CHANGED, DONATE, cheap);

        Assert.Equal(STEP, (await Player.Ask<Resp.ActiveAllianceDivinePower>(DONATE, await Donation(Player))).currentDonation);
        // Sets the total to 3,800, so that the friend's 200 reach the goal exactly.
        await Change(_ => Server.Get<AlliancePowerBook>().Edit(id, HELP).Donated = GOAL - STEP);
        Assert.Equal(GOAL, (await Friend.Ask<Resp.ActiveAllianceDivinePower>(DONATE, await Donation(Friend))).currentDonation);
        // Both donations count, 200 each, and 10 more. The 3,800 written into the book bring no
        // tokens.
        Assert.Equal(2 * STEP + 10, await Tokens(id));
        // The 0 is the code of a request that succeeded.
        Assert.Equal((10, 0), (Amount(await State(), "ALLIANCE_COIN"), await CodeOf(Player, "alliance/divinepower/favorite", Power(HELP))));

        Assert.Equal(NOT_ALLOWED, await CodeOf(Friend, RESEARCH, Power(HELP)));
        var running = await Player.Ask<Resp.ActiveAllianceDivinePower>(RESEARCH, Power(HELP));
        // Goes to the end that the server has announced, measured from START because the clock has
        // not moved until here.
        Clock.Advance(running.divinePower!.levelChange!.doneAt - START);
        var friend = await Friend.Ask<Resp.DynamicStartupData>("load/current");
        // Read from the friend, who did not start the research, to show that the power serves all
        // members.
        Assert.Equal(1, friend.modifiers.Single(modifier => modifier.appliesTo == Shr.ModifierTarget.ModifierTarget_ALLIANCE_HELP_MAX).value!.summand);
        // The donations are used up by the new level and start again from 0.
        Assert.Equal((1, 0), friend.activeAllianceDivinePowers!.divinePowers.Single() is var power
            ? (power.divinePower!.currentLevel, power.currentDonation) : default);

        await Friend.Ask("alliance/membership/leave");
        friend = await Friend.Ask<Resp.DynamicStartupData>("load/current");
        Assert.DoesNotContain(friend.modifiers, modifier => modifier.source == Shr.ModifierSource.ModifierSource_ALLIANCE);
    }

    /// <summary>Clients keep the options of a power while the player donates for others.</summary>
    [Fact]
    public async Task The_options_that_a_player_has_seen_stay_valid()
    {
        await Found();
        var seen = await Donation(Player);
        // Sends the very same request three times, so the total grows to 200, 400 and 600 without
        // new options being fetched.
        for (int i = 1; i <= 3; i++) Assert.Equal(i * STEP, (await Player.Ask<Resp.ActiveAllianceDivinePower>(DONATE, seen)).currentDonation);
    }

    [Fact]
    public async Task An_hourglass_of_one_member_hurries_the_research_for_all()
    {
        int id = await FoundWithFriend();
        await Change(_ =>
        {
            // Starts at level 2 with 400,000 donated, far more than the first level needs, so that
            // the research can begin at once.
            var row = Server.Get<AlliancePowerBook>().Edit(id, HELP);
            (row.Level, row.Donated) = (2, 100 * GOAL);
        });
        double end = (await Player.Ask<Resp.ActiveAllianceDivinePower>(RESEARCH, Power(HELP))).divinePower!.levelChange!.doneAt;
        var hourglass = Consume("ITEM_SPEEDUP_60", Req.ItemTargetType.ItemTargetType_ALLIANCE_DIVINE_POWER_LEVEL_CHANGE, HELP);
        // The friend uses the hourglass on a research that the player has started.
        await Friend.Ask("items/consume", hourglass);
        Assert.Equal(end - 60, (await State()).activeAllianceDivinePowers!.divinePowers.Single().divinePower!.levelChange!.doneAt);
        Clock.Advance(end - 60 - START);
        Assert.Equal(3, (await State()).activeAllianceDivinePowers!.divinePowers.Single().divinePower!.currentLevel);
        // The research has ended, so there is no level change left that the hourglass could be
        // used on.
        Assert.Equal(UNKNOWN_ID, await CodeOf(Friend, "items/consume", hourglass));
    }

    [Fact]
    public async Task Many_donations_make_donors_wait_or_pay()
    {
        await Found();
        var donation = await Donation(Player);
        for (int i = 0; i < 13; i++)
        {
            await Player.Ask<Resp.ActiveAllianceDivinePower>(DONATE, donation);
            // Takes the options that follow each donation, so the request is up to date when the
            // limit is reached and the refusal can only be due to the waiting time.
            donation = await NextDonation(Player);
        }
        await Refused(TOO_EARLY, DONATE, donation);
        await Refused(PRICE_CHANGED, "alliance/divinepower/cooldown/reset", new Shr.Cost { amount = 64 });
        // Both calls succeed, but only the first has a waiting time to end. The balance below
        // contains the 65 once, so the second was free.
        for (int i = 0; i < 2; i++) Assert.Null(await Player.Ask("alliance/divinepower/cooldown/reset", new Shr.Cost { amount = 65 }));
        Assert.Equal(500 - 200 - 65, Amount(await State(), "ANKHS"));
        // The donation that was refused as too early is now accepted unchanged.
        await Player.Ask<Resp.ActiveAllianceDivinePower>(DONATE, donation);
    }

    [Fact]
    public async Task The_best_donors_of_a_week_are_rewarded_once_in_the_next()
    {
        await FoundWithFriend();
        await Friend.Ask<Resp.ActiveAllianceDivinePower>(DONATE, await Donation(Friend));
        var board = await Player.Ask<Resp.AllianceDivinePowerDonationLeaderBoard>("alliance/divinepower/leaderboard/list", new Req.Range { limit = 10 });
        // A member who has not donated is listed as well, with a progress of 0.
        Assert.Equal([(FRIEND_ID, 1, STEP), (ME, 2, 0)], board.entries.Select(entry => (entry.playerInfo!.id, entry.rank, (int)entry.generatedProgress)));
        const string CLAIM = "alliance/divinepower/leaderboard/claim_reward";
        // The week is still running, so there is nothing to claim yet.
        Assert.Equal(WRONG_STATE, await CodeOf(Friend, CLAIM));

        Clock.Advance(7 * DAY);
        Assert.Equal(1, (await Friend.Ask<Resp.DynamicStartupData>("load/current")).allianceDivinePowerDonationLeaderBoardReward!.rank);
        await Refused(WRONG_STATE, CLAIM);
        Assert.Equal(1, (await Friend.Ask<Resp.AllianceDivinePowerDonationLeaderBoardUnboxingRewards>(CLAIM)).rank);
        Assert.Equal(WRONG_STATE, await CodeOf(Friend, CLAIM));
        var last = await Player.Ask<Resp.AllianceDivinePowerDonationLeaderBoardHistory>(
            "alliance/divinepower/leaderboard/history/list",
                new Req.AllianceDivinePowerDonationLeaderBoardHistoryPageRequest { maxRank = 3, pageInfo = new() { limit = 3 } });
        // The page has room for three ranks but holds only the friend, so a member without
        // donations does not enter the history.
        Assert.Equal(FRIEND_ID, last.entries.Single().playerInfo!.id);
    }

    [Fact]
    public async Task Bots_research_and_fill_the_shop_of_the_alliances_that_they_lead()
    {
        // The player joins an alliance of bots and only waits, so whatever is researched or bought
        // within the day is their doing.
        await Player.Ask("alliance/membership/join", new Req.Alliance { id = 1 });
        Clock.Advance(DAY);
        Assert.Contains((await State()).activeAllianceDivinePowers!.divinePowers, power => power.divinePower!.currentLevel > 0);
        Assert.NotEmpty((await State()).allianceInventoryItems!.items);
    }

    /// <summary>Returns the alliance's tokens.</summary>
    async Task<long> Tokens(int alliance)
    {
        // Filled by the callback, which has run by the time the await returns.
        long tokens = 0;
        await Change(world => tokens = world.Table<ShopRow>().Get(0, alliance)!.Tokens);
        return tokens;
    }

    /// <summary>Returns the first option that the server offers.</summary>
    static async Task<Req.DivinePowerDonation> Donation(PlainPlayer player)
    {
        // The reply itself is empty. The options come as a message of their own, for which the
        // next line waits.
        Assert.Null(await player.Ask("alliance/divinepower/donation/options", Power(HELP)));
        return await NextDonation(player);
    }

    /// <summary>New options also arrive after each donation.</summary>
    static async Task<Req.DivinePowerDonation> NextDonation(PlainPlayer player)
    {
        // Single demands that only one set of options has been heard, so each set must be fetched
        // before the next donation brings another.
        var options = (await HearUntil<Resp.AllianceDivinePowerDonationOptions>(player)).Select(part => part.Message)
            .OfType<Resp.AllianceDivinePowerDonationOptions>().Single();
        var option = options.availableOptions[0];
        return new() { divinePower = Power(HELP), donationIndex = option.optionIndex, suppliedDonationCosts = [option.donationCosts[0]] };
    }

    static Req.DivinePower Power(string id) => new() { id = id };
}
