/*
 * Closes the gathering of one army: it loads the goods onto the march, credits its owner's deeds,
 * sends a report and gives experience to the guardian who led it. BuildingFarming calls End when
 * an army leaves or finds the stock used up, and BuildingExits calls it before sending a gathering
 * army home.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Events;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Reports;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Gives armies the amount that they have gathered in a resource building.</summary>
sealed class BuildingHarvest(World world, AllianceBuildingBook buildings, GuardianBook guardians, SideReports sides, DeedBook deeds, ReportBook reports)
{
    const int UNITS_PER_EXPERIENCE = 50;

    /// <summary>Ends the gathering without sending the army home.</summary>
    /// <param name="ending">One of the summaries `ALLIANCE_BUILDING_RESOURCE_GROUND_FARMING_ENDED_...`.</param>
    public void End(MarchRow march, MapThingRow building, Shr.ReportSummary ending, PushQueue push)
    {
        // This has to be read before the speed and capacity are cleared below.
        long gathered = march.Gathered(world.Now);
        march.Take("RESOURCE", march.TargetName, gathered);
        march.GatheringSpeed = march.Capacity = 0;
        deeds.Gather(march.Owner, march.TargetName, gathered);
        // Whole units only: 1249 gathered give 24 points, and fewer than 50 give none.
        int experience = (int)(gathered / UNITS_PER_EXPERIENCE);
        // Null if no guardian is found. The report then has no guardian entry, and no experience
        // is given.
        var leader = guardians.Find(march.Owner, march.Guardian);

        var left = new Resp.MapFarmingGround
        {
            resource = buildings.LevelOf(building).resourceName,
            level = building.Level,
            coordinates = building.Tile.ToMessage(),
            currentAmount = (int)building.Site!.Stock,
        };
        var report = GatheringDrafts.Ended(ending, left, gathered, leader == null ? [] : [sides.Guardian(leader, experience)]);
        (report.header!.summaryData!.placeableType, report.header.summaryData.allianceBuildingType) =
            (Shr.PlaceableType.PlaceableType_ALLIANCE_BUILDING, building.Building);
        reports.Add(march.Owner, report, push);
        // Added after the report is built, so that the report's entry is made from the guardian's
        // earlier state.
        if (leader != null) guardians.AddExperience(leader, experience);
    }
}
