namespace Tarvenor.Content.Commands;

/// One thing that the tool makes. A new command is a new class with a constructor without arguments; the tool finds it by itself.
public abstract class Command
{
    /// What to write on the command line. Also the folder that holds the command's files in each bundle.
    public abstract string Name { get; }

    /// One line for the help text.
    public abstract string Does { get; }

    public virtual Stage Stage => Stage.Make;

    /// What the result depends on, from the root of the repository: "content/icons.txt", "src/Tarvenor.Rules/**/*.cs".
    /// The command's own folder of code and the tool's common ones count anyway.
    public abstract IReadOnlyList<string> Sources { get; }

    public abstract void Run(Workshop workshop);
}
