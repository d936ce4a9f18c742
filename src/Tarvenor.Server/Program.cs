using System.Globalization;
using System.Reflection;
using System.Runtime.InteropServices;
using Tarvenor.Server.Core;
using Tarvenor.Server.Core.Storage;

string? folder = Value("--data");
if (string.IsNullOrEmpty(folder) || args.Contains("--help"))
{
    Print(Console.Out, """
        A game server for one machine.

          --data FOLDER      Where the world is kept. Needed.
          --content FOLDER   The game's built content, which holds the map file. The default is the content of this build.
          --port N           Port on this machine (21640).
          --pace N           All building and training goes N times as fast, 1 to 20.
          --no-tutorial      New players start on their own, without being led through their first steps.
          --listen ADDRESS   Lets other machines in, too. Nothing is encrypted.
          --developer        Accepts developer commands. Not together with --listen. The service "automation" takes
                             its credentials from TARVENOR_AUTOMATION_USER and TARVENOR_AUTOMATION_PASSWORD.
        """);
    return args.Contains("--help") ? 0 : 1;
}
var options = new ServerOptions
{
    DataFolder = folder,
    ContentFolder = Value("--content") ?? OwnContentFolder(),
    Port = Number("--port", ServerOptions.UsualPort),
    Pace = Number("--pace", 1),
    Listen = Value("--listen"),
    Onboarding = !args.Contains("--no-tutorial"),
    Developer = args.Contains("--developer"),
    AutomationUser = Environment.GetEnvironmentVariable("TARVENOR_AUTOMATION_USER"),
    AutomationPassword = Environment.GetEnvironmentVariable("TARVENOR_AUTOMATION_PASSWORD"),
};
if (options is { Developer: true, Listen: not null })
{
    Print(Console.Error, ServerOptions.DeveloperNeedsLoopback);
    return 1;
}
if (options.Listen != null) Print(Console.Error, $"Warning: everybody who reaches {options.Listen} can read what is said, as nothing is encrypted.");

LocalServer server;
try
{
    server = await LocalServer.StartAsync(options);
}
catch (IOException e)
{
    Print(Console.Error, e.Message);
    return 1;
}
server.Failed += failure => Print(Console.Error, failure is StorageException ? failure.Message : failure.ToString());
if (server.RestoreNotice != null) Print(Console.Error, server.RestoreNotice);
Print(Console.Out, $"Master server: {server.MasterUrl}");
using var end = new ManualResetEventSlim();
using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
using var hungUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, End);
end.Wait();
await server.StopAsync();
return 0;

// The disk that is full may hold the log, too: then the server goes on without it.
static void Print(TextWriter output, string text)
{
    try
    {
        output.WriteLine(text);
    }
    catch (Exception e) when (e is IOException or UnauthorizedAccessException)
    {
    }
}

void End(PosixSignalContext signal)
{
    signal.Cancel = true;       // the world is put away first
    end.Set();
}

// A published program has its content beside it; the build tells any other where the content is made.
static string OwnContentFolder()
{
    string beside = Path.Combine(AppContext.BaseDirectory, "content");
    var built = typeof(LocalServer).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().Single(attribute => attribute.Key == "ContentFolder");
    return Directory.Exists(beside) ? beside : built.Value!;
}

string? Value(string name) => Array.IndexOf(args, name) is >= 0 and var at && at + 1 < args.Length ? args[at + 1] : null;
int Number(string name, int usual) => int.TryParse(Value(name), NumberStyles.Integer, CultureInfo.InvariantCulture, out int value) ? value : usual;
