using System.Globalization;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Rallies;

namespace Tarvenor.Server.Services.Marches;

/// <summary>Decides how a march continues: its actions at the target, the end of its stay, and its return.</summary>
sealed class MarchProgress(
    MarchBook marches, MarchCourse course, MarchReturn homecoming, RallyBook rallies, RallyCourse rallyCourse, RallyReports rallyReports, MapBook map,
    IReadOnlyList<IMarchKind> kinds)
{
    /// <summary>Returns null if there is no such kind of march.</summary>
    public IMarchKind? KindOf(Shr.MarchType type, Shr.TargetType target) => kinds.FirstOrDefault(kind => kind.Handles(type, target));

    /// <summary>False for armies on their way home, and for a rally that has set out.</summary>
    public static bool MayRecall(MarchRow march) => march.Stage is not (MarchStage.Returning or MarchStage.Following)
        && march is not { Stage: MarchStage.OnTheWay, RallyId: > 0, Errand: Shr.MarchType.MarchType_RALLY_ATTACK };

    /// <summary>Sends an army home from its current position. If it leads a rally that has not set out, the rally is cancelled.</summary>
    public void Recall(MarchRow march, PushQueue push)
    {
        if (!MayRecall(march)) throw Refusal.WrongState();
        if (march.Stage == MarchStage.Gathering)
            rallyCourse.CallOff(rallies.Find(march.RallyId)!, Shr.ReportSummary.ReportSummary_RALLY_CANCELLED_BY_REQUEST, push);
        else if (march.Stage == MarchStage.OnTheWay) course.TurnBack(march, push);
        else Leave(march, isRecalled: true, push);
    }

    [Job(MarchCourse.JOB)]
    void Advance(JobRow job, PushQueue push)
    {
        var march = marches.Find(long.Parse(job.Target, CultureInfo.InvariantCulture));
        if (march == null || march.ArrivalAt != job.Due) return;
        if (march.Stage == MarchStage.OnTheWay)
        {
            Arrive(march, push);
        }
        else if (march.Stage == MarchStage.AtTarget)
        {
            Leave(march, isRecalled: false, push);
        }
        else
        {
            course.End(march, push);
            homecoming.Unload(march, push);
        }
    }

    void Arrive(MarchRow march, PushQueue push)
    {
        marches.Edit(march).HasArrived = march.Errand != Shr.MarchType.MarchType_RALLY_SUPPORT;         // which has only reached the rally's leader
        var kind = KindOf(march.Errand, march.TargetType);
        bool hadTroops = march.Troops.Count > 0;
        MarchStay? stay = null;
        if (map.TileOf(march.TargetId) != march.Target) kind?.Miss(march, push);
        else if (kind?.ObstacleTo(march) is { } obstacle) rallyReports.AddToAll(march, obstacle, push);
        else stay = kind?.Arrive(march, push);
        if (march is { RallyId: > 0, Errand: Shr.MarchType.MarchType_RALLY_ATTACK }) rallyCourse.Disperse(march, push);

        if (hadTroops && course.BuryDead(march, push)) return;
        if (stay is { } next) course.Stay(march, next, push);
        else course.GoHome(march, push);
    }

    void Leave(MarchRow march, bool isRecalled, PushQueue push)
    {
        marches.Edit(march);
        KindOf(march.Errand, march.TargetType)?.Leave(march, isRecalled, push);
        course.GoHome(march, push);
    }
}
