using System.Collections.Concurrent;
using System.Reflection;

namespace Tarvenor.Engine;

/// <summary>The main loop's state, and the entry points to the main thread.</summary>
public static class App
{
    /// <summary>The maximum number of `OnFirstFrame` calls at once, which stops endless chains. The rest runs in the next frame.</summary>
    const int MOST_FIRST_FRAMES = 100_000;

    static readonly FrameList s_frame = new(Hook.Frame), s_late = new(Hook.LateFrame);
    static readonly List<(Component Component, int Turn)> s_first = [];
    static readonly ConcurrentQueue<Action> s_posted = new();
    static int s_turn, s_firstAt;
    static int? s_exitCode;

    static App() => Statics.OnReset(Reset);

    public static event Action<bool>? Paused;
    public static event Action? Quitting;
    /// <summary>Raised on the main thread.</summary>
    public static event Action? LowMemory;

    public static int TargetFrameRate { get; set; } = 60;
    public static int VSyncCount { get; set; } = 1;

    /// <summary>Opens the window and runs the main loop until the program quits. Returns the exit code.</summary>
    public static int Run(AppOptions options) => MainLoop.Run(options);

    /// <summary>Quits after the current frame.</summary>
    public static void Quit(int exitCode = 0) => s_exitCode ??= exitCode;

    /// <summary>Registers the scene builders, template builders, data classes and `KnownTypes` of an assembly.</summary>
    public static void Register(Assembly assembly)
    {
        KnownTypes.Add(assembly);
        Scenes.Register(assembly);
        Templates.Register(assembly);
        DataAsset.Register(assembly);
    }

    /// <summary>Runs the action on the main thread at the start of the next frame. Thread-safe.</summary>
    public static void Post(Action action) => s_posted.Enqueue(action);

    /// <summary>Calls `OnFirstFrame` on all new components until there are none left.</summary>
    public static void RunFirstFrames()
    {
        for (int left = MOST_FIRST_FRAMES; s_firstAt < s_first.Count && left > 0; left--)
        {
            var (component, turn) = s_first[s_firstAt++];
            if (component.Turn != turn || component.Is(ObjectState.Started)) continue;
            component.State |= ObjectState.Started;
            component.Run(Hook.FirstFrame);
        }
        if (s_firstAt < s_first.Count) return;
        s_first.Clear();
        s_firstAt = 0;
    }

    /// <summary>Runs a garbage collection, which also releases the GPU resources of unused assets.</summary>
    public static AsyncOperation UnloadUnused() => RunInBackground(static () =>
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
    });

    /// <summary>Runs the work on a thread pool thread, where it must not access engine objects. An exception becomes the operation's error.</summary>
    public static AsyncOperation RunInBackground(Action work)
    {
        var operation = new AsyncOperation();
        Background.Run(work, () => operation.Finish(), operation.Finish);
        return operation;
    }

    /// <summary>Set when the program will quit.</summary>
    internal static int? ExitCode => s_exitCode;

    /// <summary>Runs one frame. Other code relies on the order of these steps.</summary>
    internal static void Frame(float seconds, bool afterSleep = false)
    {
        Time.Advance(seconds);
        Input.Sample();
        if (afterSleep) TellSlept();
        RunPosted();
        Scenes.Step();
        RunFirstFrames();                       // before the input, so that clicks cannot reach uninitialised controls
        EventSystem.Deliver();
        RunFirstFrames();
        s_frame.Run();
        Scenes.FinishLoads();
        Routines.Step(endOfFrame: false);
        Animations.Advance();
        ParticleClock.Advance();
        RunFirstFrames();
        s_late.Run();
        Sounds.Advance();
        Life.DestroyPoint();
        Layouts.Complete();
        Canvas.RefreshAll();
        if (Host.Window.IsVisible) Draw();
        Routines.Step(endOfFrame: true);
        Life.DestroyPoint();
    }

    static void Draw()
    {
        Host.Gpu.DrawInto(null);
        Host.Gpu.Clear(Color.Black);
        Camera.DrawAll();
        CanvasPainter.PaintWithoutCamera();
    }

    internal static void Guard(Action action)
    {
        try
        {
            action();
        }
        catch (Exception e)
        {
            EngineLog.Report(e, action.Target);
        }
    }

    internal static void TellQuitting() => Tell(Quitting);
    internal static void TellLowMemory() => Tell(LowMemory);

    /// <summary>Raises the pause events after the computer has woken up from sleep.</summary>
    static void TellSlept()
    {
        foreach (bool paused in (ReadOnlySpan<bool>)[true, false])
            foreach (var listener in Delegate.EnumerateInvocationList(Paused)) Guard(() => listener(paused));
    }

    static void Tell(Action? listeners)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners)) Guard(listener);
    }

    internal static void Enter(Component component)
    {
        component.Turn = ++s_turn;
        var facts = component.Facts;
        if (facts.Has(Hook.Frame)) s_frame.Add(component, facts.FrameOrder);
        if (facts.Has(Hook.LateFrame)) s_late.Add(component, facts.LateOrder);
        if (facts.Has(Hook.FirstFrame) && !component.Is(ObjectState.Started)) s_first.Add((component, component.Turn));
    }

    internal static void Leave(Component component)
    {
        component.Turn = 0;
        if (component.Facts.Has(Hook.Frame)) s_frame.Leave();
        if (component.Facts.Has(Hook.LateFrame)) s_late.Leave();
    }

    /// <summary>Actions that are posted during this call run in the next frame.</summary>
    static void RunPosted()
    {
        for (int count = s_posted.Count; count > 0 && s_posted.TryDequeue(out var action); count--) Guard(action);
    }

    static void Reset()
    {
        s_frame.Clear();
        s_late.Clear();
        s_first.Clear();
        s_posted.Clear();
        s_firstAt = 0;
        Paused = null;
        Quitting = LowMemory = null;
        s_exitCode = null;
        TargetFrameRate = 60;
        VSyncCount = 1;
    }
}
