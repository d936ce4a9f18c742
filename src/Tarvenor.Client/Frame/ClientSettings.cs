namespace Tarvenor.Frame;

/// What differs from one deployment of the game to the next. The program sets it before the first scene.
public sealed record ClientSettings
{
    static ClientSettings() => Statics.OnReset(() => Current = new());

    public static ClientSettings Current { get; set; } = new();

    /// Whether servers on other machines may be reached without encryption.
    public bool AllowPlainConnections { get; init; }
    /// Whether F1 opens the debug window. Its commands need a server in developer mode.
    public bool Developer { get; init; }
    /// Host and port of the server that test tools reach before any login.
    public string DevelopmentHost { get; init; } = "localhost:8080";
    /// The graphics quality, 0 to 2, if the player has not chosen one. Null detects what the machine can do.
    public int? Quality { get; init; }
    /// The graphics quality that holds over the stored options, until the player changes them.
    public int? ForcedQuality { get; init; }
    /// Where saved pictures go. Null is the user's own pictures folder.
    public string? PictureFolder { get; init; }
    /// The master server's whole address. Without one it is built from the player's market and the domain.
    public string MasterUrl { get; init; } = "";
    /// The server that the player has named, such as "http://localhost:21640"; empty if the game has started its own.
    public string NamedServer { get; init; } = "";
    /// The account that the sign-in on desktops answers with, such as "nefer@example.org". Without one, nobody can sign in.
    public string SignOnAccount { get; init; } = "";
    public string ServerDomain { get; init; } = "tarvenor.invalid";
    /// Where bundles lie that were not installed with the program: a folder, or a web address that answers each name with a zip archive.
    public string RemoteAssetUrl { get; init; } = "";
    /// Where a player finds a newer version.
    public string StoreUrl { get; init; } = "";
    /// Where a player finds help.
    public string SupportUrl { get; init; } = "";
}
