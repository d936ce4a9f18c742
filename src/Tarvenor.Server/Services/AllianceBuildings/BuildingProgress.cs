/*
 * Each building's points and stock are kept as a value, a speed and the time of the last update,
 * so nothing has to run every second. Settle brings both values up to now, Recount derives new
 * speeds from the armies inside, and PlanChange plans a job for the moment when a value reaches a
 * limit. That job leads to the public Change, which moves the state on and ends in Recount again,
 * unless the building was destroyed. Speeds may be replaced only after Settle, or the time already
 * elapsed would be counted at the new speed.
 */
using System.Globalization;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using static Tarvenor.Proto.Shared.AllianceBuildingState;
using static Tarvenor.Proto.Shared.ReportSummary;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Updates the points and the stock of buildings according to the armies inside, and changes their state.</summary>
sealed class BuildingProgress(
    World world, AllianceBuildingBook buildings, BuildingArmies armies, BuildingWork work, BuildingExits exits, BuildingRemoval removal, BuildingNews news,
    BuildingReports reports, MarchCourse course, MarchBook marches, AllianceBook alliances)
{
    public const string JOB = "alliance_building";

    /// <summary>
    /// The text is both the job's key for Unplan and what the job parses back into an id, so
    /// planning and cancelling must both use this method.
    /// </summary>
    public static string TargetOf(MapThingRow building) => building.Id.ToString(CultureInfo.InvariantCulture);

    /// <summary>Call this when an army has arrived or the state has changed.</summary>
    /// <param name="leaving">An army that is about to leave.</param>
    public void Recount(MapThingRow building, PushQueue push, MarchRow? leaving = null)
    {
        // Must come first: the seconds since the last update still count at the old speeds, which
        // are replaced below.
        var site = Settle(building);
        // Less than one whole unit counts as empty. The check of the total keeps buildings without
        // any stock from regenerating.
        if (site.State == AllianceBuildingState_ACTIVE && site.Stock < 1 && buildings.LevelOf(building).resourcesTotal > 0)
            site.State = AllianceBuildingState_REGENERATING;
        // An army about to leave may still be listed inside, so it is excluded here and no longer
        // adds to either speed.
        MarchRow[] inside = [.. armies.Inside(building).Where(march => march != leaving)];
        double points = inside.Sum(work.PointsPerSecond);
        // The same work counts backwards under invaders: armies worth 5 points per second give -5,
        // and the building falls when its points reach 0.
        site.PointsPerSecond = site.HasInvaders ? -points : points;
        // Stock grows only while regenerating. In other states the gatherers drain it, and without
        // gatherers the speed is 0, so no end is planned for it.
        site.StockPerSecond = site.State == AllianceBuildingState_REGENERATING ? work.Regeneration(building) : -inside.Sum(march => march.GatheringSpeed);
        PlanChange(building, site);
        news.Tell(building, push, leaving: leaving);
    }

    [Job(JOB)]
    void Change(JobRow job, PushQueue push)
    {
        // A job counts only if its due time is still the one noted in the building. One that was
        // overtaken by a later plan, or whose building is gone, does nothing.
        if (buildings.Find(long.Parse(job.Target, CultureInfo.InvariantCulture)) is { } building && building.Site!.ChangesAt == job.Due) Change(building, push);
    }

    /// <summary>Called when the work is finished, or when the stock is empty or full again.</summary>
    public void Change(MapThingRow building, PushQueue push)
    {
        var site = Settle(building);
        switch (site.State)
        {
            case AllianceBuildingState_CONSTRUCTING:
                site.Stock = buildings.LevelOf(building).resourcesTotal;
                site.IsConstructed = true;
                Finish(building, site, push);
                reports.Add(building, site.AllianceId, _ => ReportSummary_ALLIANCE_BUILDING_CONSTRUCTED, push);
                break;
            case AllianceBuildingState_REPAIRING:
                Finish(building, site, push);
                break;
            case AllianceBuildingState_INVADED:
                removal.Destroy(building, push);
                // Leaves before Recount, which would otherwise plan a new job for a building that
                // has just been removed.
                return;
            case AllianceBuildingState_ACTIVE:
                // The state stays active here. Recount below finds the stock empty and switches to
                // regenerating.
                foreach (var march in armies.Inside(building).ToArray())
                    exits.SendHome(march, building, ReportSummary_ALLIANCE_BUILDING_RESOURCE_GROUND_FARMING_ENDED_RESOURCES_DEPLETED, push);
                break;
            case AllianceBuildingState_REGENERATING:
                site.State = AllianceBuildingState_ACTIVE;
                break;
        }
        Recount(building, push);
    }

    /// <summary>Players' builders stay in a citadel as guards. Other buildings have no guards, and bots replace their guards regularly.</summary>
    void Finish(MapThingRow building, AllianceSite site, PushQueue push)
    {
        site.State = AllianceBuildingState_ACTIVE;
        news.RefreshBonuses(building);
        foreach (var march in armies.Inside(building).ToArray())
        {
            if (AllianceBuildingBook.IsCitadel(building) && !alliances.IsBot(march.Owner)) Guard(march, push);
            else course.GoHome(march, push);
        }
    }

    void Guard(MarchRow march, PushQueue push)
    {
        marches.Edit(march).Errand = Shr.MarchType.MarchType_GARRISON;
        course.Stay(march, new(Shr.MarchType.MarchType_GARRISON, -1), push);
    }

    /// <summary>Updates points and stock to the current time.</summary>
    public AllianceSite Settle(MapThingRow building)
    {
        var site = buildings.Edit(building);
        var level = buildings.LevelOf(building);
        long seconds = world.Now - site.UpdatedAt;
        // The clamp absorbs the overshoot from rounding the due time up: 90 of 100 points at 4 per
        // second are settled after 3 seconds, and 102 becomes 100.
        site.Points = Math.Clamp(site.Points + site.PointsPerSecond * seconds, 0, level.constructionPoints);
        site.Stock = Math.Clamp(site.Stock + site.StockPerSecond * seconds, 0, level.resourcesTotal);
        site.UpdatedAt = world.Now;
        return site;
    }

    void PlanChange(MapThingRow building, AllianceSite site)
    {
        // The old job goes first, so that a building has one planned change at most. A ChangesAt
        // of 0 means that there is none.
        world.Unplan(JOB, 0, TargetOf(building));
        var level = buildings.LevelOf(building);
        double seconds = Math.Min(
            SecondsUntilEnd(site.Points, site.PointsPerSecond, level.constructionPoints),
            SecondsUntilEnd(site.Stock, site.StockPerSecond, level.resourcesTotal));
        // Rounded up so that the limit has been reached when the job runs: 10 missing points at 4
        // per second take 2.5 seconds and are planned for 3. Two idle values give infinity and no
        // job.
        site.ChangesAt = double.IsFinite(seconds) ? world.Now + (long)Math.Ceiling(seconds) : 0;
        if (site.ChangesAt != 0) world.Plan(site.ChangesAt, JOB, 0, TargetOf(building));
    }

    /// <summary>Returns the seconds until the value reaches 0 or its maximum.</summary>
    static double SecondsUntilEnd(double now, double perSecond, double full) =>
        perSecond > 0 ? (full - now) / perSecond : perSecond < 0 ? now / -perSecond : double.PositiveInfinity;
}
