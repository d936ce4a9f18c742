/*
 * Times requests that are sent one after another while a background task pushes the game clock
 * forward and keeps sending out bots. Report runs through the request list once untimed, then
 * cycles over it, ends the background task and prints percentiles for each address. The verdict
 * comes from the 99th percentile over all addresses together.
 */
using System.Diagnostics;

namespace Tarvenor.Benchmarks;

/// <summary>Measures the response times of the server while time is accelerated and all bots are active.</summary>
static class AnswerTimes
{
    const int REQUESTS = 3000, GOAL = 20;

    /// <summary>The most expensive leaderboard, which adds up the statistics of all alliance members.</summary>
    static readonly Shr.LeaderBoardIdentification s_bestAlliances =
        new() { context = Shr.LeaderBoardContext.LeaderBoardContext_ALLIANCE, type = Shr.LeaderBoardType.LeaderBoardType_BY_KILLED_TROOPS };

    /// <summary>
    /// A null request makes Caller.Ask send its default body.
    /// </summary>
    static readonly (string Address, WireMessage? Request)[] s_requests =
    [
        ("load/current", null), ("map/get", new Req.MapViewport { minX = 290, minY = 290, maxX = 350, maxY = 350 }), ("alliance/building/list", null),
        ("alliance/list_members", new Req.AllianceRange { limit = 50 }), ("alliance/list", new Req.AllianceRange { limit = 20 }),
        ("map/strategicmap_info", null), ("reports/list", new Req.ReportRange { limit = 20 }), ("helprequests/assist_all", null),
        ("watchtower/hunt", new Req.Proposition { placeableType = Shr.PlaceableType.PlaceableType_MONSTER }), ("player/title/list", null),
        ("leaderboards/list", new Req.LeaderBoardPageRequest { identification = s_bestAlliances, count = 30 }),
    ];

    public static async Task<bool> Report(BusyWorld world)
    {
        int fewestBusy = int.MaxValue;
        using var end = new CancellationTokenSource();
        // A second of game time passes in 0.01 seconds, so that many more jobs are due than in a real game.
        var time = Task.Run(async () =>
        {
            for (int second = 1; !end.IsCancellationRequested; second++)
            {
                world.Clock.Advance(1);
                // Runs once per 60 game seconds, after at least 0.6 real seconds, and keeps the
                // lowest count of bots with marches.
                if (second % 60 == 0) fewestBusy = Math.Min(fewestBusy, await world.Server.Run(_ => world.KeepBusy()));
                await Task.Delay(10);
            }
        });
        // One untimed pass keeps the cost of each first call out of the figures.
        foreach (var (address, request) in s_requests) await world.Player.Ask(address, request);

        var times = new List<(double Time, string Address)>();
        for (int i = 0; i < REQUESTS; i++)
        {
            var (address, request) = s_requests[i % s_requests.Length];
            long start = Stopwatch.GetTimestamp();
            await world.Player.Ask(address, request);
            times.Add((Stopwatch.GetElapsedTime(start).TotalMilliseconds, address));
        }
        await end.CancelAsync();
        // The loop ends at its next check of the token. Waiting for it surfaces its exceptions and
        // completes the last write to fewestBusy before that is printed.
        await time;

        foreach (var kind in times.GroupBy(each => each.Address))
            Console.WriteLine($"       {kind.Key,-24} {Percentile(kind, 0.5),8:F1} ms in the middle, {Percentile(kind, 0.99),6:F1} ms for 99 of 100");
        double measured = Percentile(times, 0.99);
        return Goal.Judge(measured < GOAL, $"99 of 100 requests are answered within {GOAL} ms", $"{measured:F1} ms, with at least {fewestBusy} bots under way");
    }

    static double Percentile(IEnumerable<(double Time, string Address)> times, double share)
    {
        double[] sorted = [.. times.Select(each => each.Time).Order()];
        // The index is rounded down: for 3,000 times and a share of 0.99 it is (int)(0.99 × 2999)
        // = 2969. An empty sequence throws.
        return sorted[(int)(share * (sorted.Length - 1))];
    }
}
