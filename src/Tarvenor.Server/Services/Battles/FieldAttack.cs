using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Gathering;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Reports;
using static Tarvenor.Proto.Shared.ReportSummary;

namespace Tarvenor.Server.Services.Battles;

/// <summary>Marches against armies that gather on a farming ground. The winner then gathers there.</summary>
sealed class FieldAttack(
    World world, MarchBook marches, MarchCourse course, FieldGathering gathering, MarchForces forces, Battlefield battlefield, Captures captures,
    AllianceBook alliances, BattleDrafts drafts, ReportBook reports) : IMarchKind
{
    /// <summary>Armies of players below this palace level are sent home without a fight.</summary>
    const int PROTECTED_BELOW_PALACE = 6;

    public bool Handles(Shr.MarchType type, Shr.TargetType target) =>
        (type, target) == (Shr.MarchType.MarchType_PLUNDER, Shr.TargetType.TargetType_FARMINGGROUND);

    public MarchGoal Aim(long player, Req.March order)
    {
        var goal = gathering.Aim(player, order);
        return marches.OccupierOf(goal.Id) is { } occupier ? goal with { Player = occupier.Owner } : throw Refusal.WrongState();
    }

    /// <summary>Leaves the ground to an ally who has taken it meanwhile.
    /// Without a fight the march does not count as arrived, because its owner would be told of one.</summary>
    public MarchStay? Arrive(MarchRow march, PushQueue push)
    {
        march.HasArrived = false;
        if (marches.OccupierOf(march.TargetId) is not { } occupier || alliances.AreAllies(march.Owner, occupier.Owner)) return gathering.Arrive(march, push);
        if (occupier.Owner == march.Owner) return null;
        if (IsBeginner(occupier.Owner))
        {
            gathering.End(marches.Edit(occupier), push, ReportSummary_FARMING_ENDED_BEGINNER_WAS_ATTACKED);
            course.GoHome(occupier, push);
            return gathering.Arrive(march, push);
        }

        march.HasArrived = true;
        var (attackers, defenders) = (forces.Of(march), forces.Of(occupier));
        var fight = battlefield.Fight([attackers], [defenders], march.Target, push) with { IsForField = true };
        forces.Suffer(march, fight.Outcome.Attacker.Troops);
        forces.Suffer(marches.Edit(occupier), fight.Outcome.Defender.Troops);
        var (loser, leader, winner) = fight.Outcome.AttackerWon ? (occupier, defenders.Guardian, march.Owner) : (march, attackers.Guardian, occupier.Owner);
        fight = fight with { CapturedGuardian = captures.TryCapture(leader, loser, winner, push) };
        reports.Add(march.Owner, drafts.ForAttacker(fight), push);
        reports.Add(occupier.Owner, drafts.ForDefender(fight), push);
        if (!fight.Outcome.AttackerWon) return null;

        DriveOut(occupier, push);
        return gathering.Arrive(march, push);
    }

    public void Miss(MarchRow march, PushQueue push)
    {
        march.HasArrived = false;
        gathering.Miss(march, push);
    }

    public void Leave(MarchRow march, bool isRecalled, PushQueue push) => gathering.Leave(march, isRecalled, push);

    /// <summary>The gathered goods of a destroyed army return to the farming ground.</summary>
    void DriveOut(MarchRow occupier, PushQueue push)
    {
        if (course.BuryDead(occupier, push)) return;
        gathering.End(occupier, push, ReportSummary_FARMING_ENDED_DRIVEN_OUT);
        course.GoHome(occupier, push);
    }

    bool IsBeginner(long owner) => world.Table<PlayerRow>().Get(owner)?.PalaceLevel < PROTECTED_BELOW_PALACE;
}
