using Tarvenor.Frame;
using Tarvenor.Server.Core;
using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Game;

/// <summary>The game server inside the program. The client connects to it over the network like to any other server.</summary>
sealed class OwnServer : IAsyncDisposable
{
    readonly Task<LocalServer> _server;

    /// <summary>Returns as soon as the server's address is known. The server starts in parallel to the first scene, and an early login waits for it.</summary>
    public OwnServer(string dataFolder, CommandLine line) => _server = Start(new()
    {
        DataFolder = Path.Combine(dataFolder, "world"),
        ContentFolder = ContentFolder.Path,
        Pace = line.Pace,
        Developer = line.Developer,
        Onboarding = line.Tutorial,
    });

    /// <summary>Fails with the exception that prevented the server's start.</summary>
    public Task Started => _server;

    public async ValueTask DisposeAsync()
    {
        await Started.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);       // the error has been reported already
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
        if (server.RestoreNotice != null) EngineLog.Print(server.RestoreNotice);
        return server;
    }

    /// <summary>Disk errors are not caused by the program, so only their message is printed, without a stack trace.</summary>
    static void Log(Exception failure)
    {
        if (failure is StorageException) EngineLog.Write(LogLevel.Warning, nameof(LocalServer), "{0}", failure.Message);
        else EngineLog.Report(failure, nameof(LocalServer));
    }
}
