using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.Services.Reports;
using Tarvenor.Server.Services.Stats;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Response.GuardianState;
using static Tarvenor.Proto.Shared.ReportSummary;

namespace Tarvenor.Server.Services.Guardians;

/// <summary>The states of a guardian from its capture to its return: by release, by escape, or by sacrifice and resurrection.
/// Each state ends with a timer.</summary>
sealed class Captivity(
    World world, GuardianBook guardians, GuardianMessages messages, ModifierBook modifiers, BuildingBook buildings, StatBook stats, StaticDataBook definitions,
    GuardianDrafts drafts, ReportBook reports)
{
    const string TIMER_JOB = "guardian";
    const int PREPARATION = 2 * HOUR, UNTIL_ESCAPE = 10 * HOUR, LONGER_PER_CAGE_LEVEL = HOUR / 2, WAY_HOME = 10, RESURRECTION = DAY, BOOST = DAY;

    public void Capture(GuardianRow guardian, long captor, PushQueue push)
    {
        guardians.Edit(guardian).Captor = captor;
        guardian.MarchId = 0;
        Count(guardian, "GUARDIANS_CAPTURED");
        Enter(guardian, GuardianState_CAPTURED,
            modifiers.Sum(captor, Shr.ModifierTarget.ModifierTarget_DECREASE_SACRIFICE_TIMER).OfDuration(PREPARATION), push);
        Report(guardian, ReportSummary_OWN_GUARDIAN_CAPTURED, ReportSummary_GUARDIAN_CAPTURED, push);
    }

    /// <summary>True if the palaces of both owner and captor are high enough.</summary>
    public bool AllowsSacrifice(GuardianRow captive) =>
        Math.Min(messages.Info(captive.Owner).palaceLevel, messages.Info(captive.Captor).palaceLevel) >= definitions.Data.minPalaceLevelForGuardianSacrifice;

    public void Release(GuardianRow captive, PushQueue push) => LeaveCage(captive, GuardianState_RELEASED, WAY_HOME, push, ReportSummary_OWN_GUARDIAN_RELEASED);

    /// <summary>Returns the guardian to an owner who has defeated the captor.</summary>
    public void Rescue(GuardianRow captive, PushQueue push) =>
        LeaveCage(captive, GuardianState_RELEASED, WAY_HOME, push, ReportSummary_OWN_GUARDIAN_RESCUED, ReportSummary_GUARDIAN_RESCUED);

    public void ReleaseAll(long captor, PushQueue push)
    {
        foreach (var captive in guardians.CaptivesOf(captor).ToArray()) Release(captive, push);
    }

    /// <summary>Gives the captive's skills to the captor as boosts. A boost replaces an earlier sacrifice boost with the same target.</summary>
    public void Sacrifice(GuardianRow captive, PushQueue push)
    {
        if (messages.IsPlayer(captive.Captor))
            foreach (var (skill, values) in guardians.Skills(captive)) modifiers.StartSacrificeBoost(captive.Captor, skill.target, values, BOOST, push);
        Count(captive, "GUARDIANS_SACRIFICED");
        LeaveCage(captive, GuardianState_RESURRECTING, RESURRECTION, push, ReportSummary_OWN_GUARDIAN_SACRIFICED);
    }

    /// <summary>Ends the guardian's current state immediately, as its timer would.</summary>
    public void FinishState(GuardianRow guardian, PushQueue push)
    {
        switch (guardian.State)
        {
            case GuardianState_CAPTURED when AllowsSacrifice(guardian):
                int cageLevel = Math.Max(1, buildings.Highest(guardian.Captor, Shr.BuildingType.BuildingType_CAGE));
                Enter(guardian, GuardianState_TOBESACRIFICED, UNTIL_ESCAPE + (cageLevel - 1) * LONGER_PER_CAGE_LEVEL, push);
                break;
            case GuardianState_CAPTURED:
                Release(guardian, push);
                break;
            case GuardianState_TOBESACRIFICED:
                LeaveCage(guardian, GuardianState_ESCAPED, WAY_HOME, push, ReportSummary_OWN_GUARDIAN_ESCAPED, ReportSummary_GUARDIAN_ESCAPED);
                break;
            default:
                ClearTimer(guardian).State = GuardianState_SUMMONED;
                messages.Push(guardian, push);
                break;
        }
    }

    [Job(TIMER_JOB)]
    void EndTimer(JobRow job, PushQueue push)
    {
        if (guardians.Get(job.Player, job.Target) is { } guardian && guardian.TimerEnd == job.Due) FinishState(guardian, push);
    }

    void LeaveCage(
        GuardianRow captive, Resp.GuardianState next, long seconds, PushQueue push, Shr.ReportSummary newsForOwner, Shr.ReportSummary newsForCaptor = 0)
    {
        Report(captive, newsForOwner, newsForCaptor, push);
        // A client takes the removal of a captive in the state TOBESACRIFICED for a sacrifice, so no other removal may carry that state.
        var removed = messages.Message(captive);
        removed.state = next == GuardianState_RESURRECTING ? GuardianState_TOBESACRIFICED : next;
        if (messages.IsPlayer(captive.Captor)) push.Delete(captive.Captor, removed);

        guardians.Edit(captive).Captor = 0;
        if (messages.IsPlayer(captive.Owner)) Enter(captive, next, seconds, push);
        else world.Table<GuardianRow>().Remove(ClearTimer(captive));
    }

    void Enter(GuardianRow guardian, Resp.GuardianState state, long seconds, PushQueue push)
    {
        ClearTimer(guardian).State = state;
        guardian.TimerStart = world.Now;
        guardian.TimerEnd = world.Now + new Pace(world.Pace).Seconds(seconds);
        world.Plan(guardian.TimerEnd, TIMER_JOB, guardian.Owner, guardian.Key);
        messages.Push(guardian, push);
    }

    GuardianRow ClearTimer(GuardianRow guardian)
    {
        world.Unplan(TIMER_JOB, guardian.Owner, guardian.Key);
        guardian.TimerStart = guardian.TimerEnd = 0;
        return guardians.Edit(guardian);
    }

    /// <param name="forCaptor">0 if the captor has caused the change himself.</param>
    void Report(GuardianRow captive, Shr.ReportSummary forOwner, Shr.ReportSummary forCaptor, PushQueue push)
    {
        reports.Add(captive.Owner, drafts.Of(forOwner, captive), push);
        if (forCaptor != 0) reports.Add(captive.Captor, drafts.Of(forCaptor, captive), push);
    }

    /// <summary>Updates the statistics of the captor and the owner.</summary>
    void Count(GuardianRow captive, string stat)
    {
        stats.Add(captive.Captor, stat);
        stats.Add(captive.Owner, $"OWN_{stat}");
    }
}
