using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>Runs the program from the opening of the window to its exit code.</summary>
static class MainLoop
{
    const float PICTURE_FRAME_SECONDS = 1f / 60;

    public static int Run(AppOptions options)
    {
        try
        {
            if (options.DataFolder is { } folder) Device.DataFolder = Path.GetFullPath(folder);
            if (options.Picture != null) Host.OpenPicture(options.Size ?? (1920, 1080));
            else if (!options.Headless) Host.OpenWindow(options);
            using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, QuitInstead);
            using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, QuitInstead);
            using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, QuitInstead);
            SortingLayers.Names = options.SortingLayers;
            foreach (var assembly in options.Assemblies) App.Register(assembly);
            if (!Scenes.Names.Contains(options.FirstScene)) return Fail(options, $"There is no scene \"{options.FirstScene}\".");
            var first = Scenes.Load(options.FirstScene, LoadMode.Single);
            if (options.Picture == null) return Play(first, options);
            return options.Until == null ? TakePicture(first, options) : PlayForPicture(first, options);
        }
        catch (Exception e) when (e is NoScreenException or DllNotFoundException or IOException)
        {
            return Fail(options, e.Message);
        }
        finally
        {
            Scenes.Clear();
            Host.Close();
            Statics.Reset();
        }
    }

    static int Play(AsyncOperation first, AppOptions options)
    {
        var watch = Stopwatch.StartNew();
        var clock = new FrameClock();
        var pace = new FramePace();
        var memory = new MemoryWatch();
        while (App.ExitCode == null)
        {
            if (options.Needed is { IsFaulted: true } failed) failed.GetAwaiter().GetResult();
            float seconds = clock.Next(out bool slept);
            App.Frame(seconds, slept);
            if (first.IsDone) Host.Window.Show();       // The window is shown with its first rendered picture.
            if (Host.Window.IsVisible) Host.Gpu.Present(App.VSyncCount);
            memory.Look();
            // Without a first scene, the window would stay empty. The error has been reported already.
            if (first.Error != null) App.Quit(1);
            if (options.Until?.Invoke() == true)
            {
                if (options.Picture != null) return 0;
                App.Quit();
            }
            else if (options.Until != null && watch.Elapsed > options.UntilAtMost)
            {
                EngineLog.Print("It did not come so far in time.");
                App.Quit(1);
            }
            pace.Wait(App.TargetFrameRate, Host.Window.IsVisible);
        }
        End();
        return App.ExitCode.Value;
    }

    static int PlayForPicture(AsyncOperation first, AppOptions options)
    {
        int code = Play(first, options);
        if (code != 0) return code;
        code = TakePicture(first, options, new());
        End();
        return code;
    }

    static void End()
    {
        App.TellQuitting();
        Settings.Save();
        Reminders.Flush();
    }

    /// <summary>Renders a picture with fixed time steps, so that the result is the same in each run. Any error leads to exit code 1.</summary>
    /// <param name="clock">Real time, for a game with a server, which disconnects clients whose time is too slow.</param>
    static int TakePicture(AsyncOperation first, AppOptions options, FrameClock? clock = null)
    {
        int errors = 0;
        void Count(Exception exception, object? source) => errors++;
        EngineLog.Reported += Count;
        Rng.Shared = new(1);
        for (float left = options.PictureFrames; left > 0 && App.ExitCode == null && first.Error == null;)
        {
            Background.WaitForAll();
            float seconds = clock?.Next(out _) ?? PICTURE_FRAME_SECONDS;
            App.Frame(seconds);
            Host.Gpu.Present(0);
            if (first.IsDone) left -= Math.Max(1, seconds / PICTURE_FRAME_SECONDS);
        }
        File.WriteAllBytes(options.Picture!, Host.TakePicture().EncodePng());
        EngineLog.Reported -= Count;
        return errors > 0 ? 1 : App.ExitCode ?? 0;
    }

    /// <summary>Also shows a message box, for players who have started the program without a console.</summary>
    static int Fail(AppOptions options, string message)
    {
        EngineLog.Print(message);
        if (options.Picture == null && !options.Headless) MessageBox.Show(options.Title, message, "OK");
        return 1;
    }

    static void QuitInstead(PosixSignalContext signal)
    {
        signal.Cancel = true;
        App.Post(static () => App.Quit());
    }
}
