using System.Reflection;

namespace Tarvenor.Engine;

/// <summary>The options with which the engine starts.</summary>
public sealed record AppOptions
{
    public required string FirstScene { get; init; }
    /// <summary>Null for the default folder in the user's profile.</summary>
    public string? DataFolder { get; init; }
    /// <summary>The assemblies with scene and template builders.</summary>
    public IReadOnlyList<Assembly> Assemblies { get; init; } = [];
    public string Title { get; init; } = "";
    /// <summary>The path of a PNG file for the window's icon.</summary>
    public string? Icon { get; init; }
    /// <summary>The sorting layers of canvases and renderers, from back to front.</summary>
    public IReadOnlyList<string> SortingLayers { get; init; } = [];
    /// <summary>The initial size of the window in points, or of the picture in pixels.
    /// Null uses the size of the last run, or one that fits the display.</summary>
    public (int Width, int Height)? Size { get; init; }

    /// <summary>A task that runs in parallel to the first frames. If it fails, the program quits with an error message.</summary>
    public Task? Needed { get; init; }

    /// <summary>Runs without a window, graphics and sound.</summary>
    public bool Headless { get; init; }

    /// <summary>Quits with exit code 0 as soon as this returns true, and with 1 if it never does. Called once per frame.</summary>
    public Func<bool>? Until { get; init; }
    public TimeSpan UntilAtMost { get; init; } = TimeSpan.FromMinutes(1);

    /// <summary>The path of a PNG file. Renders `PictureFrames` frames of 1/60 second offscreen after the first scene has loaded, writes the last one to this
    /// file and quits.</summary>
    public string? Picture { get; init; }
    public int PictureFrames { get; init; } = 60;
}
