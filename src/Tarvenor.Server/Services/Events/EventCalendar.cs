using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Events;

/// <summary>Schedules one event per week, from Tuesday to Saturday with one stage per day.
/// On Sunday the results are shown and the next event is announced.</summary>
sealed class EventCalendar(World world, EventBook events, EventPrizes prizes, EventMessages messages, StaticDataBook definitions) : IWorldFollowUp
{
    const string START_JOB = "event_stage_start", STAGE_JOB = "event_stage", RUN_JOB = "event_end", REMOVAL_JOB = "event_removal";
    const int MOST_PAST_RUNS = 8;

    /// <summary>Creates past runs in a new world, so that it has a history.</summary>
    public void Follow(PushQueue push)
    {
        if (events.Announced.Any()) return;
        long week = WeekOf(world.Now);
        if (StartOf(week) + StageCount * DAY <= world.Now) week++;
        if (events.Runs.Count == 0) AddWeek(week - 1).IsPast = true;
        Announce(AddWeek(week), push);
    }

    /// <summary>Replaces the current run by a new one, for developers.</summary>
    public EventRunRow Restart(string eventId, long start, long stageSeconds, PushQueue push)
    {
        foreach (var run in events.Announced.ToArray())
        {
            Remove(run, push);
            Forget(run);
        }
        return Announce(Add(eventId, [.. definitions.Data.scheduledEventStages.Select(data => data.stageId)], start, stageSeconds), push);
    }

    int StageCount => definitions.Data.scheduledEventStages.Count;

    /// <summary>Returns the Tuesday of the week.</summary>
    static long StartOf(long week) => StartOfWeek(week) + DAY;

    /// <summary>Returns the first week whose event begins at or after the time.</summary>
    static long FirstAfter(long time) => StartOf(WeekOf(time)) >= time ? WeekOf(time) : WeekOf(time) + 1;

    /// <summary>The events alternate, and each week begins with another stage.</summary>
    EventRunRow AddWeek(long week)
    {
        var kinds = definitions.Data.scheduledEvents;
        var stages = definitions.Data.scheduledEventStages;
        int first = (int)(week % stages.Count);
        string[] order = [.. stages.Skip(first).Concat(stages.Take(first)).Select(data => data.stageId)];
        return Add(kinds[(int)(week % kinds.Count)].eventId, order, StartOf(week), DAY);
    }

    EventRunRow Add(string eventId, string[] stages, long start, long stageSeconds)
    {
        EventStage Stage(string id, int index) => new(start + index * stageSeconds, id, start + index * stageSeconds, start + (index + 1) * stageSeconds);
        return world.Table<EventRunRow>().Add(0, start, new()
        {
            Id = start,
            EventId = eventId,
            StartAt = start,
            EndAt = start + stages.Length * stageSeconds,
            Stages = [.. stages.Select(Stage)],
        });
    }

    EventRunRow Announce(EventRunRow run, PushQueue push)
    {
        foreach (var stage in run.Stages)
        {
            if (stage.StartAt > world.Now) world.Plan(stage.StartAt, START_JOB, 0, Target(run, stage));
            if (stage.EndAt > world.Now) world.Plan(stage.EndAt, STAGE_JOB, 0, Target(run, stage));
        }
        world.Plan(run.EndAt, RUN_JOB, 0, $"{run.Id}");
        foreach (var player in world.Table<PlayerRow>().All) push.Save(player.Owner, EventMessages.Run(run));
        return run;
    }

    static string Target(EventRunRow run, EventStage stage) => $"{run.Id} {stage.Id}";

    /// <summary>Notifies clients, because an open event screen does not request the new stage by itself.</summary>
    [Job(START_JOB)]
    void StartStage(JobRow job, PushQueue push)
    {
        var (run, stage) = Find(job.Target);
        TellStandings(run, stage, push);
    }

    [Job(STAGE_JOB)]
    void EndStage(JobRow job, PushQueue push)
    {
        var (run, stage) = Find(job.Target);
        prizes.RewardStage(run, stage, push);
        TellStandings(run, stage, push);        // the final ones, which the rewards are for
    }

    void TellStandings(EventRunRow run, EventStage stage, PushQueue push)
    {
        foreach (var player in world.Table<PlayerRow>().All)
        {
            push.Save(player.Owner, messages.Standing(player.Owner, run));
            push.Save(player.Owner, messages.Standing(player.Owner, run, stage));
        }
    }

    [Job(RUN_JOB)]
    void End(JobRow job, PushQueue push)
    {
        var run = events.Find(long.Parse(job.Target))!;
        prizes.RewardRun(run, push);
        world.Plan(run.EndAt + DAY, REMOVAL_JOB, 0, job.Target);
        Announce(AddWeek(FirstAfter(run.EndAt)), push);
    }

    [Job(REMOVAL_JOB)]
    void Remove(JobRow job, PushQueue push) => Remove(events.Find(long.Parse(job.Target))!, push);

    (EventRunRow Run, EventStage Stage) Find(string target)
    {
        long[] ids = [.. target.Split(' ').Select(long.Parse)];
        var run = events.Find(ids[0])!;
        return (run, run.Stage(ids[1])!);
    }

    /// <summary>Removes the run with its jobs. Clients would otherwise show the ended run instead of the next one.</summary>
    void Remove(EventRunRow run, PushQueue push)
    {
        world.Table<EventRunRow>().Edit(run).IsPast = true;
        foreach (var stage in run.Stages)
            foreach (string job in new[] { START_JOB, STAGE_JOB }) world.Unplan(job, 0, Target(run, stage));
        foreach (string job in new[] { RUN_JOB, REMOVAL_JOB }) world.Unplan(job, 0, $"{run.Id}");
        foreach (var player in world.Table<PlayerRow>().All) push.Delete(player.Owner, EventMessages.Run(run));
        foreach (var old in events.Runs.SkipLast(MOST_PAST_RUNS).Where(old => old.IsPast).ToArray()) Forget(old);
    }

    void Forget(EventRunRow run)
    {
        foreach (var score in events.ScoresOf(run).ToArray()) world.Table<EventScoreRow>().Remove(score);
        world.Table<EventRunRow>().Remove(run);
    }
}
