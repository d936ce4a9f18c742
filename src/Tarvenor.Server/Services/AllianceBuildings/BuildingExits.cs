using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Sends armies home from alliance buildings.</summary>
sealed class BuildingExits(MarchBook marches, MarchCourse course, BuildingHarvest harvest)
{
    /// <summary>Sends one army home. The caller then has to update the building's progress with `BuildingProgress.Recount`.</summary>
    /// <param name="reason">The reason for the report, if the army was gathering.</param>
    public void SendHome(MarchRow march, MapThingRow building, Shr.ReportSummary reason, PushQueue push)
    {
        if (march.Stage == MarchStage.OnTheWay)
        {
            course.TurnBack(march, push);
            return;
        }
        if (march.Type == Shr.MarchType.MarchType_OCCUPIER) harvest.End(marches.Edit(march), building, reason, push);
        course.GoHome(march, push);
    }
}
