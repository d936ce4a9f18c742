/*
 * Builds one large scene and times a series of changes to it, each followed by one engine step.
 * Run goes through the same list three times, so the first round, which includes warming up, can
 * be compared with later ones. The changes act on the same tree and carry over from one
 * measurement to the next.
 */
using System.Diagnostics;
using Tarvenor.Engine.Testing;

namespace Tarvenor.Benchmarks;

/// <summary>Measures single operations in the scene with 10,000 elements, as the median of many frames.</summary>
static class Details
{
    const int FRAMES = 200;

    public static void Run(TestRig rig)
    {
        var ui = new EngineUi();
        ui.Build(2000);
        rig.Step(2);
        var root = ui.Root!;
        var graphics = new List<Graphic>();
        // Collected once, so copies made further down are not in this list.
        root.GetAllInChildren(graphics);
        var group = root.Add<CanvasGroup>();
        var cell = root.Transform.Child(1000).SceneObject;
        int turn = 0;
        for (int round = 0; round < 3; round++)
        {
            Console.WriteLine($"--- round {round + 1}");
            Time("nothing changes", rig, () => { });
            Time("every mesh is new", rig, () =>
            {
                foreach (var graphic in graphics) graphic.MarkMeshDirty();
            });
            // Gives a different alpha in each frame: turn 1 sets 0.01, turn 99 sets 0.99 and turn
            // 100 sets 0.
            Time("everything fades", rig, () => group.Alpha = ++turn % 100 / 100f);
            Time("the canvas moves", rig, () => root.Transform.LocalPosition += Vector3.UnitX);
            // The even number of frames leaves the cell as it was, active for the copies made
            // later.
            Time("one cell goes off or on", rig, () => cell.SetActive(!cell.ActiveSelf));
            // The child is looked up anew in each frame, so a different cell moves each time.
            Time("a cell moves to the end", rig, () => root.Transform.Child(500).SetLast());
            Time("everything goes off and on", rig, () =>
            {
                // Both calls come before the step, so the frame sees the tree active again.
                root.SetActive(false);
                root.SetActive(true);
            });
            Time("100 cells are copied and destroyed", rig, () =>
            {
                for (int i = 0; i < 100; i++) Life.Destroy(Life.Clone(cell, root.Transform));
            });
        }
    }

    static void Time(string what, TestRig rig, Action change)
    {
        var times = new double[FRAMES];
        long bytes = 0;
        for (int i = 0; i < FRAMES; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
            change();
            rig.Step();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            // Overwritten in each frame, so the last frame's allocations are printed, without
            // those of other threads.
            bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        Array.Sort(times);
        Console.WriteLine($"{what,-36} {times[FRAMES / 2],8:0.000} ms {bytes,9} bytes");
    }
}
