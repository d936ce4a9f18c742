using System.Diagnostics;
using Tarvenor.CityScene.Cameras;
using Tarvenor.Engine.Testing;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Options;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.StartupData;
using Tarvenor.Gallery;
using Tarvenor.Game;
using Tarvenor.Injection;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Items;
using Tarvenor.Rules;
using Tarvenor.Server.Core;
using Tarvenor.Server.Core.Clocks;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Overlays3D;
using Tarvenor.Ui.Hud.Slots;
using static Tarvenor.Proto.Shared.BuildingType;
using static Tarvenor.Proto.Shared.CityBuildingState;

namespace Tarvenor.Benchmarks;

/// <summary>The whole game with its own server. Draw calls are prepared for a GPU that discards them.</summary>
sealed partial class RunningGame : IDisposable
{
    /// <summary>Building slots of the city that `Furnish` creates.</summary>
    public const int IDLE_FARM = 25, FARM_SITE = 26, EMPTY_PLACE = 33;

    const int FRAMES = 600, LOOKING_FRAMES = 180;
    const float FRAME = 1f / 60;

    static readonly Shr.BuildingType[] s_types =
        [BuildingType_FARM, BuildingType_RESIDENCE, BuildingType_BRICK_MAKER, BuildingType_BARRACKS, BuildingType_HOSPITAL];

    readonly string _folder = Directory.CreateTempSubdirectory("tarvenor-benchmark-").FullName;
    readonly ManualClock _clock = new(DateTimeOffset.UtcNow.ToUnixTimeSeconds());
    readonly LocalServer _server;
    readonly TestRig _rig;
    readonly Task _screens;

    /// <param name="inSoftware">Renders in software, with the quality and size for machines without a GPU.</param>
    public RunningGame(bool inSoftware = false)
    {
        var warm = WarmUp.Injection();
        var options = new ServerOptions { DataFolder = Path.Combine(_folder, "world"), ContentFolder = ContentFolder.Path, Port = 0, Seed = 1, Clock = _clock };
        _server = Task.Run(() => LocalServer.StartAsync(options))
            .GetAwaiter().GetResult();
        _rig = new TestRig(dataFolder: _folder).With(GameAssemblies.Game);
        ClientSettings.Current = new() { MasterUrl = _server.MasterUrl, Quality = inSoftware ? QualityDetection.Q_LOW : QualityDetection.Q_HIGH };
        Device.HostIsLocal = true;
        if (inSoftware) Host.OpenPicture((1280, 720));
        else Host.Gpu = new NullGpu(draws: true);
        warm.Wait();
        _screens = WarmUp.Screens();
    }

    /// <summary>True to rotate the city continuously.</summary>
    public bool Turn { get; set; }

    public void EnterCity()
    {
        _rig.Load(GameConfig.SCENE_MAIN_UI);
        WaitUntil(() => Context.Root != null && Get<ApplicationModel>() is { InsideCity: true, InSceneTransition: false }, "in the city");
    }

    /// <summary>Waits for some seconds of real time, like a player before the first click.</summary>
    public void LookRound()
    {
        for (int i = 0; i < LOOKING_FRAMES || !_screens.IsCompletedSuccessfully; i++)
        {
            if (_screens.Exception is { } failure) throw failure;
            Step(1);
            Thread.Sleep(TimeSpan.FromSeconds(FRAME));
        }
    }

    /// <summary>Throws if an error was logged, because a failed operation would seem fast.</summary>
    public void Step(int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            _rig.Step(1, FRAME);
            KeepServerInStep();
        }
        if (_rig.Errors.Count > 0) throw new AggregateException(_rig.Errors);
    }

    public SceneObject Find(string name) => _rig.Find<Transform>(name).SceneObject;

    /// <summary>A farm, a building site, and some of each item that there is.</summary>
    public void Furnish()
    {
        long now = Get<ServerTimeModel>().CurrentTime;
        var buildings = Get<BuildingsModel>();
        buildings.Update(
            new() { buildingId = 101, slotId = IDLE_FARM, buildingType = BuildingType_FARM, level = 1, cityBuildingState = CityBuildingState_IDLE });
        buildings.Update(new()
        {
            buildingId = 102,
            slotId = FARM_SITE,
            buildingType = BuildingType_FARM,
            cityBuildingState = CityBuildingState_CONSTRUCTING,
            levelChange = new() { value = 1, startedAt = now, doneAt = now + 86_400 },
        });
        var items = Get<StartupDataModel>().GetItems().Keys;
        Get<ItemsModel>().Initialize([.. items.Select((item, i) => new Resp.InventoryItem { id = 1 + i, itemId = item, amount = 5 })]);
    }

    public void CloseEverything()
    {
        UiView.MessageBox!.Close();
        UiView.OverlayStack!.PopAll();
        UiView.SelectionModel.NotifyScenodePicked(null, BuildingPickMode.OpenDefaultDialog);
        UiView.DialogManager!.CloseAll(immediate: false);
        Step(90);
    }

    /// <summary>Builds on each slot. The buildings also exist on the server, so that they are kept when the client reloads its state.</summary>
    /// <param name="atWork">True for scaffolds and timers; false for finished buildings with workers, smoke and goods.</param>
    public void FillCity(bool atWork)
    {
        var state = atWork ? CityBuildingState_UPGRADING : CityBuildingState_IDLE;
        _server.Run(world =>
        {
            var (book, table) = (_server.Get<BuildingBook>(), world.Table<BuildingRow>());
            long player = table.All.First().Owner;
            foreach (var (i, slot) in CitySlots.All.Index())
            {
                var building = table.Edit(book.At(player, slot.Id) ?? book.Add(player, slot.Id, s_types[i % s_types.Length], 1));
                (building.Level, building.State) = (1 + i % 19, state);
                if (atWork) (building.StartedAt, building.DoneAt) = (world.Now - 60 * i, world.Now + 600 + 100 * i);
            }
            return true;
        }).GetAwaiter().GetResult();
        Get<TimeOutOfSyncSignal>().Dispatch();
        WaitUntil(() => CitySlots.All.All(slot => Get<BuildingsModel>().GetBySlotId(slot.Id)?.cityBuildingState == state), "in a full city");
        Step(120);
    }

    /// <summary>Includes timers on the far side of the city and behind dialogs.</summary>
    public int CountTimers() => _rig.FindAll<UiOverlay3DProgressBar>().Count(timer => timer.IsOpen);

    public void ShowMarkers(bool shown)
    {
        _rig.Find<UiOverlay3DView>("Over the city").SceneObject.SetActive(shown);
        Step(60);
    }

    public static void Choose(int slot) =>
        UiView.SelectionModel.NotifyScenodePicked(Get<BuildingSlotModel>().GetSlot(slot), BuildingPickMode.OpenDefaultDialog);

    /// <summary>Returns the median and the 99th percentile of many frames in milliseconds, and the median of the allocated bytes.</summary>
    public (double Middle, double Slow, long Bytes) Measure()
    {
        var times = new double[FRAMES];
        var bytes = new long[FRAMES];
        Action frame = () => _rig.Step(1, FRAME);
        for (int i = 0; i < FRAMES; i++)
        {
            if (Turn) CameraOrbital.Instance!.SetMovement(new(0.5f, 0));
            long before = GC.GetAllocatedBytesForCurrentThread();
            times[i] = ThreadClock.Measure(frame);
            bytes[i] = GC.GetAllocatedBytesForCurrentThread() - before;
            KeepServerInStep();
        }
        Array.Sort(times);
        Array.Sort(bytes);
        return (times[FRAMES / 2], times[FRAMES * 99 / 100], bytes[FRAMES / 2]);
    }

    public void Dispose()
    {
        Get<GameQuitSignal>().Dispatch();
        _rig.Dispose();
        _server.DisposeAsync().AsTask().GetAwaiter().GetResult();
        Directory.Delete(_folder, recursive: true);
    }

    void WaitUntil(Func<bool> done, string what)
    {
        var patience = Stopwatch.StartNew();
        while (!done())
        {
            if (patience.Elapsed.TotalSeconds > 60) throw new TimeoutException($"never {what}");
            _rig.Step();
            Thread.Sleep(5);
        }
    }

    /// <summary>Frames run faster than real time, and a client that is ahead of its server would reload its whole state.</summary>
    void KeepServerInStep()
    {
        if (Get<ServerTimeModel>().CurrentTime - _clock.Exact is > 0 and var ahead) _clock.Advance(ahead);
    }

    public static T Get<T>() where T : class => Context.Root!.Binder.Get<T>();
}
