using System.Collections.Concurrent;
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.SceneSwitches;

namespace Tarvenor.Play.Tests;

/// <summary>Presses everything that the gallery's windows offer, in states that no short game reaches.</summary>
public sealed class SampleButtonTests
{
    const int MOST_PRESSES = 40, MOST_VISITS = 4, FRAMES_TO_SETTLE = 8;
    const float FRAME = 0.1f;

    /// <summary>Each window in one state. Further states of the gallery rarely have other controls.</summary>
    public static TheoryData<string> Windows =>
        [.. SceneTests.AllScenes.Where(name => name.Split('.') is ["Dialog" or "Overlay" or "Building", _])];

    [Theory]
    [MemberData(nameof(Windows))]
    public void Pressing_everything_breaks_nothing(string window)
    {
        HashSet<string> pressed = [];
        List<string> faults = [];
        // A press may close the window or leave its page, so that it has to be opened again for the other controls.
        for (int visit = 0, before = -1; visit < MOST_VISITS && pressed.Count > before; visit++)
        {
            before = pressed.Count;
            faults.AddRange(Visit(window, pressed));
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults.Distinct()));
    }

    static List<string> Visit(string window, HashSet<string> pressed)
    {
        ConcurrentQueue<string> logged = [];
        List<string> faults = [];
        using var rig = new TestRig().With(GameAssemblies.All);
        AssetBundleHelper.LoadAllNow();
        EngineLog.Written += NoteError;
        try
        {
            rig.Load(window);
            rig.Step(FRAMES_TO_SETTLE, FRAME);
            while (pressed.Count < MOST_PRESSES && ReachableControls.Of(rig).Find(control => pressed.Add(ReachableControls.PathOf(control))) is { } next)
            {
                string name = ReachableControls.NameOf(next);
                rig.Click(TestRig.PointOf(next));
                rig.Step(FRAMES_TO_SETTLE, FRAME);
                faults.AddRange(rig.Errors.Select(error => error.ToString()).Concat(logged)
                    .Where(fault => !fault.Contains("no channel available", StringComparison.Ordinal))      // samples have no server
                    .Select(fault => $"{name}: {fault}"));
                rig.Errors.Clear();
                logged.Clear();
            }
        }
        finally
        {
            EngineLog.Written -= NoteError;
        }
        return faults;

        void NoteError(LogLevel level, object? source, string format, object?[] values)
        {
            if (level == LogLevel.Error) logged.Enqueue(EngineLog.Read(format, values).Text);
        }
    }
}
