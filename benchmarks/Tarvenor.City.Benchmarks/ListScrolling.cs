using Tarvenor.Engine.Testing;
using Tarvenor.Gallery;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Benchmarks;

/// Scrolls the gallery's pooled list of 10,000 rows, by half a row in each frame.
static class ListScrolling
{
    const int FRAMES = 2000;
    const float UNITS_PER_FRAME = 40;

    /// True if the list has no more row objects than the view needs, and no frame allocates.
    public static bool Report()
    {
        using var rig = new TestRig().With(GameAssemblies.All);
        Host.Gpu = new NullGpu(draws: true);
        rig.Load("Gallery.PooledList");
        var list = rig.FindAll<UiPooledList>().Single();
        var content = list.m_optionalScrollableRect!;
        Action frame = () =>
        {
            content.AnchoredPosition += new Vector2(0, UNITS_PER_FRAME);
            rig.Step();
        };
        for (int i = 0; i < FRAMES; i++) frame();           // Compiles the code, and lets buffers grow to the longest captions.

        var times = new double[FRAMES];
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < FRAMES; i++) times[i] = ThreadClock.Measure(frame);
        long bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        Array.Sort(times);

        int objects = rig.FindAll<UiListEntry>().Count(entry => entry.List == list);
        Console.WriteLine($"Pooled list: {list.GetEntryCount():N0} rows, {objects} row objects for {list.NumVisibleObjectsRequired} in view.");
        Console.WriteLine(
            $"Frames while scrolling: median {times[FRAMES / 2]:0.00} ms, 99th percentile {times[FRAMES * 99 / 100]:0.00} ms, {bytes / FRAMES} bytes each.");
        return objects <= list.NumVisibleObjectsRequired && bytes < FRAMES;
    }
}
