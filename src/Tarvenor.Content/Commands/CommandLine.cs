/*
 * Runs one build command by name, or with "all" those whose results are out of date. Run takes the
 * lock on the output folder, lets RunChanged or RunOne do the work in a shared Workshop, and then
 * prints the collected faults. The exit code is 0 for success, 1 for faults and 2 for wrong usage.
 */
using System.Diagnostics;

namespace Tarvenor.Content.Commands;

/// <summary>Parses the arguments and runs the selected commands.</summary>
public sealed class CommandLine(TextWriter output, TextWriter errors)
{
    const string Everything = "all";

    public int Run(IReadOnlyList<string> arguments)
    {
        if (arguments.Count != 3) return Help();
        var commands = FindCommands();
        var workshop = new Workshop(arguments[1], arguments[2], output);
        // Held until Run returns, so the whole build counts as one turn.
        using var turn = WaitForTurn(workshop.Output);
        if (arguments[0] == Everything) RunChanged(commands, workshop);
        else if (commands.Find(c => c.Name == arguments[0]) is { } one) RunOne(one, workshop);
        else return Help();

        foreach (var fault in workshop.Faults) errors.WriteLine($"error: {fault}");
        return workshop.Faults.Count == 0 ? 0 : 1;
    }

    /// <summary>Returns all commands in the order in which they run.</summary>
    public static List<Command> FindCommands() =>
        [.. typeof(Command).Assembly.GetTypes()
            .Where(t => t.IsSubclassOf(typeof(Command)) && !t.IsAbstract)
            .Select(t => (Command)Activator.CreateInstance(t)!)
            .OrderBy(c => c.Stage).ThenBy(c => c.Name, StringComparer.Ordinal)];

    /// <summary>Two builds at once, such as that of the game and that of the tests, write to one folder.
    /// The second waits, and then finds everything made.</summary>
    static FileStream WaitForTurn(string output)
    {
        Directory.CreateDirectory(output);
        while (true)
        {
            try
            {
                // The open handle is the lock, not the file, which stays behind; when a process
                // ends, even by a crash, the system frees it.
                return new(Path.Combine(output, ".lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException) when (File.Exists(Path.Combine(output, ".lock")))
            {
                // Only an existing lock file means waiting. If it could not even be created, the
                // exception goes through instead of looping forever.
                Thread.Sleep(100);
            }
        }
    }

    void RunChanged(List<Command> commands, Workshop workshop)
    {
        bool changed = false;
        foreach (var command in commands.Where(c => c.Stage != Stage.OnRequest))
        {
            var stamp = new Stamp(command, workshop);
            // A Make command looks only at its own stamp. Later stages also run if anything ran
            // before them: one stale Make command leaves fresh ones skipped but triggers every
            // Describe and Join command.
            if (command.Stage == Stage.Make ? stamp.IsFresh : !changed && stamp.IsFresh) continue;
            changed = true;
            // Removed before the work, so a command that throws or reports a fault runs again next
            // time.
            stamp.Remove();
            int faults = workshop.Faults.Count;
            RunOne(command, workshop);
            // Compares counts because the list also holds earlier commands' faults. The stamp must
            // be written before the next Begin clears the results.
            if (workshop.Faults.Count == faults) stamp.Write();
        }
    }

    /// <summary>
    /// Begin clears the previous results and End finishes the bundles, so Run has to stand between
    /// them. Stamps are not consulted here, so a command requested by name always runs.
    /// </summary>
    void RunOne(Command command, Workshop workshop)
    {
        var watch = Stopwatch.StartNew();
        workshop.Begin(command);
        command.Run(workshop);
        workshop.End();
        output.WriteLine($"  {command.Name}: {watch.ElapsedMilliseconds} ms");
    }

    int Help()
    {
        errors.WriteLine("Tarvenor.Content <command> <content folder> <output folder>");
        errors.WriteLine($"  {Everything,-10} whatever has changed");
        foreach (var command in FindCommands()) errors.WriteLine($"  {command.Name,-10} {command.Does}");
        return 2;
    }
}
