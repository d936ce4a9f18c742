using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// Sends armies home from the buildings of alliances.
sealed class BuildingExits(MarchBook marches, MarchCourse course, BuildingHarvest harvest)
{
    /// For an army that stays in the building or is on its way there. The caller counts the building's armies anew.
    /// <param name="reason">Why the army stops gathering, if it does.</param>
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
