using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using Tarvenor.Server.Core.Clocks;
using Tarvenor.Server.Core.Doors;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Storage;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Developer;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Chats;
using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Server.Core;

/// <summary>A game server for the players of one machine. It uses the same protocol as any other game server.</summary>
public sealed class LocalServer : IAsyncDisposable
{
    const int MOST_UNHEARD = 100;

    static readonly TimeSpan s_longestSilence = TimeSpan.FromSeconds(40);

    readonly Doorstep _doorstep;
    readonly CancellationTokenSource _stop = new();
    readonly World _world;
    readonly WorldLoop _loop;
    readonly Sessions _sessions = new();
    readonly ServiceTable _services;
    readonly PushDoor _push;
    readonly ChatDoor _chat;
    readonly WebApplication _app;
    readonly Task _caughtUp;
    readonly List<Exception> _unheard = [];
    Action<Exception>? _failed;

    LocalServer(ServerOptions options, Doorstep doorstep)
    {
        if (options is { Developer: true, Listen: not null }) throw new ArgumentException(ServerOptions.DeveloperNeedsLoopback, nameof(options));
        _doorstep = doorstep;
        _world = new(options, options.Clock ?? new SystemClock());
        if (_world.WasRestored)
            RestoreNotice = $"The world was damaged and has been restored as it was at {DateTimeOffset.FromUnixTimeSeconds(_world.Meta.RestoredFrom):u}. "
                + $"The damaged files are kept in {Path.GetFullPath(options.DataFolder)}.";
        _services = new(_world, _sessions, options, doorstep);
        _services.Get<MapGround>().Failed += Log;
        var followUps = _services.Get<FollowUps>();
        _loop = new(_world, _services.Run, followUps.Run, _sessions, Log);
        var newPlayer = _services.Get<NewPlayer>();
        _caughtUp = Task.WhenAll(_loop.Start(_ => newPlayer.MakeUp()), _loop.Run(followUps.RunForAll));
        // Clients send no heartbeat while a manual clock stands still, and that may take any time on a busy machine.
        var longestSilence = _world.Clock is ManualClock ? Timeout.InfiniteTimeSpan : s_longestSilence;
        _push = new(_sessions, longestSilence, _stop.Token);
        _chat = new(_loop, _services.Get<ChatRoom>(), _services.Get<ChatTokens>(), Log, longestSilence, _stop.Token);
        Developer = new(_loop, _services);
        _app = Build(options);
    }

    public int Port => _doorstep.Port;
    public string Url => _doorstep.Url;
    public string MasterUrl => _doorstep.MasterUrl;

    public DeveloperConsole Developer { get; }

    /// <summary>Raised on the world's thread with the address of a request that was only acknowledged because no handler exists.</summary>
    public event Action<string> UnknownMethodCalled
    {
        add => _services.UnknownMethodCalled += value;
        remove => _services.UnknownMethodCalled -= value;
    }

    /// <summary>Lets tests intercept requests. A result of true means that the request has been handled.</summary>
    internal Func<HttpContext, Task<bool>>? Disturb { get; set; }

    /// <summary>The open sockets with the number of frames received and sent, from which tests can see whether frames are still in transit.</summary>
    internal IEnumerable<(int Received, int Sent)> Lines => _push.Lines.Concat(_chat.Lines);

    /// <summary>A message for the player if this start found the world damaged and opened a backup; otherwise null.</summary>
    public string? RestoreNotice { get; }

    /// <summary>Raised with internal errors, of which players only learn that there was one. The first listener also receives errors from the start.</summary>
    public event Action<Exception> Failed
    {
        add
        {
            lock (_unheard)
            {
                _failed += value;
                _unheard.ForEach(value);
                _unheard.Clear();
            }
        }
        remove
        {
            lock (_unheard) _failed -= value;
        }
    }

    public static Task<LocalServer> StartAsync(ServerOptions options) => StartAsync(options, Doorstep.Open(options));

    /// <param name="doorstep">The server takes ownership of it, even if it fails to start.</param>
    public static async Task<LocalServer> StartAsync(ServerOptions options, Doorstep doorstep)
    {
        LocalServer? server = null;
        try
        {
            server = new(options, doorstep);
            await server._app.StartAsync();
            await server._caughtUp;
            return server;
        }
        catch (Exception e)
        {
            if (server != null) await server.DisposeAsync();
            doorstep.Dispose();
            if (e is not IOException && server is { _caughtUp.IsFaulted: true })
                throw new StorageException(ServerTexts.OfSystem.Fill("unplayable", options.DataFolder, e.Message), e);
            throw;
        }
    }

    /// <summary>Returns a book or service of the world. Use it only inside a step.</summary>
    internal T Get<T>() => _services.Get<T>();

    /// <summary>Aborts all chat connections, like a network failure.</summary>
    internal void CutChat() => _chat.Cut();

    /// <summary>Ends all sessions, so that every client has to log in again.</summary>
    internal void EndAllSessions() => _sessions.CloseAll();

    /// <summary>Runs a function as a step on the world's thread, for tests and tools.</summary>
    internal Task<T> Run<T>(Func<World, T> step) => _loop.Run(_ => step(_world));

    /// <summary>Runs a step whose pushes are sent to the clients.</summary>
    internal Task Step(Action<PushQueue> step) => _loop.Run(step);

    public async Task StopAsync()
    {
        await _stop.CancelAsync();
        await _app.StopAsync();
        _loop.Dispose();
        try
        {
            _world.BackUp();
        }
        catch (StorageException e)
        {
            Log(e);         // the world itself is saved, and the earlier backups stay
        }
        finally
        {
            _world.Dispose();
        }
    }

    public async ValueTask DisposeAsync()
    {
        await _stop.CancelAsync();
        await _app.DisposeAsync();
        _loop.Dispose();
        _world.Dispose();
    }

    WebApplication Build(ServerOptions options)
    {
        // Other builders read settings from the current folder and the environment, and watch the folder for changes.
        var builder = WebApplication.CreateEmptyBuilder(new());
        builder.Services.AddRoutingCore();
        builder.Services.AddSingleton<IHostLifetime, QuietLifetime>();
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = DoorGuard.LargestBody;
            foreach (var socket in _doorstep.Sockets) kestrel.Listen(socket.LocalEndPoint!);
        });
        builder.WebHost.UseSockets(transport => transport.CreateBoundListenSocket = end => _doorstep.Sockets.First(socket => end.Equals(socket.LocalEndPoint)));
        var app = builder.Build();
        var writer = new AnswerWriter(_world.Clock);
        var master = new MasterDoor(_loop, _services.Get<AccountBook>(), _services.Get<LinkBook>(), writer, Url, options.Listen, Log);
        var game = new GameDoor(_loop, _services, _sessions, writer, Log);
        var faults = _services.Get<PlannedFaults>();

        app.Use(next => http => new DoorGuard(options.Listen).Pass(http, next));
        app.Use(next => async http =>
        {
            if (await faults.Apply(http, _stop.Token)) return;
            if (Disturb == null || !await Disturb(http)) await next(http);
        });
        app.UseWebSockets();
        foreach (string start in new[] { "/master", "" })       // clients omit the path when they build a local master's address themselves
        {
            app.MapPost($"{start}/direct-play", (RequestDelegate)master.DirectPlay);
            app.MapPost($"{start}/play", (RequestDelegate)master.Play);
        }
        app.MapPost("/master/support/link", (RequestDelegate)master.SupportLink);
        app.MapGet(HelpDoor.HELP_PATH, (RequestDelegate)HelpDoor.ShowHelp);
        app.MapGet(HelpDoor.PRIVACY_PATH, (RequestDelegate)HelpDoor.ShowPrivacy);
        app.MapGet(BundleDoor.ROUTE, (RequestDelegate)new BundleDoor(options.ContentFolder).Send);
        app.Map(PushDoor.Path, (RequestDelegate)_push.Open);
        app.Map(ChatDoor.PATH, (RequestDelegate)_chat.Open);
        app.MapPost("/{**path}", (RequestDelegate)game.Answer);
        return app;
    }

    void Log(Exception exception)
    {
        lock (_unheard)
        {
            if (_failed != null) _failed(exception);
            else if (_unheard.Count < MOST_UNHEARD) _unheard.Add(exception);
        }
    }
}
