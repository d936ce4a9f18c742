using System.Globalization;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Resources;
using static Tarvenor.Proto.Shared.ReportSummary;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.Rallies;

/// <summary>Controls rallies from their start to their target. The armies of allies gather in the leader's city and leave together.</summary>
sealed class RallyCourse(
    World world, RallyBook rallies, RallyRules rules, RallyReports reports, MarchBook marches, MarchCourse course, MarchReturn homecoming, ArmyRules armies,
    GuardianBook guardians, MapBook map, RallyMessages messages, ResourceBook resources, AllianceBook alliances, IReadOnlyList<IMarchKind> kinds)
{
    const string JOB = "rally";

    /// <summary>Starts a rally. The army, which has just been sent, waits in its city for others.</summary>
    public RallyRow Call(MarchRow leader, int alliance, int delay, PushQueue push)
    {
        var rally = rallies.Add(leader.Owner, new()
        {
            AllianceId = alliance,
            MarchId = leader.Id,
            StartedAt = world.Now,
            DepartsAt = world.Now + delay,
            Capacity = rules.Capacity(leader.Owner, leader.TargetType),
            Stamina = messages.CostsOf(leader).Where(cost => cost.resourceName == ResourceName_STAMINA).Sum(cost => (int)cost.amount),
        });
        marches.Edit(leader).RallyId = rally.Id;
        course.Gather(leader, push);
        world.Plan(rally.DepartsAt, JOB, rally.Owner, rally.Key);
        return rally;
    }

    /// <summary>Cancels a rally before its departure, and sends all armies home.</summary>
    /// <param name="reason">`BY_REQUEST` if its leader has decided it.</param>
    public void CallOff(RallyRow rally, Shr.ReportSummary reason, PushQueue push)
    {
        var leader = rallies.LeaderOf(rally);
        foreach (var supporter in rallies.SupportersOf(rally).ToArray()) Dismiss(supporter, rally, reason, push);
        if (reason != ReportSummary_RALLY_CANCELLED_BY_REQUEST) Compensate(leader.Owner, rally, reason, push);
        Remove(rally);
        course.End(leader, push);
        homecoming.Unload(leader, push);
    }

    /// <summary>Removes an ally's army before the departure, and refunds its stamina.</summary>
    public void Dismiss(MarchRow supporter, RallyRow rally, Shr.ReportSummary reason, PushQueue push)
    {
        SendHome(supporter, push);
        Compensate(supporter.Owner, rally, reason, push);
    }

    /// <summary>Sends an ally's army home before the departure.</summary>
    public void SendHome(MarchRow supporter, PushQueue push)
    {
        if (supporter.Stage == MarchStage.OnTheWay) course.TurnBack(supporter, push);
        else course.GoHome(supporter, push);
    }

    /// <summary>Starts the departure now, with the armies that have arrived.</summary>
    public void Hasten(RallyRow rally)
    {
        world.Unplan(JOB, rally.Owner, rally.Key);
        rallies.Edit(rally).DepartsAt = world.Now;
        world.Plan(world.Now, JOB, rally.Owner, rally.Key);
    }

    /// <summary>Sends the armies of allies home from the target. The caller handles the leader's army.</summary>
    public void Disperse(MarchRow leader, PushQueue push)
    {
        foreach (var companion in marches.CompanionsOf(leader).ToArray())
        {
            marches.Edit(companion).HasArrived = leader.HasArrived;
            course.Withdraw(companion, push);
        }
        if (rallies.Find(leader.RallyId) is { } rally) Remove(rally);
    }

    /// <summary>Starts the march to the target. Armies that have not arrived turn back.</summary>
    [Job(JOB)]
    void Depart(JobRow job, PushQueue push)
    {
        if (rallies.Find(long.Parse(job.Target, CultureInfo.InvariantCulture)) is not { } rally) return;
        var leader = rallies.LeaderOf(rally);
        if (ObstacleTo(leader) is { } obstacle)
        {
            CallOff(rally, obstacle, push);
            return;
        }
        float speed = SpeedOf(leader);
        foreach (var supporter in rallies.SupportersOf(rally).ToArray())
        {
            if (supporter.Stage == MarchStage.OnTheWay)
            {
                course.TurnBack(supporter, push);
                continue;
            }
            float own = SpeedOf(supporter);
            speed = Math.Min(speed, own);
            double wayHome = map.CityOf(supporter.Owner)?.Tile.DistanceTo(leader.Target) ?? 0;
            course.Follow(supporter, leader, armies.TravelSeconds(wayHome, own), push);
        }
        course.Depart(leader, armies.TravelSeconds(leader.Origin.DistanceTo(leader.Target), speed), push);
    }

    /// <summary>For somebody who did not decide that he fights no more.</summary>
    void Compensate(long person, RallyRow rally, Shr.ReportSummary reason, PushQueue push)
    {
        if (!alliances.IsBot(person)) resources.Add(person, ResourceName_STAMINA, rally.Stamina);
        reports.Add(person, rallies.LeaderOf(rally), reason, push);
    }

    Shr.ReportSummary? ObstacleTo(MarchRow leader)
    {
        if (map.TileOf(leader.TargetId) == leader.Target) return kinds.First(kind => kind.Handles(leader.Errand, leader.TargetType)).ObstacleTo(leader);
        return leader.TargetType == Shr.TargetType.TargetType_DUNGEON ? ReportSummary_RALLY_CANCELLED_DUNGEON_EXPIRED : ReportSummary_RALLY_CANCELLED_EXPIRED;
    }

    float SpeedOf(MarchRow march) => armies.Speed(march.Owner, guardians.Find(march.Owner, march.Guardian), march.Troops.Select(troop => troop.Id));

    void Remove(RallyRow rally)
    {
        world.Unplan(JOB, rally.Owner, rally.Key);
        rallies.Remove(rally);
    }
}
