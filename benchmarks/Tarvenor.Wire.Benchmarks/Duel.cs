using System.Diagnostics;

namespace Tarvenor.Wire.Benchmarks;

/// <summary>A task for this library and its peer, with the allowed fraction of the peer's time.</summary>
sealed record Duel(string Name, double? Goal, Action Ours, Action Peer)
{
    const int WARM_UPS = 6;
    const int RUNS = 400;

    /// <summary>Prints the results, and returns whether all goals are met.</summary>
    public static bool Run(Duel[] duels)
    {
        for (int i = 0; i < WARM_UPS; i++)
        {
            foreach (var duel in duels) duel.Measure(RUNS / 8);
            Thread.Sleep(500);                          // waits for tiered compilation
        }
        Console.WriteLine($"{"",-34}{"ours",8}{"peer",8}{"ratio",8}{"goal",8}{"bytes allocated",20}{"peer",14}");
        return duels.Select(duel => duel.Report()).ToList().TrueForAll(isMet => isMet);
    }

    bool Report()
    {
        var (ours, peer) = Measure(RUNS);
        double ratio = ours.Median / peer.Median;
        bool isMet = Goal == null || ratio <= Goal && ours.Allocated <= peer.Allocated;
        Console.WriteLine($"{Name,-34}{ours.Median,8:N0}{peer.Median,8:N0}{ratio,8:0.00}{Goal,8:0.00}"
            + $"{ours.Allocated,20:N0}{peer.Allocated,14:N0}{(isMet ? "" : "  missed")}");
        return isMet;
    }

    /// <summary>Runs both sides alternately, so that other load on the machine affects both.</summary>
    (Result Ours, Result Peer) Measure(int runs)
    {
        var times = Enumerable.Range(0, runs).Select(_ => (Ours: Time(Ours), Peer: Time(Peer))).ToArray();
        return (Result.Of(times.Select(pair => pair.Ours)), Result.Of(times.Select(pair => pair.Peer)));
    }

    static (double Time, long Allocated) Time(Action run)
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        long start = Stopwatch.GetTimestamp();
        run();
        return (Stopwatch.GetElapsedTime(start).TotalMicroseconds, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    /// <summary>The microseconds and bytes of the median run.</summary>
    readonly record struct Result(double Median, long Allocated)
    {
        public static Result Of(IEnumerable<(double Time, long Allocated)> runs)
        {
            var all = runs.ToArray();
            return new(all.Select(run => run.Time).Order().ElementAt(all.Length / 2), all.Select(run => run.Allocated).Order().ElementAt(all.Length / 2));
        }
    }
}
