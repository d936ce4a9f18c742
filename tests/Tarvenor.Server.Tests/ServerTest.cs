using Tarvenor.Rules;
using Tarvenor.Server.Core;
using Tarvenor.Server.Core.Clocks;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Tests;

/// <summary>Base class for tests with a running server and one player.</summary>
public abstract class ServerTest : IAsyncLifetime
{
    protected const double START = 1_800_000_000;

    protected string Folder { get; } = Directory.CreateTempSubdirectory("tarvenor-world-").FullName;
    protected ManualClock Clock { get; private set; } = new(START);
    protected LocalServer Server { get; private set; } = null!;
    protected PlainPlayer Player { get; private set; } = null!;
    protected List<Exception> Failures { get; } = [];

    public virtual async ValueTask InitializeAsync() => await Start();

    protected virtual ServerOptions Configure(ServerOptions options) => options;

    protected async Task Start()
    {
        Server = await LocalServer.StartAsync(Configure(new() { DataFolder = Folder, Port = 0, Clock = Clock, Seed = 1, HostileBots = false }));
        Server.Failed += Failures.Add;
        Player = new(Server.Url);
    }

    protected Task<Resp.DynamicStartupData> State() => Player.Ask<Resp.DynamicStartupData>("load/current");

    /// <summary>Returns the player's amount at the time of the state.</summary>
    protected static double Amount(Resp.DynamicStartupData state, string resource)
    {
        var r = state.resource.Single(r => r.resourceName == $"ResourceName_{resource}");
        return Math.Round(new ResourceStock(r.amount, r.lastModificationTimestamp, r.autoAddPerSecond, r.autoSubPerSecond, r.maxAmount, r.safeAmount).At(
            state.serverTime), 3);
    }

    /// <summary>Changes the world directly.</summary>
    protected Task Change(Action<World> change) => Server.Run(world =>
    {
        change(world);
        return true;
    });

    /// <summary>Sends an attack that players can only start as a rally, without the other participants and the waiting time.</summary>
    protected Task AttackAlone(long player, Req.March order) => Server.Step(push =>
        Server.Get<MarchOrders>().Send(player, Shr.MarchType.MarchType_RALLY_ATTACK, order, push));

    /// <summary>Stops the server without closing its connections, as in a crash, and starts it again with the same file.</summary>
    protected async Task Restart(int hoursLater = 0)
    {
        await Server.DisposeAsync();
        Clock = new(Clock.Exact + hoursLater * 3600);
        await Start();
    }

    public virtual async ValueTask DisposeAsync()
    {
        Player.Dispose();
        await Server.DisposeAsync();
        Directory.Delete(Folder, recursive: true);
        Assert.Empty(Failures);
        GC.SuppressFinalize(this);
    }
}
