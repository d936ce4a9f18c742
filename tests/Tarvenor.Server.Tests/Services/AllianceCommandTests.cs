/*
 * Runs the developer commands for alliances one after another and checks that their effects reach
 * the players. All of it happens in one alliance of two, founded at the start, so each command
 * works on what the earlier ones have left. Ranks reads the rank of both members, each from that
 * player's own state.
 */
using static Tarvenor.Proto.Shared.AllianceRank;

namespace Tarvenor.Server.Tests.Services;

public sealed class AllianceCommandTests : AllianceTest
{
    const string ITEM = "ITEM_SHIELD_8", POWER = "DP_ALLIANCE_HELP_1";

    [Fact]
    public async Task Developers_can_set_up_an_alliance()
    {
        await FoundWithFriend();
        // The alliance keeps a leader throughout: as the player steps down to the council, the
        // friend moves up, and the promotion swaps them back.
        await Server.Developer.Run(ME, "alliance/demote");
        Assert.Equal((AllianceRank_COUNCIL, AllianceRank_LEADER), await Ranks());
        await Server.Developer.Run(ME, "alliance/promote");
        Assert.Equal((AllianceRank_LEADER, AllianceRank_COUNCIL), await Ranks());

        await Server.Developer.Run(ME, "alliance/addexperience", ("experience", 2000));
        await Server.Developer.Run(ME, "alliance/resource/set", ("ALLIANCE_TOKEN", 70));
        await Server.Developer.Run(ME, "alliance/inventory/add", new Req.ItemBuy { itemId = ITEM, amount = 3 });
        await Server.Developer.Run(ME, "alliance/addgift", ("giftName", "ALLIANCEGIFT_KILLREWARD_MONSTER_ASSASSIN_CROCODILE_1"), ("expiresInSeconds", 60));
        await Server.Developer.Run(ME, "alliance/research_divine_power", new Req.DivinePower { id = POWER });
        var state = await State();
        // Single also proves that the command has added one power and no more. The pattern only
        // names the value, and the default is never used.
        Assert.Equal((1, POWER),
            (state.activeAllianceDivinePowers!.divinePowers.Single().divinePower is var power ? (power!.currentLevel, power.id) : default));
        Assert.Equal((ITEM, 3), (state.allianceInventoryItems!.items.Single() is var item ? (item.itemId, item.amount) : default));
        Assert.Equal(1, state.allianceGifts);
        var detail = await Player.Ask<Resp.AllianceDetail>("alliance/detail", new Req.Alliance { id = state.playerInfo!.alliance!.id });
        // The 2000 points of experience put the alliance on level 4.
        Assert.Equal((2000, 4), (detail.experience, detail.level));
        Assert.Equal(70, (await Player.Ask<Resp.AllianceResourceList>("alliance/resource/list")).resources.Single().amount);

        await Server.Developer.Run(ME, "alliance/max_divine_powers");
        // The score has to be there before the next command turns the current leaderboard into
        // history, from which the player's first rank and reward follow.
        await Server.Developer.Run(ME, "alliance/add_divine_power_score", ("progress", 500));
        await Server.Developer.Run(ME, "alliance/create_history_from_donation_leaderboard");
        Assert.Equal(1, (await State()).allianceDivinePowerDonationLeaderBoardReward!.rank);
    }

    async Task<(Shr.AllianceRank Mine, Shr.AllianceRank Friends)> Ranks() =>
        ((await State()).playerInfo!.allianceRank, (await Friend.Ask<Resp.DynamicStartupData>("load/current")).playerInfo!.allianceRank);
}
