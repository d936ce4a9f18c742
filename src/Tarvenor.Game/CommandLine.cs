/*
 * Turns the arguments of the program into one object that the start code reads. Two tables
 * describe the options, and both Parse and HelpText use them, so a new entry is accepted and
 * documented at once. Each entry holds the name, a placeholder for the value, the help text and
 * the action that stores the value. Values are checked while they are parsed, and an invalid one
 * ends in a FormatException whose message is meant for the user.
 */
using System.Globalization;
using Option = Tarvenor.Server.Core.CommandOption<Tarvenor.Game.CommandLine>;

namespace Tarvenor.Game;

/// <summary>The parsed command line of the program.</summary>
sealed class CommandLine
{
    /// <summary>
    /// An empty placeholder marks an option without a value, whose action ignores its second
    /// argument. The order here is the order in the help text.
    /// </summary>
    static readonly Option[] s_forPlayers =
    [
        new("--no-tutorial", "", "A new player starts on his own, without being led through his first steps.", (c, _) => c.Tutorial = false),
        new("--server", "URL", "Plays on a server that runs already, as http://localhost:21640, instead of starting one.", (c, v) => c.Server = ParseServer(v)),
        new("--data", "FOLDER", "Keeps everything there instead of in your own folder.", (c, v) => c.Data = v),
        new("--quality", "N", "How much is drawn: 0 suits a computer without graphics card, 2 shows all.", (c, v) => c.Quality = Option.Number(v, 0, 2)),
        new("--size", "WxH", "Size of the window, as 1920x1080.", (c, v) => c.Size = ParseSize(v)),
        new("--pace", "N", "Building and training go N times as fast in a new world, 1 to 20.", (c, v) => c.Pace = Option.Number(v, 1, 20)),
        new("--help", "", "Shows this text and ends.", (c, _) => c.Help = true),
    ];

    /// <summary>
    /// Parsed together with the options for players, so a name must not occur in both tables. The
    /// separation matters for the help text.
    /// </summary>
    static readonly Option[] s_forDevelopers =
    [
        new("--developer", "", "F1 opens the cheats, and the game's own server accepts developer commands.", (c, _) => c.Developer = true),
        new("--gallery", "", "Opens the show-room: all parts of the interface, to look at and to try out.", (c, _) => c.Scene = "Gallery"),
        new("--scenes", "", "Names all scenes and ends.", (c, _) => c.ListsScenes = true),
        new("--scene", "NAME", "Opens this scene instead of the game, to look at it alone.", (c, v) => c.Scene = v),
        new("--picture", "FILE", "Opens no window: writes a PNG of the scene and ends. --size sets its size.", (c, v) => c.Picture = v),
        new("--frames", "N", "Frames of 1/60 second before the picture. Usually 60.", (c, v) => c.Frames = Option.Number(v)),
        new("--until", "SCENE", "Ends with success once the player stands there, as in \"city\".", (c, v) => c.Until = v),
        new("--timings", "", "Tells when each step of the start was done.", (c, _) => c.Timings = true),
        new("--headless", "", "Runs without window, picture and sound.", (c, _) => c.Headless = true),
        new("--sign-on", "ACCOUNT", "The test account that the options can link to your city, as nefer@example.org.", (c, v) => c.SignOnAccount = v),
    ];

    /// <summary>
    /// Null means that the game itself starts. Both --gallery and --scene set it.
    /// </summary>
    public string? Scene { get; private set; }
    public string? Picture { get; private set; }
    /// <summary>
    /// The default of 60 frames at 1/60 second lets one second pass before the picture.
    /// </summary>
    public int Frames { get; private set; } = 60;
    public (int Width, int Height)? Size { get; private set; }
    /// <summary>
    /// Null selects the folder of the device.
    /// </summary>
    public string? Data { get; private set; }
    public string? Until { get; private set; }
    /// <summary>
    /// Null means that nothing was chosen, which differs from 0, the lowest level.
    /// </summary>
    public int? Quality { get; private set; }
    public int Pace { get; private set; } = 1;
    /// <summary>
    /// Null lets the game start a server of its own, unless a single scene is opened.
    /// </summary>
    public Uri? Server { get; private set; }
    public string SignOnAccount { get; private set; } = "";
    public bool Developer { get; private set; }
    /// <summary>Runs without a window, graphics and sound.</summary>
    public bool Headless { get; private set; }
    public bool Timings { get; private set; }
    /// <summary>Always false together with `--until`, because the tutorial would delay reaching the target.</summary>
    public bool Tutorial { get => field && Until == null; private set; } = true;
    public bool Help { get; private set; }
    public bool ListsScenes { get; private set; }

    /// <summary>
    /// Put together at each call. It names the default folder of the device, even if --data is
    /// given.
    /// </summary>
    public static string HelpText =>
        $"""
        Tarvenor. Without options the game starts. F11 switches to the full screen and back.
        Your city and your settings are kept in {Device.DataFolder}.

        To play:
        {Option.Describe(s_forPlayers)}

        To develop and to test:
        {Option.Describe(s_forDevelopers)}
        """;

    /// <summary>Throws a `FormatException` with a message for the user if an argument is invalid.</summary>
    public static CommandLine Parse(IReadOnlyList<string> arguments) => Option.Parse(new(), [.. s_forPlayers, .. s_forDevelopers], arguments);

    /// <summary>
    /// The check of the scheme is needed because a host name with a port but without http in front
    /// also counts as an absolute address, with the host name as its scheme.
    /// </summary>
    static Uri ParseServer(string text) => Uri.TryCreate(text, UriKind.Absolute, out var url) && url.Scheme is "http" or "https"
        ? url
        : throw new FormatException($"\"{text}\" is not the address of a server. Write it as http://localhost:21640.");

    /// <summary>
    /// Needs exactly two parts around a small x: 1920x1080 gives (1920, 1080), while 1920X1080 is a
    /// single part and 1x2x3 has three, so both are refused.
    /// </summary>
    static (int, int) ParseSize(string text) =>
        text.Split('x') is [var w, var h] && IsLength(w, out int width) && IsLength(h, out int height)
            ? (width, height)
            : throw new FormatException($"\"{text}\" is no size. Write it as 1920x1080.");

    /// <summary>
    /// NumberStyles.None accepts digits alone, so signs, blanks and separators fail. The range
    /// excludes 0 and ends with 8192.
    /// </summary>
    static bool IsLength(string text, out int length) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out length) && length is > 0 and <= 8192;
}
