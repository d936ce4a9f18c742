using System.Reflection;

namespace Tarvenor.Engine;

/// What the program is to show, and how.
public sealed record AppOptions
{
    public required string FirstScene { get; init; }
    /// None: the user's own folder for the game.
    public string? DataFolder { get; init; }
    /// Where the builders of scenes and templates stand.
    public IReadOnlyList<Assembly> Assemblies { get; init; } = [];
    public string Title { get; init; } = "";
    /// The path of a PNG file for the window's icon.
    public string? Icon { get; init; }
    /// Order canvases and renderers before their sorting orders do: the first lies at the back.
    public IReadOnlyList<string> SortingLayers { get; init; } = [];
    /// Of the window at first, in points; of the picture, in pixels. Null: the size of the last run, or one that suits the display.
    public (int Width, int Height)? Size { get; init; }

    /// Runs beside the first frames. The program cannot do without it: if it fails, the program ends and tells why.
    public Task? Needed { get; init; }

    /// Runs without window, picture and sound.
    public bool Headless { get; init; }

    /// Ends the program with success as soon as this holds, and with exit code 1 if it never does. Asked once a frame.
    public Func<bool>? Until { get; init; }
    public TimeSpan UntilAtMost { get; init; } = TimeSpan.FromMinutes(1);

    /// Instead of opening a window, run this many frames of a sixtieth second after the first scene stands, write the picture to the file, and end.
    public string? Picture { get; init; }
    public int PictureFrames { get; init; } = 60;
}
