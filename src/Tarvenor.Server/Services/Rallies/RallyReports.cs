using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Reports;

namespace Tarvenor.Server.Services.Rallies;

/// <summary>Creates the reports for armies that return from a rally without a fight.</summary>
sealed class RallyReports(MapBook map, GuardianMessages people, ReportBook reports)
{
    /// <param name="leader">The march of the rally's leader.</param>
    public void Add(long person, MarchRow leader, Shr.ReportSummary reason, PushQueue push)
    {
        if (!people.IsPlayer(person)) return;
        var apostate = DungeonRules.FindApostate(map.Find(leader.TargetId), leader.TargetChildId);
        reports.Add(person, OtherDrafts.RallyCancelled(reason, leader.Target.ToMessage(),
            new() { id = leader.RallyId, initiator = people.Info(leader.Owner), apostateBattleInfo = apostate }), push);
    }
}
