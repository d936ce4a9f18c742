using System.Diagnostics;
using System.Globalization;

namespace Tarvenor.Benchmarks;

/// <summary>Builds the scene several times and lets frames run, in each of which 50 cells, spread over the grid, get a new amount and a new bar.</summary>
static class Measure
{
    const int ROUNDS = 5, WARM_UP = 100, FRAMES = 300, CHANGED = 50;

    /// <summary>In milliseconds, medians over the rounds. The first build includes JIT compilation.</summary>
    public const string Columns = "elements nodes first build frame p95 change layout draw bytes";

    /// <summary>Prints one line for each number of cells.</summary>
    public static void Run(IUi ui, string[] cellCounts)
    {
        foreach (int cells in cellCounts.Length > 0 ? cellCounts.Select(int.Parse) : [2000])
        {
            var rounds = Enumerable.Range(0, ROUNDS).Select(_ => Round(ui, cells)).ToArray();
            var middles = Enumerable.Range(0, rounds[0].Length).Select(column => Median(rounds.Skip(1).Select(r => r[column])));
            Console.WriteLine("RESULT "
                + string.Join(' ',
                    new double[] { cells * 5, ui.Nodes, rounds[0][0] }.Concat(middles).Select(n => n.ToString("0.####", CultureInfo.InvariantCulture))));
        }
    }

    static double[] Round(IUi ui, int cells)
    {
        GC.Collect();
        long start = Stopwatch.GetTimestamp();
        ui.Build(cells);
        ui.Layout();
        ui.Draw();
        double build = Stopwatch.GetElapsedTime(start).TotalMilliseconds;

        int next = 0;       // at least half a second, because fast toolkits must be fully compiled, too
        for (start = Stopwatch.GetTimestamp(); next < WARM_UP || Stopwatch.GetElapsedTime(start).TotalSeconds < 0.5; next++) Frame(ui, cells, next);
        var parts = new (double Change, double Layout, double Draw)[FRAMES];
        long bytes = GC.GetTotalAllocatedBytes(true);
        for (int frame = 0; frame < FRAMES; frame++) parts[frame] = Frame(ui, cells, next + frame);
        bytes = GC.GetTotalAllocatedBytes(true) - bytes;

        var whole = parts.Select(p => p.Change + p.Layout + p.Draw).Order().ToArray();
        return
        [
            build, Median(whole), whole[FRAMES * 95 / 100], Median(parts.Select(p => p.Change)),
            Median(parts.Select(p => p.Layout)), Median(parts.Select(p => p.Draw)), (double)bytes / FRAMES,
        ];
    }

    static (double Change, double Layout, double Draw) Frame(IUi ui, int cells, int frame)
    {
        long start = Stopwatch.GetTimestamp();
        for (int i = 0; i < CHANGED; i++)
        {
            int cell = (i * (cells / CHANGED) + frame * 7) % cells;
            ui.Change(cell, Scene.AmountOf(frame * 31 + i), (frame * 13 + i) % 100 / 100f);
        }
        long changed = Stopwatch.GetTimestamp();
        ui.Layout();
        long laidOut = Stopwatch.GetTimestamp();
        ui.Draw();
        return (Stopwatch.GetElapsedTime(start, changed).TotalMilliseconds, Stopwatch.GetElapsedTime(changed, laidOut).TotalMilliseconds,
            Stopwatch.GetElapsedTime(laidOut).TotalMilliseconds);
    }

    static double Median(IEnumerable<double> values) => values.Order().ElementAt(values.Count() / 2);
}
