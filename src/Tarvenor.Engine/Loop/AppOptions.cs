using System.Reflection;

namespace Tarvenor.Engine;

/// The options with which the engine starts.
public sealed record AppOptions
{
    public required string FirstScene { get; init; }
    /// Null for the default folder in the user's profile.
    public string? DataFolder { get; init; }
    /// The assemblies with scene and template builders.
    public IReadOnlyList<Assembly> Assemblies { get; init; } = [];
    public string Title { get; init; } = "";
    /// The path of a PNG file for the window's icon.
    public string? Icon { get; init; }
    /// The sorting layers of canvases and renderers, from back to front.
    public IReadOnlyList<string> SortingLayers { get; init; } = [];
    /// The initial size of the window in points, or of the picture in pixels. Null uses the size of the last run, or one that fits the display.
    public (int Width, int Height)? Size { get; init; }

    /// A task that runs in parallel to the first frames. If it fails, the program quits with an error message.
    public Task? Needed { get; init; }

    /// Runs without a window, graphics and sound.
    public bool Headless { get; init; }

    /// Quits with exit code 0 as soon as this returns true, and with 1 if it never does. Called once per frame.
    public Func<bool>? Until { get; init; }
    public TimeSpan UntilAtMost { get; init; } = TimeSpan.FromMinutes(1);

    /// The path of a PNG file. Renders `PictureFrames` frames of 1/60 second offscreen after the first scene has loaded, writes the last one to this file and
    /// quits.
    public string? Picture { get; init; }
    public int PictureFrames { get; init; } = 60;
}
