/*
 * Runs an alliance's research from the funded level to its completion. Start checks the
 * requirements and plans a job for the end; Finish, or Hurry if enough time is skipped, then calls
 * SetLevel, which raises the level and lets buildings and members follow. DoneAt above 0 marks
 * running research, and the planned job has to match it, so both are changed together. Tell
 * records who caused a change and pushes the row, leaving out the person who gets it in the
 * response.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.AllianceBuildings;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Items;

namespace Tarvenor.Server.Services.AlliancePowers;

/// <summary>The research of alliances. Every change is sent to the members.</summary>
sealed class AllianceResearch(
    World world, AlliancePowerBook powers, AllianceBook alliances, AllianceNews news, AllianceDetails details, PlayerBook players, BuildingGrowth buildings)
    : IAlliancePart, IHurriedWork
{
    const string JOB = "alliance_research";

    /// <summary>True if the alliance's level and powers allow the next level, and it is not being researched.</summary>
    public bool IsWithinReach(AllianceRow alliance, AlliancePower power)
    {
        var row = powers.Get(alliance.Id, power.Id);
        // Levels count from 1 but the list from 0, so LevelAfter(2) is the definition of level 3.
        // It is null at the highest level, which ends the check before the requirements are read.
        return row.DoneAt == 0 && power.LevelAfter(row.Level) is { } next && details.LevelOf(alliance) >= power.AllianceLevel
            && next.requirement.All(needed => powers.Get(alliance.Id, needed.id).Level >= needed.level);
    }

    /// <summary>Returns the total donations that the next level requires.</summary>
    public int Goal(AllianceRow alliance, AlliancePower power) => power.LevelAfter(powers.Get(alliance.Id, power.Id).Level)!.cost[0].amount;

    /// <summary>
    /// The order matters: Goal needs a next level, and IsWithinReach has already made sure that
    /// there is one.
    /// </summary>
    public bool NeedsDonations(AllianceRow alliance, AlliancePower power) =>
        IsWithinReach(alliance, power) && powers.Get(alliance.Id, power.Id).Donated < Goal(alliance, power);

    /// <summary>
    /// An alliance can research one power of each group at a time, so a building power does not
    /// block a power of another group.
    /// </summary>
    public bool IsBusy(AllianceRow alliance, Shr.DivinePowerGroup group) =>
        powers.Of(alliance.Id).Any(row => row.DoneAt > 0 && powers.Find(row.Power)!.Group == group);

    public AlliancePowerRow Start(AllianceRow alliance, AlliancePower power, long person, PushQueue push)
    {
        // Once the level is within reach, NeedsDonations can only be true because donations are
        // missing. The checks come before Edit, so a refusal leaves no new row behind.
        if (!IsWithinReach(alliance, power) || NeedsDonations(alliance, power)) throw Refusal.RequirementMissing();
        if (IsBusy(alliance, power.Group)) throw Refusal.NoFreeQueue();
        var row = powers.Edit(alliance.Id, power.Id);
        row.StartedAt = world.Now;
        row.DoneAt = world.Now + power.LevelAfter(row.Level)!.duration;
        world.Plan(row.DoneAt, JOB, 0, row.Key);
        return Tell(row, person, push);
    }

    /// <summary>The donations are kept, so that the research can be started again.</summary>
    public AlliancePowerRow Cancel(AllianceRow alliance, AlliancePower power, long person, PushQueue push)
    {
        if (powers.Get(alliance.Id, power.Id).DoneAt == 0) throw Refusal.WrongState();
        var row = powers.Edit(alliance.Id, power.Id);
        Stop(row);
        return Tell(row, person, push);
    }

    public AlliancePowerRow Prefer(AllianceRow alliance, AlliancePower power, long person, PushQueue push)
    {
        // Keeps at most one favorite per alliance. The array is needed because the loop changes
        // the property by which the query selects.
        foreach (var former in powers.Of(alliance.Id).Where(row => row.IsFavorite && row.Power != power.Id).ToArray())
        {
            powers.Edit(alliance.Id, former.Power).IsFavorite = false;
            // Tell leaves out the person, and the response holds just the new favorite, so the
            // former one is pushed to them here.
            push.Save(person, powers.Message(Tell(former, person, push)));
        }
        var row = powers.Edit(alliance.Id, power.Id);
        row.IsFavorite = true;
        return Tell(row, person, push);
    }

    /// <summary>Sends the power to all members except the one who receives it in the response.</summary>
    public AlliancePowerRow Tell(AlliancePowerRow row, long person, PushQueue push)
    {
        // Set before the messages are built, because they contain it. With person 0 no player is
        // left out, as for changes that no response reports.
        row.ChangedBy = person;
        foreach (long player in news.PlayersOf(alliances.Find(row.AllianceId)!).Where(player => player != person)) push.Save(player, powers.Message(row));
        return row;
    }

    public void Welcome(long player, AllianceRow alliance, PushQueue push) => push.Save(player, powers.List(alliance.Id));

    public void Disband(AllianceRow alliance, PushQueue push)
    {
        // Copied to an array because rows are removed during the loop. Stop comes first, as it
        // needs the row's key to cancel the job.
        foreach (var row in powers.Of(alliance.Id).ToArray())
        {
            Stop(row);
            powers.Remove(row);
        }
    }

    public Req.ItemTargetType TargetType => Req.ItemTargetType.ItemTargetType_ALLIANCE_DIVINE_POWER_LEVEL_CHANGE;

    public IEnumerable<string> Targets(long player) =>
        alliances.Of(player) is { } alliance ? powers.Of(alliance.Id).Where(row => row.DoneAt > 0).Select(row => row.Power) : [];

    /// <summary>
    /// The end may have passed before the job has run, so the rest is not allowed to become
    /// negative.
    /// </summary>
    public long Rest(long player, string id) => Math.Max(0, Running(player, id).DoneAt - world.Now);

    public void Hurry(long player, string id, long seconds, PushQueue push)
    {
        var known = Running(player, id);
        // With 600 seconds left, 600 or more finish the level at once and any surplus is lost; 400
        // move the end to 200 seconds from now.
        if (seconds >= known.DoneAt - world.Now)
        {
            SetLevel(known, known.Level + 1, push);
            return;
        }
        var row = powers.Edit(known.AllianceId, id);
        row.DoneAt -= seconds;
        // The job still has the old time, so it is replaced by one at the new end.
        world.Unplan(JOB, 0, row.Key);
        world.Plan(row.DoneAt, JOB, 0, row.Key);
        Tell(row, 0, push);
    }

    AlliancePowerRow Running(long player, string id) =>
        alliances.Of(player) is { } alliance && powers.Get(alliance.Id, id) is { DoneAt: > 0 } row ? row : throw Refusal.UnknownId();

    [Job(JOB)]
    void Finish(JobRow job, PushQueue push)
    {
        // The target is the row's key. A row that is gone or no longer running is ignored.
        if (world.Table<AlliancePowerRow>().Get(0, job.Target) is not { DoneAt: > 0 } known) return;
        SetLevel(known, known.Level + 1, push);
    }

    /// <summary>Also ends running research of the power. The members' modifiers change at once.</summary>
    public void SetLevel(AlliancePowerRow known, int level, PushQueue push)
    {
        // Uses just the ids of the given row, so an unsaved one from Get is fine. Edit has to come
        // before Stop, which needs the key of a stored row.
        var row = powers.Edit(known.AllianceId, known.Power);
        Stop(row);
        (row.Level, row.Donated) = (level, 0);
        Tell(row, 0, push);
        // Called after the level is set, so that the buildings can follow the new one.
        buildings.Follow(alliances.Find(row.AllianceId)!, push);
        foreach (long player in news.PlayersOf(alliances.Find(row.AllianceId)!)) players.Edit(player);        // lets the follow-ups find the new modifiers
    }

    void Stop(AlliancePowerRow row)
    {
        world.Unplan(JOB, 0, row.Key);
        (row.StartedAt, row.DoneAt) = (0, 0);
    }
}
