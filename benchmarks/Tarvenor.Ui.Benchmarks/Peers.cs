/*
 * Starts each toolkit's benchmark as a separate process and reads the numbers from its RESULT
 * lines. Compare collects the lines by element count and program, reduces each column to its
 * median, prints the table and lets IsGood check this toolkit against the best of the others. The
 * numbers in a line must be in the order of Measure.Columns, with the element count first.
 */
using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Tarvenor.Benchmarks;

/// <summary>Runs the same scene alternately in this toolkit and in two others, and prints the results side by side.</summary>
static class Peers
{
    const int TURNS = 3;

    static readonly string[] s_programs = ["Tarvenor.Ui.Benchmarks/Tarvenor.Ui.Benchmarks.csproj", "Peers/Avalonia/Avalonia.csproj", "Peers/Myra/Myra.csproj"];
    static readonly string[] s_asBuilt = ["--no-build"], s_onVirtualScreen = ["xvfb-run", "-a"];

    /// <summary>Returns false if a goal is missed: a frame must take a tenth of the fastest toolkit's time without garbage,
    /// and building must not be slower.</summary>
    public static bool Compare(string[] cells)
    {
        var results = new Dictionary<(double Elements, string Name), List<double[]>>();
        // Within a turn the programs follow one another, so slow drifts of the machine affect them
        // alike. Only the first turn builds them.
        for (int turn = 0; turn < TURNS; turn++)
            foreach (string program in s_programs)
                foreach (var line in Run(program, cells, build: turn == 0))
                {
                    // The project's file name serves as the toolkit's name; IsGood looks up its
                    // own results by it.
                    var key = (line[0], Path.GetFileNameWithoutExtension(program));
                    if (!results.TryGetValue(key, out var lines)) results[key] = lines = [];
                    lines.Add(line);
                }

        string[] columns = Measure.Columns.Split(' ');
        Console.WriteLine($"{"",-24}" + string.Concat(columns.Select(c => $" {c,9}")));
        bool good = true;
        foreach (var group in results.GroupBy(r => r.Key.Elements))
        {
            // Each column is sorted by itself, so a printed row can combine values from different
            // runs. With three results, the element at index 1 is the median.
            var middles = group.ToDictionary(r => r.Key.Name,
                r => columns.Select((_, c) => r.Value.Select(l => l[c]).Order().ElementAt(r.Value.Count / 2)).ToArray());
            foreach (var (name, values) in middles) Console.WriteLine($"{name,-24}" + string.Concat(values.Select(v => $" {v,9:0.###}")));
            good &= IsGood(middles, columns);
        }
        return good;
    }

    static bool IsGood(Dictionary<string, double[]> middles, string[] columns)
    {
        var ours = middles["Tarvenor.Ui.Benchmarks"];
        // Compares array references, not contents, so a peer with equal numbers stays in.
        var theirs = middles.Values.Where(v => v != ours).ToArray();
        bool good = true;
        // The share is multiplied by the best peer's value in that column: if the fastest frame
        // takes 5 ms, ours may take 0.5 ms. A share of 0 for bytes allows no allocation at all.
        foreach (var (column, share) in new[] { ("frame", 0.1), ("first", 1), ("build", 1), ("bytes", 0) })
        {
            int c = Array.IndexOf(columns, column);
            double most = theirs.Min(t => t[c]) * share;
            // Goes on after a miss too, so that each missed goal is printed.
            if (ours[c] <= most) continue;
            Console.WriteLine($"GOAL MISSED: {column} is {ours[c]:0.###}, not {most:0.###}");
            good = false;
        }
        return good;
    }

    /// <summary>
    /// As an iterator, this starts the process only when the caller begins to enumerate.
    /// </summary>
    static IEnumerable<double[]> Run(string project, string[] cells, bool build)
    {
        // Without a display on Linux, this project is wrapped in xvfb-run, which supplies a
        // virtual screen.
        bool needsScreen = project.Contains("Myra") && OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("DISPLAY") == null;
        string[] command =
        [
            .. needsScreen ? s_onVirtualScreen : [], "dotnet", "run", "-c", "Release", "--project",
            Path.Combine(Folder(), "..", project), .. build ? [] : s_asBuilt, "--", .. cells,
        ];
        var start = new ProcessStartInfo(command[0], command[1..]) { RedirectStandardOutput = true };
        start.Environment["GALLIUM_NOOP"] = "1";        // makes Mesa discard all draw calls, so that no toolkit renders pixels
        using var process = Process.Start(start)!;
        // Reads to the end before waiting; otherwise a child with a full output pipe would wait
        // for the reader while this process waits for its exit.
        string output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        if (process.ExitCode != 0) Console.WriteLine($"{project} ended with {process.ExitCode}\n{output}");
        foreach (string line in output.Split('\n'))
            if (line.StartsWith("RESULT "))
                yield return [.. line[7..].Split(' ').Select(n => double.Parse(n, System.Globalization.CultureInfo.InvariantCulture))];
    }

    /// <summary>
    /// The compiler fills in this source file's path, so the projects are found from any working
    /// directory, as long as the source tree is there.
    /// </summary>
    static string Folder([CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;
}
