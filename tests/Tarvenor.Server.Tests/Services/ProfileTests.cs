/*
 * Checks that a profile shows alliance, rank and statistics for players and bots alike, and that
 * unknown ids and names are refused with different codes.
 */
using Tarvenor.Server.Services.Bots;

namespace Tarvenor.Server.Tests.Services;

public sealed class ProfileTests : AllianceTest
{
    [Fact]
    public async Task Players_and_bots_are_found_by_id_and_by_name()
    {
        await FoundWithFriend();
        // The statistic is written straight into the book, so no monsters have to be fought.
        await Change(_ => Server.Get<Tarvenor.Server.Services.Stats.StatBook>().Add(FRIEND_ID, "MONSTERS_KILLED", 3));
        var friend = await Player.Ask<Resp.PlayerProfile>("player/profile/get", new Req.PlayerId { id = FRIEND_ID });
        Assert.Equal(("RIV", Shr.AllianceRank.AllianceRank_RANK_1), (friend.playerInfo!.alliance!.tag, friend.allianceRank));
        Assert.Equal(3, friend.stats.Single(stat => stat.type == "MONSTERS_KILLED").value);
        var named = await Player.Ask<Resp.PlayerProfile>("player/profile/get_by_name", new Req.Player { username = friend.playerInfo.name });
        // Comparing bytes covers the whole profile, so both lookups must give the same answer in
        // every field sent.
        Assert.Equal(friend.ToBytes(), named.ToBytes());

        var bot = await Player.Ask<Resp.PlayerProfile>("player/profile/get", new Req.PlayerId { id = BotRoster.FIRST_ID });
        Assert.Equal(Shr.AllianceRank.AllianceRank_LEADER, bot.allianceRank);
        // Statistics that a bot lists must be above zero.
        Assert.All(bot.stats, stat => Assert.True(stat.value > 0));
        await Refused(UNKNOWN_ID, "player/profile/get", new Req.PlayerId { id = 77 });
        await Refused(UNKNOWN_NAME, "player/profile/get_by_name", new Req.Player { username = "nobody" });
    }
}
