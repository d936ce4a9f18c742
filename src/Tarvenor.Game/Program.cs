/*
 * Starts the program: it reads the command line, answers the options that just print something,
 * prepares settings and data folder, and runs the app. Without --scene or --gallery it plays the
 * game, with its own server or the one that was named; otherwise it opens one scene with sample
 * data and no server. The order matters, because later steps read the settings and the folder that
 * earlier ones chose. Prepare works in parallel to the start, and HasArrived lets the app check
 * whether it may end.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Options;
using Tarvenor.Frame.SceneSwitches;
using Tarvenor.Gallery;
using Tarvenor.Gallery.Samples;
using Tarvenor.Game;
using Tarvenor.Injection;
using Tarvenor.Server.StaticData;
using Tarvenor.Services.Logging;
using Tarvenor.Services.Logging.Sinks;

CommandLine line;
try
{
    line = CommandLine.Parse(args);
}
catch (FormatException e)
{
    EngineLog.Print(e.Message);
    // Separates invalid arguments from the 1 that Print returns when its output fails.
    return 2;
}

if (line.Help) return Print(CommandLine.HelpText);

if (line.ListsScenes)
{
    // The names of the scenes are known once their assemblies are registered.
    foreach (var assembly in GameAssemblies.All) App.Register(assembly);
    return Print(string.Join('\n', Scenes.Names.Order(StringComparer.OrdinalIgnoreCase)));
}

if (line.Quality is { } quality) Quality.Level = quality;
bool playsTheGame = line.Scene == null;
string data = line.Data ?? Device.DataFolder;
// Runs before the folder is used, because each named server gets a folder of its own. It also
// stores the server's addresses in the settings, which the next statement keeps by copying them.
if (line.Server != null) data = SharedServer.Use(line.Server, data);
ClientSettings.Current = ClientSettings.Current with
{
    Developer = line.Developer,
    ForcedQuality = line.Quality,
    SignOnAccount = line.SignOnAccount,
    PictureFolder = line.Data == null ? null : Path.GetFullPath(Path.Combine(line.Data, "pictures")),
};
// Comes before the own server starts, so the access to the folder is restricted before the world
// is stored in it.
if (playsTheGame) PrivateDataFolder.Prepare(data);
if (playsTheGame) WarmUp.FromLastRun(data);
// Disposed when App.Run has returned, which stops the server after the game. The constructor
// already puts the server's addresses into the settings, so the code below can read them.
await using var server = playsTheGame && line.Server == null ? new OwnServer(data, line) : null;
if (playsTheGame) BuiltIn.ReadAhead();
else
{
    App.Post(static () => CoreLogger.AddHandler(new CoreLoggerVexelHandler(EngineLog.Handler)));
    App.Post(AssetBundleHelper.LoadAllNow);        // otherwise no pictures and models would be available
    SampleWorld.Definitions = () => StaticDataBuilder.Build(new(line.Pace));
}
if (line.Picture != null) ClientSettings.Current = ClientSettings.Current with { Quality = QualityDetection.Q_HIGH };      // the rendering time is irrelevant
var timings = line.Timings ? new StartTimings() : null;
// Prepare already starts while these options are put together. HasArrived is also passed for
// --timings alone, where it does not end the program and has no time limit; with --until the limit
// is one minute.
return App.Run(new()
{
    Title = "Tarvenor",
    Icon = Path.Combine(ContentFolder.Path, GameConfig.WINDOW_ICON),
    FirstScene = line.Scene ?? GameConfig.SCENE_MAIN_UI,
    Assemblies = playsTheGame ? GameAssemblies.Game : GameAssemblies.All,
    DataFolder = data,
    Size = line.Size,
    Headless = line.Headless,
    Picture = line.Picture,
    PictureFrames = line.Frames,
    Needed = Prepare(),
    Until = line.Until == null && timings == null ? null : HasArrived,
    UntilAtMost = line.Until == null ? TimeSpan.MaxValue : TimeSpan.FromMinutes(1),
});

/// <summary>Returns the exit code. The output may be closed, or its disk full.</summary>
static int Print(string text)
{
    try
    {
        Console.WriteLine(text);
        return 0;
    }
    catch (Exception e) when (e is IOException or UnauthorizedAccessException)
    {
        EngineLog.Print($"The text cannot be written: {e.Message}");
        return 1;
    }
}

/// <summary>Runs slow preparations that need neither a window nor a scene.</summary>
async Task Prepare()
{
    if (!playsTheGame) return;
    // Comes before the slow work, so a second game with the same folder fails early.
    if (line.Server != null) SharedServer.KeepSecondGameOut(data);
    // Started before the wait for the server and awaited after it, so both run side by side.
    var warm = WarmUp.Injection();
    _ = Task.Run(() => WarmUp.Http(ClientSettings.Current.SupportUrl));
    if (server != null)
    {
        // Passes on the exception if the server could not start.
        await server.Started;
        if (timings != null) StartTimings.Note("own server");
    }
    await warm;
    _ = WarmUp.Screens();
}

bool HasArrived()
{
    // Has to run at each call, even without a target scene, because the timings are taken here.
    timings?.Look();
    // Until the root context exists, the left side is null and cannot equal the target.
    return line.Until != null && Context.Root?.Binder.Get<ApplicationModel>().CurrentSceneName == line.Until;
}
