/*
 * Starts the server on copies of a stopped world, once with the clock a day after the world's
 * beginning and once 30 days later, and judges the difference. Each start is timed up to the
 * answer to the first request after login.
 */
using System.Diagnostics;
using Tarvenor.Server.Core;
using Tarvenor.Server.Core.Clocks;

namespace Tarvenor.Benchmarks;

/// <summary>Measures how much longer the server's start takes after a month.</summary>
static class StartTimes
{
    const int TRIES = 3, DAYS = 30, DAY = 86_400, GOAL = 2000;

    public static async Task<bool> Report(string folder)
    {
        double now = BusyWorld.Start + DAY;
        var (soon, late) = (double.MaxValue, double.MaxValue);
        for (int i = 0; i < TRIES; i++)
        {
            // The two cases alternate, and the shortest of three tries counts, which filters out
            // passing load on the machine.
            soon = Math.Min(soon, await Start(folder, now));
            late = Math.Min(late, await Start(folder, now + DAYS * DAY));
        }
        return Goal.Judge(late - soon < GOAL, $"a start after {DAYS} days takes at most {GOAL} ms longer", $"{late:F0} ms instead of {soon:F0} ms");
    }

    /// <summary>Uses a copy of the world, because a start changes it. The time includes the first request.</summary>
    static async Task<double> Start(string folder, double time)
    {
        var copy = Directory.CreateTempSubdirectory("tarvenor-benchmark-");
        // Copies only files directly in the folder, not subfolders.
        foreach (string file in Directory.GetFiles(folder)) File.Copy(file, Path.Combine(copy.FullName, Path.GetFileName(file)));
        long start = Stopwatch.GetTimestamp();
        var server = await LocalServer.StartAsync(new() { DataFolder = copy.FullName, Port = 0, Clock = new ManualClock(time) });
        using var player = new Caller(server.Url);
        await player.LogIn();
        await player.Ask("load/current");
        double taken = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        // The time is already taken, so shutting down is not counted. The server ends before its
        // folder is deleted.
        await server.DisposeAsync();
        copy.Delete(recursive: true);
        return taken;
    }
}
