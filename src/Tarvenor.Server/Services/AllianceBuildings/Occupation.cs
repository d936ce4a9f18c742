using System.Globalization;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;
using static Tarvenor.Proto.Shared.AllianceBuildingState;
using static Tarvenor.Proto.Shared.ReportSummary;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Changes of a building's holder: enemies invade it, or lose it again.</summary>
sealed class Occupation(
    World world, AllianceBuildingBook buildings, BuildingArmies armies, BuildingExits exits, BuildingProgress progress, BuildingNews news,
    BuildingReports reports, AllianceBook alliances)
{
    const string RETREAT_JOB = "alliance_building_retreat";
    const int BOTS_STAY = 8 * HOUR;

    /// <summary>Begins the occupation after the previous armies have been defeated or have left.</summary>
    /// <param name="leader">The player or bot that led the attack.</param>
    public void Begin(MapThingRow building, int invader, long leader, PushQueue push)
    {
        Clear(building, push);
        var site = buildings.Edit(building);
        (site.InvaderId, site.State) = (invader, AllianceBuildingState_INVADED);
        news.RefreshBonuses(building);
        reports.Add(building, site.AllianceId, _ => ReportSummary_ALLIANCE_BUILDING_INVADED, push, leader);
        world.Unplan(RETREAT_JOB, 0, BuildingProgress.TargetOf(building));
        if (alliances.IsBot(leader)) world.Plan(world.Now + BOTS_STAY, RETREAT_JOB, 0, BuildingProgress.TargetOf(building));
        progress.Recount(building, push);
    }

    /// <summary>Bots leave without tearing the building down, so players do not lose it while they are offline.</summary>
    [Job(RETREAT_JOB)]
    void Retreat(JobRow job, PushQueue push)
    {
        if (buildings.Find(long.Parse(job.Target, CultureInfo.InvariantCulture)) is { Site.HasInvaders: true } building) End(building, push);
    }

    /// <summary>Ends the occupation. Damage by the invaders has to be repaired.</summary>
    public void End(MapThingRow building, PushQueue push)
    {
        world.Unplan(RETREAT_JOB, 0, BuildingProgress.TargetOf(building));
        Clear(building, push);
        var site = buildings.Edit(building);
        int former = site.InvaderId;
        bool isWhole = site.Points >= buildings.LevelOf(building).constructionPoints;
        (site.InvaderId, site.State) = (0, isWhole ? AllianceBuildingState_ACTIVE : AllianceBuildingState_REPAIRING);
        news.RefreshBonuses(building);
        progress.Recount(building, push);
        news.Tell(building, former, push);
    }

    void Clear(MapThingRow building, PushQueue push)
    {
        foreach (var march in armies.Inside(building).ToArray())
            exits.SendHome(march, building, ReportSummary_ALLIANCE_BUILDING_RESOURCE_GROUND_FARMING_ENDED_TROOPS_DISMISSED, push);
    }
}
