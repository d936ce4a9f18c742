using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Reports;

namespace Tarvenor.Server.Services.Rallies;

/// <summary>Creates the reports for armies that return from a rally without a fight.</summary>
sealed class RallyReports(MapBook map, MarchBook marches, GuardianMessages people, ReportBook reports)
{
    /// <summary>For a rally that has set out.</summary>
    public void AddToAll(MarchRow leader, Shr.ReportSummary reason, PushQueue push)
    {
        foreach (var army in marches.CompanionsOf(leader).Prepend(leader)) Add(army.Owner, leader, reason, push);
    }

    /// <param name="leader">The march of the rally's leader.</param>
    public void Add(long person, MarchRow leader, Shr.ReportSummary reason, PushQueue push)
    {
        if (!people.IsPlayer(person)) return;
        var apostate = DungeonRules.FindApostate(map.Find(leader.TargetId), leader.TargetChildId);
        reports.Add(person, OtherDrafts.RallyCancelled(reason, leader.Target.ToMessage(),
            new() { id = leader.RallyId, initiator = people.Info(leader.Owner), apostateBattleInfo = apostate }), push);
    }
}
