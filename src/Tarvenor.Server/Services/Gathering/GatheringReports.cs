using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Reports;

namespace Tarvenor.Server.Services.Gathering;

/// <summary>Creates the reports at the end of gathering.</summary>
sealed class GatheringReports(ReportBook reports, SideReports sides, GuardianBook guardians)
{
    /// <param name="ground">The ground after the gathering; null if it no longer exists.</param>
    /// <param name="experience">The experience that the guardian has gained.</param>
    public void Add(MarchRow march, MapThingRow? ground, long gathered, int experience, Shr.ReportSummary ending, PushQueue push)
    {
        var left = new Resp.MapFarmingGround
        {
            resource = Enum.Parse<Shr.ResourceName>($"ResourceName_{march.TargetName}"),
            level = march.TargetLevel,
            coordinates = march.Target.ToMessage(),
            currentAmount = ground?.Amount ?? 0,
        };
        var leader = guardians.Find(march.Owner, march.Guardian);
        reports.Add(march.Owner, GatheringDrafts.Ended(ending, left, gathered, leader == null ? [] : [sides.Guardian(leader, experience)]), push);
    }
}
