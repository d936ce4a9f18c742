using Tarvenor.Engine;
using Tarvenor.Frame;
using Tarvenor.Server.Core;

namespace Tarvenor.Game;

/// The game server inside the program. The client reaches it over the network like any other.
sealed class OwnServer : IAsyncDisposable
{
    readonly Task<LocalServer> _server;

    OwnServer(Task<LocalServer> server) => _server = server;

    /// Returns at once; the server is there when `Ready` ends.
    public static OwnServer Start(string dataFolder, int pace) =>
        new(Task.Run(() => LocalServer.StartAsync(new() { DataFolder = Path.Combine(dataFolder, "world"), Pace = pace })));

    public async Task Ready()
    {
        var server = await _server;
        server.Failed += static e => EngineLog.Report(e, nameof(LocalServer));
        ClientSettings.Current = ClientSettings.Current with { MasterUrl = server.MasterUrl, SupportUrl = server.HelpUrl };
        Device.HostIsLocal = true;
    }

    public async ValueTask DisposeAsync()
    {
        if (_server.IsCompletedSuccessfully) await _server.Result.StopAsync();
    }
}
