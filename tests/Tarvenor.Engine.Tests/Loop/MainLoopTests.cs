/*
 * Runs the whole application on tiny scenes, feeds the frame clock with made-up times, and lets
 * the log write to a full disk. App.Run finds the scenes below by the name in their attribute, and
 * Counter reports through static fields, because its object is gone when the run returns.
 */
using System.Diagnostics;

namespace Tarvenor.Engine.Tests.Loop;

/// <summary>Tests the main loop: screenshots, the exit code, and computers in sleep mode.</summary>
public sealed class MainLoopTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("tarvenor-loop-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Theory]
    [InlineData("loop test", 0)]
    [InlineData("broken loop test", 1)]
    [InlineData("no such scene", 1)]
    public void A_picture_is_written_and_errors_tell(string scene, int code)
    {
        bool prints = EngineLog.Prints;
        // The failing scenes report errors on purpose, so printing is off during the run and then
        // set back.
        EngineLog.Prints = false;
        string file = Path.Combine(_folder, "picture.png");
        int result = App.Run(
            new() { FirstScene = scene, Assemblies = [GetType().Assembly], DataFolder = _folder, Size = (40, 30), Picture = file, PictureFrames = 3 });
        EngineLog.Prints = prints;

        Assert.Equal(code, result);
        if (code != 0) return;
        var picture = Picture.Decode(File.ReadAllBytes(file));
        Assert.Equal((40, 30), (picture.Width, picture.Height));
        // The run lasts exactly as many frames as PictureFrames asks for.
        Assert.Equal(3, Counter.Frames);
        Assert.True(Counter.Ended);
    }

    [Theory]
    [InlineData(0.02, 0.02, 0.02f, false)]
    [InlineData(5, 5, 5f, false)]                   // a slow frame counts as game time
    [InlineData(0.02, 3600, 0f, true)]              // the stopwatch was stopped during sleep
    [InlineData(3600, 3600, 0f, true)]
    [InlineData(0.02, -3600, 0f, true)]             // the clock was set back
    public void Sleep_is_no_game_time(double stopwatch, double clock, float seconds, bool slept)
    {
        var frames = new FrameClock();
        var (ticks, date) = (Stopwatch.GetTimestamp(), DateTime.UtcNow);
        // The first call only sets the starting point; the second measures from there.
        frames.Next(ticks, date, out _);
        // A gap counts as sleep if the two clocks disagree or if both jump by an hour. It then
        // gives 0 seconds, while 5 seconds on both remain game time.
        float measured = frames.Next(ticks + (long)(stopwatch * Stopwatch.Frequency), date.AddSeconds(clock), out bool found);
        Assert.Equal((seconds, slept), (MathF.Round(measured, 3), found));
    }

    [Fact]
    public void A_full_disk_below_the_log_does_not_end_the_game()
    {
        Assert.SkipUnless(File.Exists("/dev/full"), "only Linux has a file that is always full");
        var before = Console.Error;
        using var disk = new FileStream("/dev/full", FileMode.Open, FileAccess.Write, FileShare.ReadWrite, bufferSize: 0);
        // Without buffers the write fails inside Report, where the error has to be caught, and not
        // later.
        using var full = new StreamWriter(disk) { AutoFlush = true };
        Console.SetError(full);
        try
        {
            EngineLog.Report(new IOException("The disk is full"));
        }
        finally
        {
            // Console.Error belongs to the whole process, so other tests would otherwise write to
            // the full disk.
            Console.SetError(before);
        }
    }

    sealed class Counter : Component
    {
        public static int Frames;
        public static bool Ended;

        /// <summary>
        /// Static values outlive a run, so each one starts by resetting them.
        /// </summary>
        protected override void OnWake() => (Frames, Ended) = (0, false);
        protected override void OnFrame() => Frames++;
        protected override void OnDestroyed() => Ended = true;
    }

    [SceneBuilder("loop test")]
    sealed class LoopScene : ISceneBuilder
    {
        public IEnumerable<float> Build(SceneBuild b)
        {
            b.Object("Counter").Add<Counter>();
            yield return 0.5f;
        }
    }

    [SceneBuilder("broken loop test")]
    sealed class BrokenScene : ISceneBuilder
    {
        public IEnumerable<float> Build(SceneBuild b)
        {
            yield return 0.5f;
            // Comes after a yield, so the error appears in the middle of loading and not when
            // Build is called.
            throw new InvalidOperationException("broken");
        }
    }
}
