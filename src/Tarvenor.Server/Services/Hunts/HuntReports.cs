using Tarvenor.Rules.Battles;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Reports;

namespace Tarvenor.Server.Services.Hunts;

/// <summary>Creates the reports about hunts.</summary>
sealed class HuntReports(ReportBook reports, SideReports sides, GuardianBook guardians, CityBook cities)
{
    /// <param name="beast">The beast after the fight.</param>
    /// <param name="damage">In percent of the beast's health.</param>
    /// <param name="experience">The experience that the guardian has gained.</param>
    public void AddFight(MarchRow march, MapThingRow beast, double damage, int experience, PushQueue push)
    {
        var loot = march.Loot.Select(loot => loot.ToReward());
        int shrineLevel = beast.BecomesShrine ? Wildlife.ShrineLevel(beast) : 0;
        reports.Add(march.Owner, HuntDrafts.Hunt(MapMessages.Monster(beast), Origin(march), Army(march, experience), damage, loot, shrineLevel), push);
    }

    /// <summary>Called when the beast was dead or gone at the army's arrival.</summary>
    public void AddMiss(MarchRow march, PushQueue push)
    {
        var beast = new Resp.MapMonster
        {
            id = march.TargetId,
            monsterIdentifier = march.TargetName,
            level = march.TargetLevel,
            coordinates = march.Target.ToMessage(),
        };
        reports.Add(march.Owner, HuntDrafts.TooLate(beast, Origin(march), Army(march, experience: 0)), push);
    }

    Shr.BattleValues Army(MarchRow march, int experience) => sides.Of(
        march.Troops.Select(troop => new TroopFate(troop.Id, Initial: troop.Ready + troop.Wounded, Injured: troop.Wounded)),
        guardians.Find(march.Owner, march.Guardian) is { } leader ? [sides.Guardian(leader, experience)] : []);

    Shr.Coordinates Origin(MarchRow march) => cities.Get(march.Owner).Tile.ToMessage();
}
