/*
 * Looks up a person by id or name and builds one kind of profile for players and bots alike. Bots
 * share the id space of players, so Profile asks the roster first: a bot's statistics are derived
 * by BotDeeds, a player's come from StatBook.
 */
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Stats;

namespace Tarvenor.Server.Services.Profiles;

/// <summary>Returns the profiles and statistics of players.</summary>
[GameService("player/profile")]
sealed class ProfileService(World world, AllianceBook alliances, AllianceNews people, StatBook stats, BotRoster bots, BotDeeds deeds)
{
    [Method("get")]
    Answer Get(Req.PlayerId request) => people.Exists(request.id) ? Profile(request.id) : throw Refusal.UnknownId();

    /// <summary>
    /// The name must match exactly. Players are searched before bots, so a player wins if both have
    /// the name.
    /// </summary>
    [Method("get_by_name")]
    Answer GetByName(Req.Player request) =>
        Profile(world.Table<PlayerRow>().All.FirstOrDefault(player => player.Name == request.username)?.Owner
            ?? bots.All.FirstOrDefault(bot => bot.Name == request.username)?.Id ?? throw Refusal.UnknownName());

    Resp.PlayerProfile Profile(long person) => new()
    {
        playerInfo = people.Info(person),
        allianceRank = alliances.RankOf(person),
        stats = bots.Find(person) is { } bot ? deeds.Of(bot) : stats.Of(person),
    };
}
