namespace Tarvenor.Content.Commands;

/// A step of the content build. Subclasses with a parameterless constructor are registered automatically.
public abstract class Command
{
    /// The command's name on the command line, and the name of its folder in each bundle.
    public abstract string Name { get; }

    /// A one-line description for the help text.
    public abstract string Does { get; }

    public virtual Stage Stage => Stage.Make;

    /// The files on which the result depends, relative to the repository: "content/icons.txt", "src/Tarvenor.Rules/**/*.cs".
    /// The command's own code and the tool's shared code are included automatically.
    public abstract IReadOnlyList<string> Sources { get; }

    public abstract void Run(Workshop workshop);
}
