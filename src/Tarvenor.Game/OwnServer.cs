using Tarvenor.Engine;
using Tarvenor.Frame;
using Tarvenor.Server.Core;

namespace Tarvenor.Game;

/// The game server inside the program. The client reaches it over the network like any other.
sealed class OwnServer : IAsyncDisposable
{
    readonly Task<LocalServer> _server;

    /// Returns as soon as the client knows the address. The server starts beside the first scene, and an early login waits for it.
    public OwnServer(string dataFolder, int pace)
    {
        var options = new ServerOptions { DataFolder = Path.Combine(dataFolder, "world"), Pace = pace };
        var doorstep = Doorstep.Open(options);
        ClientSettings.Current = ClientSettings.Current with { MasterUrl = doorstep.MasterUrl, SupportUrl = doorstep.HelpUrl };
        Device.HostIsLocal = true;
        _server = Task.Run(async () =>
        {
            var server = await LocalServer.StartAsync(options, doorstep);
            server.Failed += static e => EngineLog.Report(e, nameof(LocalServer));
            return server;
        });
    }

    public Task Started => _server;

    public async ValueTask DisposeAsync()
    {
        await Started.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);       // a failure was told already
        if (_server.IsCompletedSuccessfully) await _server.Result.StopAsync();
    }
}
