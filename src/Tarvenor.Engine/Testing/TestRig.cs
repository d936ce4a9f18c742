using System.Reflection;

namespace Tarvenor.Engine.Testing;

/// <summary>Runs the real main loop without window, GPU and sound. A test with unexpected errors fails.</summary>
public sealed partial class TestRig : IDisposable
{
    /// <summary>In milliseconds of real time.</summary>
    const int STUCK = 120_000;

    readonly bool _printed = EngineLog.Prints;
    readonly string? _ownFolder;

    /// <summary>Without a data folder, creates a temporary one, which is deleted at the end.</summary>
    public TestRig(int width = 1920, int height = 1080, string? dataFolder = null)
    {
        if (dataFolder == null) _ownFolder = Path.Combine(Path.GetTempPath(), $"tarvenor-test-{Guid.NewGuid():N}");
        Device.Opener = address =>
        {
            if (HasBrowser) OpenedAddresses.Add(address.ToString());
            return HasBrowser;
        };
        Desktop.Presenter = (title, text, clicked) => DesktopNotifications.Add((title, text, clicked));
        DeviceTime = DateTimeOffset.UtcNow;
        EngineLog.Prints = false;
        EngineLog.Reported += Note;
        Rng.Shared = new(1);
        Device.DataFolder = dataFolder ?? _ownFolder!;
        Host.Window = new NullWindow(width, height);
    }

    /// <summary>The web pages that the game has opened. Tests do not start a browser.</summary>
    public List<string> OpenedAddresses { get; } = [];

    public bool HasBrowser { get; set; } = true;

    /// <summary>The desktop notifications that the game has shown while another window had the focus, with their click actions.</summary>
    public List<(string Title, string Text, Action Click)> DesktopNotifications { get; } = [];

    /// <summary>The system clock, which only changes when the test sets it.</summary>
    public static DateTimeOffset DeviceTime
    {
        get => Device.Clock.GetUtcNow();
        set => Device.Clock = new StillClock(value);
    }

    public static bool WindowHasFocus { set => ((NullWindow)Host.Window).HasFocus = value; }

    /// <summary>The exceptions that have been reported since the rig was created. Tests have to remove the expected ones.</summary>
    public List<Exception> Errors { get; } = [];

    /// <summary>Registers the builders and data classes of the assemblies.</summary>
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
            Host.Gpu.Present(0);                // otherwise the GPU's work would accumulate
        }
    }

    /// <summary>Called before each frame, so that background work that was started in one frame is finished in the next. The real game never waits.</summary>
    public static void WaitForBackground()
    {
        if (!Background.WaitForAll(STUCK)) throw new TimeoutException("Work in the background does not end.");
    }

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

    /// <summary>Simulates low memory.</summary>
    public static void RunShortOfMemory() => App.TellLowMemory();

    /// <summary>Returns all components of a type, including those on inactive objects.</summary>
    public List<T> FindAll<T>() where T : class
    {
        var found = new List<T>();
        foreach (var scene in Scenes.All)
            foreach (var root in scene.Objects) root.GetAllInChildren(found, inactive: true);
        return found;
    }

    /// <summary>Returns the component on the first object with this name that has one, active or not.</summary>
    public T Find<T>(string name) where T : class
    {
        return FindAll<T>().Find(c => (c as Component)?.Name == name) ?? throw new InvalidOperationException($"no {typeof(T).Name} named \"{name}\"");
    }

    /// <summary>Returns the number of bytes that the calling thread allocates during the action.</summary>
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
