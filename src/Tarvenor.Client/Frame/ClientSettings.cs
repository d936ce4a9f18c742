namespace Tarvenor.Frame;

/// <summary>What differs from one deployment of the game to the next. The program sets it before the first scene.</summary>
public sealed record ClientSettings
{
    static ClientSettings() => Statics.OnReset(() => Current = new());

    public static ClientSettings Current { get; set; } = new();

    /// <summary>Whether servers on other machines may be reached without encryption.</summary>
    public bool AllowPlainConnections { get; init; }
    /// <summary>Whether F1 opens the debug window. Its commands need a server in developer mode.</summary>
    public bool Developer { get; init; }
    /// <summary>Host and port of the server that test tools reach before any login.</summary>
    public string DevelopmentHost { get; init; } = "localhost:8080";
    /// <summary>The graphics quality, 0 to 2, if the player has not chosen one. Null detects what the machine can do.</summary>
    public int? Quality { get; init; }
    /// <summary>The graphics quality that holds over the stored options, until the player changes them.</summary>
    public int? ForcedQuality { get; init; }
    /// <summary>Where saved pictures go. Null is the user's own pictures folder.</summary>
    public string? PictureFolder { get; init; }
    /// <summary>The master server's whole address. Without one it is built from the player's market and the domain.</summary>
    public string MasterUrl { get; init; } = "";
    /// <summary>The server that the player has named, such as "http://localhost:21640"; empty if the game has started its own.</summary>
    public string NamedServer { get; init; } = "";
    /// <summary>The account that the sign-in on desktops answers with, such as "nefer@example.org". Without one, nobody can sign in.</summary>
    public string SignOnAccount { get; init; } = "";
    public string ServerDomain { get; init; } = "tarvenor.invalid";
    /// <summary>Where bundles lie that were not installed with the program: a folder, or a web address that answers each name with a zip archive.</summary>
    public string RemoteAssetUrl { get; init; } = "";
    /// <summary>Where a player finds a newer version.</summary>
    public string StoreUrl { get; init; } = "";
    /// <summary>Where a player finds help.</summary>
    public string SupportUrl { get; init; } = "";
}
