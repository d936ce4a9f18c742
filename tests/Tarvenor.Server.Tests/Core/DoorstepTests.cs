/*
 * Tests the doorstep, which holds a port before the server runs. A client can connect to it at
 * once, and its request stays open until the started server takes over the doorstep and answers.
 */
using Tarvenor.Server.Core;

namespace Tarvenor.Server.Tests.Core;

public sealed class DoorstepTests : IDisposable
{
    readonly ServerOptions _options = new() { DataFolder = Directory.CreateTempSubdirectory("tarvenor-doorstep-").FullName, Port = 0 };

    public void Dispose() => Directory.Delete(_options.DataFolder, recursive: true);

    [Fact]
    public async Task Who_comes_before_the_server_is_answered_when_it_is_there()
    {
        var doorstep = Doorstep.Open(_options);
        using var player = new PlainPlayer(doorstep.Url);
        var login = player.LogIn();
        // The timeout ends only this wait, not the login itself, so the same request can be
        // awaited again below.
        await Assert.ThrowsAsync<TimeoutException>(() => login.WaitAsync(TimeSpan.FromMilliseconds(200), TestContext.Current.CancellationToken));
        await using var server = await LocalServer.StartAsync(_options, doorstep);
        Assert.Equal(0, await login);
    }

    [Fact]
    public void A_port_that_is_taken_is_replaced()
    {
        using var first = Doorstep.Open(_options);
        // The first has picked a free port, as its option is 0. Asking for that same port forces
        // the second to move to another.
        using var second = Doorstep.Open(_options with { Port = first.Port });
        Assert.NotEqual(first.Port, second.Port);
    }
}
