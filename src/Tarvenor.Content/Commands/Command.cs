namespace Tarvenor.Content.Commands;

/// <summary>A step of the content build. Subclasses with a parameterless constructor are registered automatically.</summary>
public abstract class Command
{
    /// <summary>The command's name on the command line, and the name of its folder in each bundle.</summary>
    public abstract string Name { get; }

    /// <summary>A one-line description for the help text.</summary>
    public abstract string Does { get; }

    public virtual Stage Stage => Stage.Make;

    /// <summary>The files on which the result depends, relative to the repository: "content/icons.txt", "src/Tarvenor.Rules/**/*.cs".
    /// The command's own code and the tool's shared code are included automatically.</summary>
    public abstract IReadOnlyList<string> Sources { get; }

    public abstract void Run(Workshop workshop);
}
