using Tarvenor.Engine;
using Tarvenor.Frame;
using Tarvenor.Server.Core;
using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Game;

/// The game server inside the program. The client reaches it over the network like any other.
sealed class OwnServer : IAsyncDisposable
{
    readonly Task<LocalServer> _server;

    /// Returns as soon as the client knows the address. The server starts beside the first scene, and an early login waits for it.
    public OwnServer(string dataFolder, CommandLine line) => _server = Start(new()
    {
        DataFolder = Path.Combine(dataFolder, "world"),
        ContentFolder = ContentFolder.Path,
        Pace = line.Pace,
        Developer = line.Developer,
        Onboarding = line.Tutorial,
    });

    /// Fails with whatever kept the server from starting, also the lack of a port.
    public Task Started => _server;

    public async ValueTask DisposeAsync()
    {
        await Started.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);       // a failure was told already
        if (_server.IsCompletedSuccessfully) await _server.Result.StopAsync();
    }

    static async Task<LocalServer> Start(ServerOptions options)
    {
        var doorstep = Doorstep.Open(options);
        ClientSettings.Current = ClientSettings.Current with
        {
            MasterUrl = doorstep.MasterUrl,
            SupportUrl = doorstep.HelpUrl,
            RemoteAssetUrl = doorstep.BundleUrl,
        };
        Device.HostIsLocal = true;
        var server = await Task.Run(() => LocalServer.StartAsync(options, doorstep)).ConfigureAwait(false);
        server.Failed += Log;
        if (server.RestoreNotice != null) Console.Error.WriteLine(server.RestoreNotice);
        return server;
    }

    /// Trouble with the disk is no fault of the program: its message says all, without a stack trace.
    static void Log(Exception failure)
    {
        if (failure is StorageException) EngineLog.Write(LogLevel.Warning, nameof(LocalServer), "{0}", failure.Message);
        else EngineLog.Report(failure, nameof(LocalServer));
    }
}
