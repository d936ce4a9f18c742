/*
 * Runs the server from the command line until a signal asks it to stop. The arguments are parsed
 * first, then completed with the content folder and the environment's automation credentials, and
 * only then does the server start. The main thread waits for an event that the signal handler
 * sets, and stops the server afterwards. Exit code 0 means help or a normal stop, 1 a missing data
 * folder, a refused combination or a failed start, and 2 unreadable arguments.
 */
using System.Reflection;
using System.Runtime.InteropServices;
using Tarvenor.Server;
using Tarvenor.Server.Core;
using Tarvenor.Server.Core.Storage;

CommandLine line;
try
{
    line = CommandLine.Parse(args);
}
catch (FormatException e)
{
    Print(Console.Error, e.Message);
    return 2;
}
if (line.Help || line.Options.DataFolder == "")
{
    Print(Console.Out, CommandLine.HelpText);
    return line.Help ? 0 : 1;
}
// An unset variable gives null, and AutomationLogin then admits nobody.
var options = line.Options with
{
    ContentFolder = line.Options.ContentFolder ?? OwnContentFolder(),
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
// Declared before the registrations because disposal runs in reverse: the handlers are gone before
// the event that they set.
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
    // Evaluated even if the folder beside the program exists, so the build must write exactly one
    // "ContentFolder" attribute.
    var built = typeof(LocalServer).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().Single(attribute => attribute.Key == "ContentFolder");
    return Directory.Exists(beside) ? beside : built.Value!;
}
