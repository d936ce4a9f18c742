using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Server.Services.Thrones;

/// <summary>The weekly war for the throne, which lasts one day.
/// The leader of the alliance that holds it at the end is the ruler until the end of the next war.</summary>
sealed class ThroneWar(
    World world, MapBook map, TitleBook titles, TitleNews news, ThroneLetters letters, AllianceBook alliances, AllianceNews people, BotPopulation bots)
    : IWorldFollowUp, IAlliancePart
{
    const string JOB = "throne_war";
    /// <summary>Saturday.</summary>
    const int WEEKDAY = 5;

    public ThroneRow State => world.Table<ThroneRow>().Get(0) ?? new();
    public bool IsRunning => world.Now >= State.WarStartsAt && world.Now < State.WarEndsAt;

    /// <summary>Gives the throne of a new world to the alliance of the bots around it.</summary>
    public void Follow(PushQueue push)
    {
        if (world.Table<ThroneRow>().Get(0) != null || alliances.All.Count == 0) return;
        var centre = MapSector.Of(MapStore.ThroneClearing.LowerLeft);
        world.Table<ThroneRow>().Add(0, "", new() { HolderId = bots.All.First(bot => bot.Sector == centre).AllianceId });
        Crown(push);
        PlanNext();
    }

    /// <param name="alliance">0 for none.</param>
    public void SetHolder(int alliance)
    {
        var state = world.Table<ThroneRow>().Edit(0)!;
        (state.HolderId, state.GuardsLostAt) = (alliance, world.Now);
        TellWatchers();
    }

    /// <summary>Null if the map file cannot be read.</summary>
    public MapThingRow? Throne => map.ThingsIn(MapStore.ThroneClearing).FirstOrDefault(thing => thing.Kind == MapThingKind.Throne);

    public void StartOrExtend(long seconds)
    {
        if (IsRunning) Plan(State.WarStartsAt, State.WarEndsAt + seconds);
        else Plan(world.Now, world.Now + seconds);
        TellWatchers();
    }

    /// <summary>Schedules the next war for the following Saturday.</summary>
    public void End(PushQueue push)
    {
        Crown(push);
        if (alliances.Find(State.HolderId) is { } winner) letters.TellVictory(winner, push);
        PlanNext();
        TellWatchers();
    }

    public void Disband(AllianceRow alliance, PushQueue push)
    {
        if (State.HolderId == alliance.Id) SetHolder(0);
    }

    [Job(JOB)]
    void End(JobRow job, PushQueue push) => End(push);

    /// <summary>Updates the throne for the players who see it.</summary>
    void TellWatchers()
    {
        if (Throne is { } throne) map.Edit(throne);
    }

    /// <summary>If the ruler stays the same, the other titles are kept.</summary>
    void Crown(PushQueue push)
    {
        var holder = alliances.Find(State.HolderId);
        long ruler = holder == null ? 0 : alliances.LeaderOf(holder.Id).Owner;
        List<long> changed = [];
        if (ruler == 0 || !titles.IsRuler(ruler))
        {
            changed.AddRange(titles.All.Values);
            foreach (long person in changed) titles.Take(person);
            if (ruler != 0) titles.Give(titles.RulersTitle, ruler);
            changed.Add(ruler);
        }
        if (holder != null && alliances.IsBot(ruler)) changed.AddRange(HoldCourt(holder));
        if (changed.Count > 0) news.Tell(changed, push);
    }

    /// <summary>Takes the titles of those who have left the alliance, and gives the free ones to its players.
    /// Returns everybody whose title has changed.</summary>
    List<long> HoldCourt(AllianceRow alliance)
    {
        var members = people.PlayersOf(alliance);
        List<long> changed = [.. titles.All.Values.Where(person => !titles.IsRuler(person) && !members.Contains(person))];
        foreach (long person in changed) titles.Take(person);
        foreach (var (player, title) in members.Where(player => titles.Of(player) == "").Zip(titles.Free).ToArray())
        {
            titles.Give(title, player);
            changed.Add(player);
        }
        return changed;
    }

    void PlanNext()
    {
        long start = StartOfWeek(WeekOf(world.Now)) + WEEKDAY * DAY;
        if (start < world.Now) start += WEEK;
        Plan(start, start + DAY);
    }

    void Plan(long start, long end)
    {
        var state = world.Table<ThroneRow>().Edit(0)!;
        (state.WarStartsAt, state.WarEndsAt) = (start, end);
        world.Unplan(JOB, 0, "");
        world.Plan(end, JOB, 0, "");
    }
}
