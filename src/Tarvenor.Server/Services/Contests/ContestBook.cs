using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Events;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Contests;

/// <summary>The points in the contests of the weekly timetable. A player takes part from the first counted action on.</summary>
sealed class ContestBook(World world, StaticDataBook definitions) : IDeedCounter
{
    public const string END_JOB = "contest_end";

    public void Count(long player, Resp.GameEventTriggerActionType action, long points)
    {
        long today = StartOfDay(world.Now);
        int bracket = Brackets.Of(world.Table<PlayerRow>().Get(player)!.PalaceLevel);
        foreach (var item in EventChapter.On(definitions.Data, bracket, today))
        {
            var (start, end) = (today + item.startHour * HOUR, today + item.endHour * HOUR);
            if (start <= world.Now && world.Now < end && EventChapter.ActionOf(item.eventId) == action) Edit(player, item, start, end).Points += points;
        }
    }

    /// <summary>Keeps the contest in which the player began, even if the palace level now belongs to another bracket.</summary>
    ContestRow Edit(long player, Resp.GameEventScheduledItem item, long start, long end)
    {
        var table = world.Table<ContestRow>();
        string key = $"{item.type} {item.scheduleType} {start}";
        if (table.Edit(player, key) is { } row) return row;
        world.Plan(end, END_JOB, player, key);
        return table.Add(player, key, new()
        {
            Id = world.NextId(),
            EventId = item.eventId,
            Type = item.type,
            Schedule = item.scheduleType,
            Bracket = item.bracket,
            StartAt = start,
            EndAt = end,
        });
    }
}
