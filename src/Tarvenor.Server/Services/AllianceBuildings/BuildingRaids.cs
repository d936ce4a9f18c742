/*
 * Sends bots against constructed buildings whose holders have a player online. Follow plans a job
 * for each suitable building of the player's alliance, and Raid checks the same conditions again
 * when it is due, because they may have changed by then. SetOut also works without the job; it
 * does not check the conditions itself, so a direct caller bypasses the pause.
 */
using Tarvenor.Server.Core;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Lets bots attack buildings of players' alliances, with long pauses and only while one of the players is online.</summary>
sealed class BuildingRaids(
    World world, AllianceBuildingBook buildings, BotGuards guards, BotCrews bots, BotRaids raids, Landlords landlords, AllianceBook alliances,
    ServerOptions options)
    : IFollowUp
{
    const string JOB = "alliance_building_raid";
    const long PAUSE = DAY;

    public int Rank => 20;

    public void Follow(long player, PushQueue push)
    {
        if (!options.HostileBots || alliances.MemberOf(player) is not { } member) return;
        foreach (var building in buildings.All.Where(building => building.Site!.HolderId == member.AllianceId && IsTarget(building)))
            world.PlanOnce((HOUR, 4 * HOUR), JOB, 0, BuildingProgress.TargetOf(building));
    }

    [Job(JOB)]
    void Raid(JobRow job, PushQueue push)
    {
        if (buildings.Find(long.Parse(job.Target)) is { } building && IsTarget(building)) SetOut(building);
    }

    /// <param name="seconds">The travel time; 0 for the usual one.</param>
    /// <returns>Null if no bot is free.</returns>
    public MarchRow? SetOut(MapThingRow building, int seconds = 0)
    {
        guards.Man(building);
        if (bots.Enemy(building) is not { } bot) return null;
        // Noted only once a bot has been found, so that a failed attempt does not start the pause.
        buildings.Edit(building).RaidedAt = world.Now;
        return raids.SetOut(bot, building, seconds);
    }

    /// <summary>
    /// The pause ends exactly PAUSE seconds after the last raid; that second already counts.
    /// </summary>
    bool IsTarget(MapThingRow building) =>
        building.Site is { IsConstructed: true } site && site.RaidedAt + PAUSE <= world.Now && landlords.AreOnline(site.HolderId);
}
