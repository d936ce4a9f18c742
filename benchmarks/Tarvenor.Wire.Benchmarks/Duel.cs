using System.Diagnostics;

namespace Tarvenor.Wire.Benchmarks;

/// One task for both sides, and the share of the peer's time that ours may take.
sealed record Duel(string Name, double? Goal, Action Ours, Action Peer)
{
    const int ROUNDS = 9;
    const int RUNS = 40;

    /// Prints the table and answers whether all goals are met.
    public static bool Run(Duel[] duels)
    {
        foreach (int _ in Enumerable.Range(0, 6))
        {
            foreach (var duel in duels) duel.Measure();
            Thread.Sleep(1000);                          // lets the compiler finish its second pass
        }
        Console.WriteLine($"{"",-34}{"ours",8}{"peer",8}{"ratio",8}{"goal",8}{"bytes allocated",20}{"peer",14}");
        var rounds = Enumerable.Range(0, ROUNDS).Select(_ => duels.Select(duel => duel.Measure()).ToArray()).ToArray();
        bool allMet = true;
        for (int i = 0; i < duels.Length; i++)
        {
            double ours = Median(rounds.SelectMany(round => round[i].Ours.Times)), peer = Median(rounds.SelectMany(round => round[i].Peer.Times));
            long ourBytes = rounds[^1][i].Ours.Allocated, peerBytes = rounds[^1][i].Peer.Allocated;
            bool isMet = duels[i].Goal == null || ours / peer <= duels[i].Goal && ourBytes <= peerBytes;
            allMet &= isMet;
            Console.WriteLine($"{duels[i].Name,-34}{ours,8:N0}{peer,8:N0}{ours / peer,8:0.00}{duels[i].Goal,8:0.00}{ourBytes,20:N0}{peerBytes,14:N0}{(isMet ? "" : "  missed")}");
        }
        return allMet;
    }

    ((double[] Times, long Allocated) Ours, (double[] Times, long Allocated) Peer) Measure() => (Measure(Ours), Measure(Peer));

    static (double[] Times, long Allocated) Measure(Action run)
    {
        var times = new double[RUNS];
        GC.Collect();                                   // nobody pays for what the other has left
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < RUNS; i++)
        {
            long start = Stopwatch.GetTimestamp();
            run();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMicroseconds;
        }
        return (times, (GC.GetAllocatedBytesForCurrentThread() - before) / RUNS);
    }

    static double Median(IEnumerable<double> times) => times.Order().ElementAt(ROUNDS * RUNS / 2);
}
