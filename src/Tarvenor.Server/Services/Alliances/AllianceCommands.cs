using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Developer;
using Tarvenor.Server.Services.AlliancePowers;
using Tarvenor.Server.Services.Bots;
using static Tarvenor.Proto.Shared.AllianceRank;

namespace Tarvenor.Server.Services.Alliances;

/// Developer commands for alliances.
[DeveloperCommands]
sealed class AllianceCommands(World world, AllianceBook alliances, Membership membership, AlliancePowerBook powers, BotPopulation bots)
{
    /// Lets bots join until the player's alliance has so many members. A player without alliance founds one.
    [Method("alliance/fill")]
    Answer Fill(long player, Req.GenericMessage request, PushQueue push)
    {
        if (alliances.Of(player) is not { } alliance)
        {
            alliance = alliances.Add($"Alliance-{world.Meta.LastAlliance + 1}", $"A{world.Meta.LastAlliance + 1}");
            membership.Enter(player, alliance, AllianceRank_LEADER, push);
        }
        long missing = request.Number("members", most: powers.MostMembers(alliance)) - alliances.MembersOf(alliance.Id).Count;
        var willing = bots.All.Where(bot => alliances.RankOf(bot.Id) != AllianceRank_LEADER && !alliances.AreAllies(player, bot.Id))
            .Take((int)Math.Max(0, missing)).ToList();
        foreach (var bot in willing) membership.Enter(bot.Id, alliance, AllianceRank_RANK_1, push);
        return Answer.Ack;
    }
}
