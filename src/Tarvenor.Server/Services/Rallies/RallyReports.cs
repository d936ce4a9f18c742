using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Reports;

namespace Tarvenor.Server.Services.Rallies;

/// Tells players why their armies come home from a rally without a fight.
sealed class RallyReports(MapBook map, GuardianMessages people, ReportBook reports)
{
    /// <param name="leader">The march of the one who has called the rally.</param>
    public void Add(long person, MarchRow leader, Shr.ReportSummary reason, PushQueue push)
    {
        if (!people.IsPlayer(person)) return;
        var apostate = map.Find(leader.TargetId) is { Kind: MapThingKind.Dungeon } dungeon
            ? DungeonRules.Info(dungeon).apostates.Find(apostate => apostate.id == leader.TargetChildId) : null;
        reports.Add(person, OtherDrafts.RallyCancelled(reason, leader.Target.ToMessage(),
            new() { id = leader.RallyId, initiator = people.Info(leader.Owner), apostateBattleInfo = apostate }), push);
    }
}
