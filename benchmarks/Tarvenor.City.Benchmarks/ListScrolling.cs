using Tarvenor.Engine.Testing;
using Tarvenor.Gallery;
using Tarvenor.Ui.Screens.Chats;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Benchmarks;

/// <summary>Scrolls long lists down and up again, by half a row in each frame.</summary>
static class ListScrolling
{
    const int FRAMES = 2000;
    const float UNITS_PER_FRAME = 40;
    const double MOST_MILLISECONDS = 4;

    /// <summary>The rows of the gallery's list must not allocate anything. Those of other lists create strings for their texts.</summary>
    public static bool Report() => Report("Gallery.PooledList", mostBytes: 0) & Report("Dialog.Mail.Full", mostBytes: 16_000)
        & Report("Dialog.Leaderboards", mostBytes: 16_000) & Report("Dialog.Chat.Full", mostBytes: 16_000);

    /// <summary>True if the list is longer than its view and has no more row objects than that needs, and 99 of 100 frames keep to the budget.</summary>
    static bool Report(string scene, long mostBytes)
    {
        using var rig = new TestRig().With(GameAssemblies.All);
        Host.Gpu = new NullGpu(draws: true);
        rig.Load(scene);
        rig.Step(60);
        var list = rig.FindAll<UiListBase>().Single(each => each is UiPooledList or UiChatList);
        var content = list.GetInParents<ScrollView>()!.Content!;
        float height = ((RectTransform)content.Transform.Parent!).Rect.Height;
        var step = new Vector2(0, UNITS_PER_FRAME);
        Action frame = () =>
        {
            float end = content.Rect.Height - height - UNITS_PER_FRAME;
            if (content.AnchoredPosition.Y > end) step = -Vector2.Abs(step);
            else if (content.AnchoredPosition.Y < UNITS_PER_FRAME) step = Vector2.Abs(step);
            content.AnchoredPosition += step;
            rig.Step();
        };
        for (int i = 0; i < FRAMES; i++) frame();           // Compiles the code, and lets buffers grow to the longest captions.

        var times = new double[FRAMES];
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < FRAMES; i++) times[i] = ThreadClock.Measure(frame);
        long bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        Array.Sort(times);

        var rows = rig.FindAll<UiListEntry>().FindAll(entry => entry.List == list);
        int inView = (int)(height / rows.Min(row => row.SceneObject.Rect!.Rect.Height)) + 2;           // the first and the last row may be partly visible
        Console.WriteLine($"{scene}: {list.GetEntryCount():N0} rows, {rows.Count} row objects for at most {inView} in view.");
        Console.WriteLine(
            $"Frames while scrolling: median {times[FRAMES / 2]:0.00} ms, 99th percentile {times[FRAMES * 99 / 100]:0.00} ms, {bytes / FRAMES} bytes each.");
        return list.GetEntryCount() > inView && rows.Count <= inView && bytes / FRAMES <= mostBytes && times[FRAMES * 99 / 100] < MOST_MILLISECONDS;
    }
}
