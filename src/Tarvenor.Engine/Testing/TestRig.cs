using System.Reflection;

namespace Tarvenor.Engine.Testing;

/// The real loop without window, graphics card or sound. A test that leaves errors fails.
public sealed partial class TestRig : IDisposable
{
    readonly bool _printed = EngineLog.Prints;
    readonly string? _ownFolder;

    /// Without a data folder it has one of its own, which goes with it.
    public TestRig(int width = 1920, int height = 1080, string? dataFolder = null)
    {
        if (dataFolder == null) _ownFolder = Path.Combine(Path.GetTempPath(), $"tarvenor-test-{Guid.NewGuid():N}");
        Device.Opener = address =>
        {
            OpenedAddresses.Add(address.ToString());
            return true;
        };
        Desktop.Presenter = (title, text, clicked) => DesktopNotifications.Add((title, text, clicked));
        DeviceTime = DateTimeOffset.UtcNow;
        EngineLog.Prints = false;
        EngineLog.Reported += Note;
        Rng.Shared = new(1);
        Device.DataFolder = dataFolder ?? _ownFolder!;
        Host.Window = new NullWindow(width, height);
    }

    /// The web pages that the game asked for. No test opens a browser.
    public List<string> OpenedAddresses { get; } = [];

    /// What the game has shown on the desktop while another window had the focus, and what a click there does.
    public List<(string Title, string Text, Action Click)> DesktopNotifications { get; } = [];

    /// The machine's own clock. It stands still until the test changes it.
    public static DateTimeOffset DeviceTime
    {
        get => Device.Clock.GetUtcNow();
        set => Device.Clock = new StillClock(value);
    }

    public static bool WindowHasFocus { set => ((NullWindow)Host.Window).HasFocus = value; }

    /// Exceptions that were reported since the rig was made. Take out those that the test expects.
    public List<Exception> Errors { get; } = [];

    /// Makes the builders and data classes of the assemblies known.
    public TestRig With(params IEnumerable<Assembly> assemblies)
    {
        foreach (var assembly in assemblies) App.Register(assembly);
        return this;
    }

    public void Step(int frames = 1, float dt = 1f / 60)
    {
        for (; frames > 0; frames--)
        {
            WaitForBackground();
            App.Frame(dt);
            Host.Gpu.Present(0);                // else the card's work would pile up
        }
    }

    /// Each step does so, that what was asked for in one frame is there in the next. The running game never waits.
    public static void WaitForBackground() => Background.WaitForAll();

    public void StepUntil(Func<bool> done, int maxFrames = 300)
    {
        for (int frame = 0; !done(); frame++)
        {
            if (frame == maxFrames) throw new TimeoutException($"still not so after {maxFrames} frames");
            Step();
        }
    }

    public AsyncOperation Load(string name, LoadMode mode = LoadMode.Single)
    {
        var load = Scenes.Load(name, mode);
        StepUntil(() => load.IsDone);
        return load;
    }

    /// As if the system had hardly any memory left.
    public static void RunShortOfMemory() => App.TellLowMemory();

    /// All components of a kind, active or not.
    public List<T> FindAll<T>() where T : class
    {
        var found = new List<T>();
        foreach (var scene in Scenes.All)
            foreach (var root in scene.Objects) root.GetAllInChildren(found, inactive: true);
        return found;
    }

    /// The first object of this name that has such a component, active or not.
    public T Find<T>(string name) where T : class
    {
        return FindAll<T>().Find(c => (c as Component)?.Name == name) ?? throw new InvalidOperationException($"no {typeof(T).Name} named \"{name}\"");
    }

    /// Bytes that the calling thread allocates inside the action.
    public static long AllocatedBytes(Action action)
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        action();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    public void Dispose()
    {
        Scenes.Clear();
        Statics.Reset();
        EngineLog.Reported -= Note;
        EngineLog.Prints = _printed;
        if (Directory.Exists(_ownFolder)) Directory.Delete(_ownFolder, recursive: true);
        if (Errors.Count > 0) throw new AggregateException("the test left errors", Errors);
    }

    void Note(Exception exception, object? source) => Errors.Add(exception);

    sealed class StillClock(DateTimeOffset now) : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => now;
    }
}
