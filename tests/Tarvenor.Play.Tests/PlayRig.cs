using System.Collections.Concurrent;
using Tarvenor.CityScene.Buildings;
using Tarvenor.Engine.Testing;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Injection;
using Tarvenor.Model.Players;
using Tarvenor.Net;
using Tarvenor.Proto;
using Tarvenor.Server.Core;
using Tarvenor.Server.Core.Clocks;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Hud.Actions;
using Tarvenor.Ui.Hud.Slots;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>The whole game without a window: the client, and a server that it reaches over real sockets. Both clocks advance with the frames,
/// and stop during network requests, so that the result does not depend on the speed of the machine.</summary>
public sealed class PlayRig : IDisposable
{
    /// <summary>The button of error messages.</summary>
    public const string RETRY = "Try again";

    public const string AUTOMATION_USER = "play tests";

    /// <summary>In seconds of game time.</summary>
    const double PATIENCE = 150;

    /// <summary>In real time. After this, the network is considered stuck.</summary>
    static readonly TimeSpan s_stuck = TimeSpan.FromMinutes(2);
    static readonly DateTime s_start = new(2026, 6, 1, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>By default no system gives these ports to outgoing connections.
    /// One of another test could otherwise take the port while the server restarts.</summary>
    const int FIRST_PORT = 22_000, LAST_PORT = 32_000;

    /// <summary>In pixels. Turns the city by a sixth.</summary>
    const float TURN = 500;

    readonly string _folder = Directory.CreateTempSubdirectory("tarvenor-play-").FullName;
    readonly List<Exception> _serverFailures = [];
    readonly ConcurrentQueue<Task> _holds = [];
    readonly int _width, _height;
    readonly bool _onboarding;

    /// <param name="onboarding">True to start with the onboarding.</param>
    public PlayRig(int width = 1920, int height = 1080, bool onboarding = false)
    {
        (_width, _height, _onboarding) = (width, height, onboarding);
        Clock = new((s_start - DateTime.UnixEpoch).TotalSeconds);
        Server = Serve(Random.Shared.Next(FIRST_PORT, LAST_PORT));
        Rig = Open();
    }

    public ManualClock Clock { get; private set; }
    public LocalServer Server { get; private set; }
    public TestRig Rig { get; private set; }
    public string AutomationPassword { get; } = Guid.NewGuid().ToString();
    /// <summary>The data folder of the game.</summary>
    public string Folder => _folder;
    public ApplicationModel Application => Get<ApplicationModel>();

    public T Get<T>() where T : class => Context.Root!.Binder.Get<T>();

    /// <summary>Quits the program and starts it again with the same data folder.</summary>
    public void RestartGame()
    {
        Close();
        Rig = Open();
    }

    /// <summary>Stops the server without closing its connections, as in a crash.</summary>
    public void KillServer() => Server.DisposeAsync().AsTask().GetAwaiter().GetResult();
    /// <param name="pace">Another value changes the game's definitions.</param>
    public void RestartServer(int pace = 1)
    {
        Clock = new(Clock.Exact);
        Server = Serve(Server.Port, pace);
    }

    /// <summary>Returns and clears the errors that the server has logged. Remaining errors fail the test at its end.</summary>
    public Exception[] TakeServerFailures()
    {
        Exception[] failures = [.. _serverFailures];
        _serverFailures.Clear();
        return failures;
    }

    /// <summary>Changes the world on the server, as its own rules or another player would.</summary>
    public void Change(Action<World> change) => Ask(world =>
    {
        change(world);
        return true;
    });

    /// <summary>Runs a developer command for the player, such as "clock/finish_all", and waits until the client has received its results.</summary>
    public void Command(string command, params (string Key, object Value)[] fields) => Await(Server.Developer.Run(PlayerId, command, fields));
    public void Command(string command, WireMessage request) => Await(Server.Developer.Run(PlayerId, command, request));

    public long PlayerId => Get<PlayerModel>().PlayerInfo!.id;

    void Await(Task command)
    {
        command.GetAwaiter().GetResult();
        Run(0.5);
    }

    /// <summary>Changes the building without notifying the client.</summary>
    public void EditBuilding(int slot, Action<BuildingRow> change) =>
        Change(world => change(world.Table<BuildingRow>().Edit(world.Table<BuildingRow>().All.First(building => building.Slot == slot))));

    /// <summary>Reloads the client's state after a change on the server.</summary>
    public void Reload()
    {
        RestartGame();
        PlayUntilCity();
    }

    /// <summary>Blocks until the server's thread has executed the function, so that the test stays on the game's thread.</summary>
    public T Ask<T>(Func<World, T> question) => Server.Run(question).GetAwaiter().GetResult();

    /// <summary>Runs a step whose pushes are sent to the client.</summary>
    public void Let(Action<PushQueue> step) => Server.Step(step).GetAwaiter().GetResult();

    /// <summary>Loads the first scene, which starts the game.</summary>
    public void Start() => Rig.Load(GameConfig.SCENE_MAIN_UI);

    public void PlayUntilCity()
    {
        if (Context.Root == null) Start();
        Until(() => Context.Root != null && Application.InsideCity && Application.IsFullConnectivity, "in the city");
    }

    /// <summary>Turns the city until the building is visible, and clicks it.</summary>
    public void ClickBuilding(int slot) => Rig.Click(TurnTo(slot));

    /// <summary>Turns the city until the building can be clicked, and returns its position on the screen.</summary>
    public Vector2 TurnTo(int slot)
    {
        Until(() => EventSystem.Current != null, "able to click");
        var point = Vector2.Zero;
        Until(() =>
        {
            point = PointOf(slot);
            if (!Meets(point, slot)) Turn(point.X < Screen.Width / 2 ? TURN : -TURN);
            return Meets(PointOf(slot), slot);
        }, $"in sight of place {slot}");
        return PointOf(slot);
    }

    /// <summary>Waits until the city has turned, and clicks just below the tip of the tutorial's arrow.</summary>
    public void FollowArrow()
    {
        var arrow = UiView.UiManager.m_indicatorArrow;
        Until(() => arrow.IsActiveAndEnabled, "shown where to tap");
        Run(3);
        Rig.Click(TestRig.PointOf(arrow.m_rectTransform) - new Vector2(0, (arrow.m_rectTransform.Size.Y + arrow.m_amplitude) / 2));
    }

    /// <summary>Closes all dialogs, and waits for the end of the camera's flight.</summary>
    public void LookAtCity()
    {
        Until(() =>
        {
            if (UiView.DialogManager!.HasOpenDialogs) Rig.Click(Rig.Find<UiTopBar>("Top bar").m_button);
            return !UiView.DialogManager.HasOpenDialogs;
        }, "back in the city");
        Run(1.5);
    }

    void Turn(float pixels)
    {
        var from = new Vector2(Screen.Width / 2, Screen.Height / 3);
        Rig.Press(from);
        for (int i = 1; i <= 5; i++) Rig.MoveTo(from + new Vector2(pixels * i / 5, 0));
        Rig.Release();
        Run(1.5);
    }

    static Vector2 PointOf(int slot)
    {
        var building = Context.Root!.Binder.Get<BuildingSlotModel>().GetSlot(slot);
        var seen = UiManager.Instance!.GetSceneCamera()!.ToViewport(building!.Get<Collider>()!.Bounds.Center);
        return new(seen.X * Screen.Width, seen.Y * Screen.Height);
    }

    /// <summary>Returns whether a click at the point would reach the building.</summary>
    static bool Meets(Vector2 point, int slot)
    {
        if (TestRig.FrontMost(point)?.Get<UiScenePicker>() is not { } picker) return false;
        var ray = ScenePicker.CreateRayFromCameraThroughPosition(UiManager.Instance!.GetSceneCamera()!, point);
        return Picking.Cast(ray, ray.Origin.Length() * picker.m_maxRayLengthPercent, out var hit) && hit.Collider.GetInParents<Building>()?.SlotId == slot;
    }

    /// <summary>Returns the single active component of this type.</summary>
    public T Seen<T>() where T : Component => Rig.FindAll<T>().Single(part => part.SceneObject.ActiveInHierarchy);

    public void WaitFor(DialogType dialog)
    {
        Until(() => UiView.DialogManager!.GetCurrentDialogType() == dialog
            && (dialog == DialogType.Invalid
                || UiView.DialogManager.GetCurrentDialog() is { Loaded: true, Dialog.State: UiOpenCloseAnimator.DialogState.Open }), $"in the dialog {dialog}");
        Run(0.5);
    }

    /// <summary>Clicks an action in the panel of the selected building.</summary>
    public void ClickAction(UiActionButtonType action)
    {
        UiActionButton? button = null;
        Until(() => (button = Rig.FindAll<UiBuildingActionBar>().Select(bar => bar.GetActionButton(action)).FirstOrDefault(b => b != null)) != null,
            $"offered {action}");
        Rig.Click(button!);
    }

    public void Step(float seconds = 0.02f)
    {
        WaitForNetwork();
        Clock.Advance(seconds);
        WaitForNetwork();
        Rig.Step(1, seconds);
    }

    /// <summary>For a `Disturb` function that delays a request: the game continues without the response.</summary>
    public Task HoldBack(Task until)
    {
        _holds.Enqueue(until);
        return until;
    }

    /// <summary>Requests whose address ends like this are executed only after the test has called `SetResult`.</summary>
    public TaskCompletionSource Delay(string address)
    {
        var release = new TaskCompletionSource();
        Server.Disturb = async http =>
        {
            if (http.Request.Path.Value!.EndsWith(address)) await HoldBack(release.Task);
            return false;
        };
        return release;
    }

    /// <summary>Requests whose address ends like this are executed, but their responses arrive only after the test has called `SetResult`.</summary>
    public TaskCompletionSource DelayAnswer(string address)
    {
        var release = new TaskCompletionSource();
        Server.Disturb = http =>
        {
            if (http.Request.Path.Value!.EndsWith(address)) http.Response.OnStarting(() => HoldBack(release.Task));
            return Task.FromResult(false);
        };
        return release;
    }

    /// <summary>The next request whose address ends like this gets no response, and is not executed.</summary>
    public void LoseNext(string address)
    {
        int losses = 1;
        Server.Disturb = http =>
        {
            bool isLost = http.Request.Path.Value!.EndsWith(address) && losses-- > 0;
            if (isLost) http.Abort();
            return Task.FromResult(isLost);
        };
    }

    /// <summary>The server executes the next request whose address ends like this, but its response gets lost.</summary>
    public void LoseAnswer(string address)
    {
        int losses = 1;
        Server.Disturb = http =>
        {
            if (http.Request.Path.Value!.EndsWith(address) && losses-- > 0) http.Response.OnStarting(() =>
            {
                http.Abort();
                return Task.CompletedTask;
            });
            return Task.FromResult(false);
        };
    }

    /// <summary>Advances both clocks, faster than real time.</summary>
    public void Run(double seconds, float step = 0.1f)
    {
        for (double done = 0; done < seconds; done += step) Step(step);
    }

    /// <summary>Runs the game until the condition is met, and fails after the given game time.</summary>
    public void RunUntil(Func<bool> done, double seconds, string what)
    {
        double end = Clock.Exact + seconds;
        while (!done())
        {
            Assert.True(Clock.Exact < end, $"not {what} after {seconds} seconds");
            Run(0.5);
        }
    }

    /// <summary>Runs the game until the condition is met, and one frame longer:
    /// the answer to an order may come a frame later than the pushes that it causes.</summary>
    public void Until(Func<bool> done, string what)
    {
        for (double end = Clock.Exact + PATIENCE; !done(); Step())
            if (Clock.Exact > end) Assert.Fail($"never {what}, but saw: {string.Join(" | ", Rig.VisibleTexts())}\n{string.Join('\n', Rig.Errors)}");
        Step();
    }

    /// <summary>Whether a control shows exactly this text. A part of it is not enough.</summary>
    public bool Sees(string words) => Rig.VisibleTexts().Contains(words);

    /// <summary>Clicks the control with this caption.</summary>
    public void Click(string words)
    {
        Run(1);                                 // waits for the end of opening animations, and until what has just appeared takes clicks
        Rig.Click(Rig.Label(words));
    }

    public void Dispose()
    {
        try
        {
            Close();
        }
        finally
        {
            KillServer();                       // otherwise later tests would have to wait for its sockets
            Directory.Delete(_folder, recursive: true);
        }
        Assert.Empty(_serverFailures);
    }

    /// <summary>Waits for requests first, because the pushes that they cause are sent before their responses.</summary>
    void WaitForNetwork()
    {
        bool IsQuiet() => Traffic.Pending <= _holds.Count(hold => !hold.IsCompleted) && Server.Lines.Order().SequenceEqual(Traffic.Lines.Order());
        if (!SpinWait.SpinUntil(IsQuiet, s_stuck))
            Assert.Fail($"the network is stuck: {Traffic.Pending} pending, frames here {string.Concat(Traffic.Lines)} and there {string.Concat(Server.Lines)}");
    }

    LocalServer Serve(int port, int pace = 1)
    {
        var options = new ServerOptions
        {
            DataFolder = Path.Combine(_folder, "world"),
            ContentFolder = ContentFolder.Path,
            Port = port,
            Clock = Clock,
            Seed = 1,
            Pace = pace,
            HostileBots = false,
            Onboarding = _onboarding,
            Developer = true,
            AutomationUser = AUTOMATION_USER,
            AutomationPassword = AutomationPassword,
        };
        var server = Task.Run(() => LocalServer.StartAsync(options)).GetAwaiter().GetResult();
        server.Failed += _serverFailures.Add;
        server.UnknownMethodCalled += address => _serverFailures.Add(new MissingMethodException($"the server has no method {address}"));
        return server;
    }

    /// <summary>Simulates closing the window: the servers are notified, and no state is left for the next run.</summary>
    void Close()
    {
        if (Context.Root != null) Get<GameQuitSignal>().Dispatch();
        Run(0.5);
        Rig.Dispose();
    }

    TestRig Open()
    {
        var rig = new TestRig(_width, _height, _folder).With(GameAssemblies.All);
        ClientSettings.Current = new() { MasterUrl = Server.MasterUrl };
        Device.HostIsLocal = true;
        return rig;
    }
}
