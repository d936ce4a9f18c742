/*
 * Plans bot attacks whenever a member of the holding alliance is followed up during a contested
 * war. The job mans the throne's guards and sends out one enemy bot, if there is any.
 */
using Tarvenor.Server.Core;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.AllianceBuildings;
using Tarvenor.Server.Services.Alliances;

namespace Tarvenor.Server.Services.Thrones;

/// <summary>Bots that attack the throne during a war while a players' alliance holds it and one of its players is online.</summary>
sealed class ThroneRivals(
    World world, ThroneWar war, BotGuards guards, BotCrews bots, BotRaids raids, Landlords landlords, AllianceBook alliances, ServerOptions options)
    : IFollowUp
{
    const string JOB = "throne_rivals";

    public int Rank => 20;

    public void Follow(long player, PushQueue push)
    {
        // PlanOnce keeps repeated follow-ups from piling up attacks; the delay is given as one to
        // four hours.
        if (IsContested() && alliances.MemberOf(player)?.AllianceId == war.State.HolderId) world.PlanOnce((HOUR, 4 * HOUR), JOB, 0, "");
    }

    [Job(JOB)]
    void Attack(JobRow job, PushQueue push)
    {
        // The war may have ended or the players gone offline since the job was planned, so the
        // conditions are checked again.
        if (!IsContested() || war.Throne is not { } throne) return;
        guards.Man(throne, war.State.HolderId, war.State.GuardsLostAt);
        if (bots.Enemy(throne, war.State.HolderId) is { } bot) raids.SetOut(bot, throne);
    }

    bool IsContested() => options.HostileBots && war.IsRunning && landlords.AreOnline(war.State.HolderId);
}
