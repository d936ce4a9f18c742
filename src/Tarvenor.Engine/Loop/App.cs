using System.Collections.Concurrent;
using System.Reflection;

namespace Tarvenor.Engine;

/// The program's one main thread and its frames.
public static class App
{
    /// More first frames than this in one go are a chain without end; the rest waits for the next frame.
    const int MOST_FIRST_FRAMES = 100_000;

    static readonly FrameList s_frame = new(Hook.Frame), s_late = new(Hook.LateFrame);
    static readonly List<(Component Component, int Turn)> s_first = [];
    static readonly ConcurrentQueue<Action> s_posted = new();
    static int s_turn, s_firstAt;
    static int? s_exitCode;

    static App() => Statics.OnReset(Reset);

    public static event Action<bool>? Paused;
    public static event Action? Quitting;
    /// Raised on the main thread.
    public static event Action? LowMemory;

    public static int TargetFrameRate { get; set; } = 60;
    public static int VSyncCount { get; set; } = 1;

    /// Opens the window and runs frames until somebody quits. The result is the program's exit code.
    public static int Run(AppOptions options) => MainLoop.Run(options);

    /// Ends the program after this frame.
    public static void Quit(int exitCode = 0) => s_exitCode ??= exitCode;

    /// Makes the scene builders, template builders, data classes and `KnownTypes` of an assembly known.
    public static void Register(Assembly assembly)
    {
        KnownTypes.Add(assembly);
        Scenes.Register(assembly);
        Templates.Register(assembly);
        DataAsset.Register(assembly);
    }

    /// The one door from other threads: runs the action at the start of the next frame.
    public static void Post(Action action) => s_posted.Enqueue(action);

    /// Runs every due OnFirstFrame until none is left.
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

    /// Collects what nothing refers to any more; assets give back their part of the graphics memory with it.
    public static AsyncOperation UnloadUnused() => RunInBackground(static () =>
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
    });

    /// Runs the work on another thread, where it must not touch engine objects. What it throws becomes the operation's error.
    public static AsyncOperation RunInBackground(Action work)
    {
        var operation = new AsyncOperation();
        Background.Run(work, () => operation.Finish(), operation.Finish);
        return operation;
    }

    /// Set when the program is to end.
    internal static int? ExitCode => s_exitCode;

    /// One whole frame. The order of these lines is what the rest of the program relies on.
    internal static void Frame(float seconds, bool afterSleep = false)
    {
        Time.Advance(seconds);
        Input.Sample();
        if (afterSleep) TellSlept();
        RunPosted();
        Scenes.Step();
        RunFirstFrames();                       // so no click meets a control that has not started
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
        Host.Gpu.DrawInto(null);
        Host.Gpu.Clear(Color.Black);
        Camera.DrawAll();
        CanvasPainter.PaintWithoutCamera();
        Routines.Step(endOfFrame: true);
        Life.DestroyPoint();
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

    /// The machine slept: for the game that is a pause that ends at once.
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

    /// What is posted meanwhile waits for the next frame.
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
