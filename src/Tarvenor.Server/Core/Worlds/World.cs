using System.Diagnostics;
using System.Reflection;
using Tarvenor.Server.Core.Clocks;
using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Core.Worlds;

/// <summary>The whole state of the game server. Only the world loop's thread may access it.</summary>
public sealed class World : IDisposable
{
    readonly WorldFile _file;
    readonly Dictionary<Type, ITable> _tables;

    internal World(ServerOptions options, IServerClock clock)
    {
        Clock = clock;
        Pace = Math.Clamp(options.Pace, 1, 20);
        _tables = typeof(World).Assembly.GetTypes().Where(t => t.GetCustomAttribute<TableAttribute>() != null).ToDictionary(t => t, MakeTable);
        _file = new(options.DataFolder, clock, _tables.Values, NoteRestore);
        if (Table<MetaRow>().Get(0) == null) Table<MetaRow>().Add(0, "", new() { Seed = options.Seed ?? Random.Shared.Next(), LastTime = clock.Now });
        ResumedFrom = Meta.LastTime;
        if (clock is SystemClock system && system.Date < Meta.LastTime) Resume(system);
        try
        {
            Commit();
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    public IServerClock Clock { get; }
    /// <summary>The time of the last change before this start.</summary>
    internal long ResumedFrom { get; }
    /// <summary>While a job runs, this is its `RunsAt`, however late it runs.</summary>
    public long Now => JobTime ?? Clock.Now;
    internal long? JobTime { private get; set; }
    /// <summary>The start of the next day in UTC.</summary>
    public long NextMidnight => StartOfDay(Now) + DAY;
    /// <summary>The factor by which all timed tasks are faster.</summary>
    public int Pace { get; }
    public MetaRow Meta => Table<MetaRow>().Get(0)!;

    /// <summary>The world loop's thread while it runs.</summary>
    internal Thread? Thread { private get; set; }

    public Table<T> Table<T>() where T : Row, new()
    {
        CheckThread();
        return (Table<T>)_tables[typeof(T)];
    }

    /// <summary>One sequence for all objects that are referred to by id alone, such as marches, guardians and objects on the map.</summary>
    public long NextId() => ++Table<MetaRow>().Edit(0)!.LastId;
    public long NextPlayer() => ++Table<MetaRow>().Edit(0)!.LastPlayer;
    public int NextAlliance() => ++Table<MetaRow>().Edit(0)!.LastAlliance;

    /// <summary>Returns a new random number generator. The same seed and the same actions lead to the same world.</summary>
    public Random Dice() => new(unchecked(Meta.Seed * 31 + (int)NextId()));

    public JobRow Plan(long due, string kind, long player, string target)
    {
        long id = NextId();
        return Table<JobRow>().Add(0, id, new() { Id = id, Due = due, Kind = kind, Player = player, Target = target });
    }

    public bool IsPlanned(string kind, long player, string target) =>
        Table<JobRow>().Of(0).Any(job => job.Kind == kind && job.Player == player && job.Target == target);

    /// <summary>Plans a job, unless the same one is planned already.</summary>
    /// <param name="seconds">The delay from now.</param>
    public void PlanOnce(int seconds, string kind, long player, string target)
    {
        if (!IsPlanned(kind, player, target)) Plan(Now + seconds, kind, player, target);
    }

    /// <summary>Chooses the time at random.</summary>
    public void PlanOnce((int Least, int Most) seconds, string kind, long player, string target)
    {
        if (!IsPlanned(kind, player, target)) Plan(Now + Dice().Next(seconds.Least, seconds.Most), kind, player, target);
    }

    /// <summary>Removes a scheduled job, for a task that was finished early or cancelled.</summary>
    public void Unplan(string kind, long player, string target)
    {
        foreach (var job in Table<JobRow>().Of(0).Where(j => j.Kind == kind && j.Player == player && j.Target == target).ToArray()) Table<JobRow>().Remove(job);
    }

    /// <summary>Removes the player's rows from every table, and the player's jobs.</summary>
    public void RemoveAllOf(long player)
    {
        foreach (var table in _tables.Values) table.RemoveAllOf(player);
        foreach (var job in Table<JobRow>().Of(0).Where(j => j.Player == player).ToArray()) Table<JobRow>().Remove(job);
    }

    /// <summary>The owners of the rows that have changed since the last commit.</summary>
    internal IReadOnlySet<long> ChangedOwners => _tables.Values.SelectMany(t => t.ChangedOwners).ToHashSet();
    /// <summary>True if this start found the file damaged and restored a backup.</summary>
    internal bool WasRestored { get; private set; }
    /// <summary>For tests that simulate disk failures.</summary>
    internal WorldDatabase Database => _file.Database;
    internal bool HasChanges => _tables.Values.Any(t => t.HasChanges);

    internal void Commit()
    {
        if (!HasChanges) return;
        var meta = Table<MetaRow>().Edit(0)!;
        (meta.LastTime, meta.LastDate) = (Clock.Now, Clock.Date);
        // A job that a power failure undoes runs again, with the same result. After a long sleep hundreds are due, and a request waits for all of them.
        _file.Commit(waitsForDisk: JobTime == null);
    }

    /// <summary>Restores the tables to the last commit.</summary>
    internal void Reload() => _file.Reload();

    internal void BackUp() => _file.BackUp();

    public void Dispose() => _file.Dispose();

    /// <summary>The world is ahead of the computer's date, which was wrong before or is so now. Time goes on nevertheless, also while the game is closed:
    /// what has passed since the last change is the difference between two dates.</summary>
    void Resume(SystemClock clock)
    {
        long closed = Meta.LastDate > 0 ? Math.Max(0, clock.Date - Meta.LastDate) : 0;
        clock.NotBefore(Meta.LastTime + closed);
        Table<MetaRow>().Edit(0);               // saves today's date, from which the next start counts
    }

    /// <summary>Another thread would read rows while they change, which fails only now and then.
    /// Debug builds, in which the tests run, refuse it each time.</summary>
    [Conditional("DEBUG")]
    void CheckThread()
    {
        if (Thread != null && Thread != Thread.CurrentThread)
            throw new InvalidOperationException("Only the world's own thread may read or change the world. Use a step of the world loop.");
    }

    void NoteRestore()
    {
        var meta = Table<MetaRow>().Edit(Meta);
        meta.Restores++;
        meta.RestoredFrom = meta.LastTime;
        WasRestored = true;
    }

    static ITable MakeTable(Type row) =>
        (ITable)Activator.CreateInstance(typeof(Table<>).MakeGenericType(row), row.GetCustomAttribute<TableAttribute>()!.Name)!;
}
