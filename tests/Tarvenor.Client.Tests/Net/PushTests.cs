using Tarvenor.Frame.Application;
using Tarvenor.Frame.Gateways;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.Logouts;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.Services;
using Tarvenor.Frame.StartupData;
using Tarvenor.Injection;
using Tarvenor.Model.Chats;
using Tarvenor.Net;
using Tarvenor.Net.Push;

namespace Tarvenor.Client.Tests.Net;

public sealed class PushTests : IDisposable
{
    const string PROTO = "com.quillmare.tarvenor.proto.response.";

    readonly NetRig _net = new();
    readonly TestGroupService _service = new();
    readonly LoginService _login = new();
    readonly NotificationConnectionManager _push;
    readonly ApplicationModel _application;
    int _attempts;

    sealed class LoginService : TvService, ILoginService
    {
        public override string ServiceName => "login";
        public override IReadOnlyList<Type> AssociatedResponses => [];
        protected override void HandleResponse(object? response, ServerActionType actionType, Headers? headers, string url) { }
        public List<string> Logins { get; } = [];
        public Promise<Resp.Login> Register(string mail, string password) => throw new NotSupportedException();
        public Promise<Resp.Login> Login(string userName, string password)
        {
            // The returned promise is left unresolved, so the login does not complete, and each
            // further attempt shows up as another entry.
            Logins.Add(userName);
            return new();
        }
    }

    /// <summary>The startup data, which is requested with each connection, is irrelevant for these tests.</summary>
    sealed class NoStartupData : IStartupDataService
    {
        public Promise<Resp.CurrentStartupHash> Hash() => new();
        public Promise<Resp.StaticStartupDataWithHash> Static() => new();
        public Promise<Resp.DynamicStartupData> Current() => new();
        public void Renew() { }
    }

    sealed class NoChat : IChatConnectionManager
    {
        public void CreateConnection() { }
        public void CloseConnection(bool force) { }
        public void RequestToken() { }
        public void Reset() { }
        public void Destroy() { }
    }

    public PushTests()
    {
        _net.Binder.Inject(_service);
        _net.Binder.Single<ApplicationModel>();
        _net.Binder.Single<IStartupDataService, NoStartupData>();
        _net.Binder.Single<IChatConnectionManager, NoChat>();
        _net.Binder.Single<NotificationConnectionManager>();
        _net.Binder.Value<ILoginService>(_login);
        _net.Binder.Single<SessionEnd>();
        _net.Binder.Single<SilentLogin>();
        _net.Binder.Value<CreateWebSocket>(url =>
        {
            // Counted before the socket is created, so attempts that the server refuses count as
            // well.
            _attempts++;
            return new QuickwireWebSocket(url);
        });
        _application = _net.Binder.Get<ApplicationModel>();
        var login = _net.Binder.Get<LoginModel>();
        (login.HostName, login.UserName) = ($"localhost:{_net.Server.Port}", "me");
        // The handshake is expected to carry "SESSION=ab" alone, without the path attribute.
        login.Initialize("SESSION=ab; Path=/", "");
        _push = _net.Binder.Get<NotificationConnectionManager>();
    }

    public void Dispose() => _net.Dispose();

    /// <summary>Stops game time, so that the game's time-outs do not depend on the network's speed.</summary>
    void Await(Func<bool> done) => _net.StepUntil(done, dt: 0);

    PushSocket Accept()
    {
        PushSocket? socket = null;
        // TryTake removes the socket, so the next Accept gets the next connection, and an empty
        // collection at the end of a test means that no further one came.
        Await(() => _net.Server.Sockets.TryTake(out socket));
        return socket!;
    }

    /// <summary>
    /// Takes the oldest message and writes it on one line: line feeds become "|" and the closing
    /// zero byte goes, so a heartbeat reads "|". With the default dt of 0 no game time passes; a
    /// test that waits for heartbeats has to pass a larger one.
    /// </summary>
    string Next(PushSocket socket, float dt = 0)
    {
        string? text = null;
        _net.StepUntil(() => socket.Received.TryDequeue(out text), dt);
        return text!.Replace('\n', '|').TrimEnd('\0');
    }

    /// <summary>
    /// Plays the server's part of the handshake in its fixed order: CONNECT, CONNECTED, SUBSCRIBE.
    /// It returns after the client has noted the connection, so a test can push at once.
    /// </summary>
    PushSocket Connect()
    {
        var socket = Accept();
        Assert.Equal("CONNECT|accept-version:1.1|heart-beat:10000,10000||", Next(socket));
        socket.Send("CONNECTED|version:1.1|heart-beat:10000,10000");
        Assert.Equal("SUBSCRIBE|id:0|destination:/user/queue/tarvenor/notification||", Next(socket));
        Await(() => _application.IsSTOMPConnected);
        return socket;
    }

    /// <summary>
    /// Sends one list with an entry per name. "a" saves group a, "-b" deletes group b, and "?"
    /// carries data that cannot be read as groups. The counter is the number by which the client
    /// orders the lists.
    /// </summary>
    static void Push(PushSocket socket, int counter, params string[] names)
    {
        var list = new Resp.NotificationList();
        foreach (string name in names)
        {
            bool isGone = name.StartsWith('-'), isBroken = name == "?";
            list.notification.Add(new()
            {
                type = PROTO + "CohortiaTestGroups",
                data = isBroken ? [0x0A, 0x7F] : TestGroupService.Groups(name.TrimStart('-')),
                actionType = isGone ? Shr.ActionType.ActionType_DELETE : Shr.ActionType.ActionType_SAVE,
            });
        }
        // The length is counted in bytes and sent along, because a binary body may itself contain
        // the zero byte that ends a frame.
        byte[] body = list.ToBytes();
        socket.Send($"MESSAGE|subscription:0|_msg_type_name_:{PROTO}NotificationList|message-counter:{counter}|content-length:{body.Length}", body);
    }

    [Fact]
    public void Pushes_reach_their_service_in_the_order_of_their_numbers()
    {
        _push.RecreateStompConnection(false);
        _push.RecreateStompConnection(false);           // a single attempt is sufficient
        var socket = Connect();
        // Just one request reached the server, although the connection was asked for twice.
        Assert.Equal("SESSION=ab", Assert.Single(_net.Server.Requests).Headers["Cookie"]);
        // Within a list the deletion is handled before the saving, so b is logged before a. The
        // unreadable entry is skipped without harm to its neighbours.
        Push(socket, 1, "a", "?", "-b");
        // Number 3 arrives before number 2 and has to wait for it, so d is logged after c.
        Push(socket, 3, "d");
        Push(socket, 2, "c");
        Await(() => _service.Log.Count == 4);
        Assert.Equal(["DELETE b pushed", "SAVE a pushed", "SAVE c pushed", "SAVE d pushed"], _service.Log);
    }

    [Fact]
    public void Lost_push_leads_to_a_reload_and_a_new_count()
    {
        int reloads = 0;
        _net.Binder.Get<GatewayDataOutOfSyncSignal>().AddListener(() => reloads++);
        _push.CreateStompConnection();
        var socket = Connect();
        Push(socket, 1, "1");
        Push(socket, 3, "held");
        // The error travels behind push 3. Once it is reported, push 3 has arrived too and is
        // being held back because number 2 is missing.
        socket.Send("ERROR|message:over");
        bool isOver = false;
        _net.Binder.Get<GatewayRequestFailedSignal>().AddListener(_ => isOver = true);
        Await(() => isOver && _service.Log.Count == 1);
        // The seconds are dispatched by hand. The first four bring no reload, the fifth brings the
        // first one, and each later second another: 1, 2 and 3 after seconds 5, 6 and 7.
        for (int second = 1; second <= 7; second++)
        {
            _net.Binder.Get<OneSecondPassedSignal>().Dispatch();
            Assert.Equal(Math.Max(0, second - 4), reloads);
        }
        // A completed login starts a new count at whatever number comes first, here 9. The held
        // push is dropped, as the reloaded data makes it obsolete; it is missing from the final
        // log.
        _net.Binder.Get<LoginCompletedSignal>().Dispatch();
        Push(socket, 9, "9");
        Push(socket, 10, "10");
        Await(() => _service.Log.Count == 3);
        Assert.Equal(["SAVE 1 pushed", "SAVE 9 pushed", "SAVE 10 pushed"], _service.Log);
    }

    [Fact]
    public void Pushes_wait_while_they_are_paused()
    {
        _push.CreateStompConnection();
        var socket = Connect();
        _push.PauseIncomingNotifications();
        for (int i = 1; i <= 3; i++) Push(socket, i, $"{i}");
        socket.Send("ERROR|message:over");              // sent after the others
        string? error = null;
        _net.Binder.Get<GatewayRequestFailedSignal>().AddListener(failed => error = failed.Error);
        // The error gets through in spite of the pause. As it was sent last, the three pushes must
        // have arrived by now, so the empty log proves that they are held and not merely late.
        Await(() => error == "over");
        Assert.Empty(_service.Log);
        _push.ResumeIncomingNotifications();
        Await(() => _service.Log.Count == 3);
        Assert.Equal(["SAVE 1 pushed", "SAVE 2 pushed", "SAVE 3 pushed"], _service.Log);
    }

    [Fact]
    public void Dropped_connection_comes_back_and_counts_anew()
    {
        int reloads = 0;
        _net.Binder.Get<GatewayDataOutOfSyncSignal>().AddListener(() => reloads++);
        _push.CreateStompConnection();
        var socket = Connect();
        for (int i = 1; i <= 5; i++) Push(socket, i, $"{i}");
        Await(() => _service.Log.Count == 5);
        socket.Close(1000);
        Await(() => !_application.IsSTOMPConnected);
        // Game time stood still until the drop was noticed, so this measures the whole delay
        // before the second attempt, about 3 seconds.
        Assert.InRange(_net.PassUntil(() => _attempts == 2), 2.9, 3.1);
        socket = Connect();
        // The numbers start at 1 again. If the old count of 5 were kept, these pushes would look
        // outdated and the log would not reach 10 entries.
        for (int i = 1; i <= 5; i++) Push(socket, i, $"{i}");
        Await(() => _service.Log.Count == 10);
        Assert.Equal(0, reloads);
    }

    [Theory]
    [InlineData(1008)]
    [InlineData(302)]
    public void Session_that_is_over_leads_to_one_new_login(int code)
    {
        // Here the server answers the handshake with a redirect, so there is no socket to accept
        // and Connect is left out below.
        if (code == 302) _net.Server.RefuseSocket = response => response.Redirect("/login?again");
        _push.CreateStompConnection();
        if (code != 302) Connect().Close(code);
        Await(() => _login.Logins.Count > 0);
        _net.Step(100, dt: 0.1f);
        Assert.Equal(["me"], _login.Logins);
        Assert.Single(_net.Server.Requests);
    }

    [Fact]
    public void Fourth_drop_in_a_row_is_the_last()
    {
        var given = new List<GiveUpState>();
        _net.Binder.Get<ReconnectGiveupSignal>().AddListener(given.Add);
        // The signal reports the state in which the client gave up, so the status has to be set
        // before the connection fails.
        _application.ApplicationStatus = ApplicationModel.ApplicationStatusType.InGame;
        _net.Server.RefuseSocket = response => response.StatusCode = 503;
        _push.CreateStompConnection();
        // The retries wait for game time, hence StepUntil with its normal step instead of Await.
        _net.StepUntil(() => given.Count > 0);
        _net.Step(100, dt: 0.1f);
        Assert.Equal([GiveUpState.InGame], given);
        // The first attempt and three retries make 4 requests; the ten seconds before this line
        // would have shown a fifth.
        Assert.Equal(4, _net.Server.Requests.Count);
    }

    [Fact]
    public void Silent_server_is_asked_again_on_a_new_connection()
    {
        _push.CreateStompConnection();
        var socket = Accept();
        Assert.StartsWith("CONNECT|", Next(socket));
        // The server leaves CONNECT unanswered. Passing game time lets the client give up on this
        // socket and open a second one.
        _net.PassUntil(() => _attempts == 2);
        socket = Connect();

        // Now the server falls silent after a complete handshake. The client sends three
        // heartbeats of its own, then takes leave and starts over with CONNECT, this time on the
        // same socket. Each wait needs moving game time, because the beats depend on it.
        for (int beats = 0; beats < 3; beats++) Assert.Equal("|", Next(socket, dt: 0.1f));
        Assert.Equal("DISCONNECT||", Next(socket, dt: 0.1f));
        Assert.StartsWith("CONNECT|", Next(socket, dt: 0.1f));
    }

    [Fact]
    public void Ended_connection_says_goodbye_and_stays_away()
    {
        _push.CreateStompConnection();
        var socket = Connect();
        _push.DestroyStompConnection();
        Assert.Equal("DISCONNECT||", Next(socket));
        Assert.Equal("closed", Next(socket));
        // Ten seconds are more than the delay after which a dropped connection comes back, so a
        // wrongly planned retry would show in the checks below.
        _net.Step(100, dt: 0.1f);
        Assert.False(_application.IsSocketConnected || _application.IsSTOMPConnected);
        Assert.Empty(_net.Server.Sockets);
    }
}
