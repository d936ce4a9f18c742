using System.Runtime.InteropServices;
using Tarvenor.Engine.Testing;

namespace Tarvenor.Engine;

/// From the opening of the window to the program's exit code.
static class MainLoop
{
    const float PICTURE_FRAME_SECONDS = 1f / 60;

    public static int Run(AppOptions options)
    {
        try
        {
            if (options.DataFolder is { } folder) Device.DataFolder = Path.GetFullPath(folder);
            if (options.Picture == null) Host.OpenWindow(options.Title, options.Size);
            else Host.OpenPicture(options.Size ?? (1920, 1080));
            using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, QuitInstead);
            using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, QuitInstead);
            SortingLayers.Names = options.SortingLayers;
            foreach (var assembly in options.Assemblies) App.Register(assembly);
            if (!Scenes.Names.Contains(options.FirstScene)) return Fail(options, $"There is no scene \"{options.FirstScene}\".");
            var first = Scenes.Load(options.FirstScene, LoadMode.Single);
            return options.Picture == null ? Play(first) : TakePicture(first, options);
        }
        catch (Exception e) when (e is NoScreenException or DllNotFoundException)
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

    static int Play(AsyncOperation first)
    {
        var clock = new FrameClock();
        var pace = new FramePace();
        var memory = new MemoryWatch();
        while (App.ExitCode == null)
        {
            float seconds = clock.Next(out bool slept);
            App.Frame(seconds, slept);
            Host.Gpu.Present(App.VSyncCount);
            memory.Look();
            // An empty window helps nobody. The error itself was reported already.
            if (first.Error != null) App.Quit(1);
            pace.Wait(App.TargetFrameRate, Host.Window.IsVisible);
        }
        App.TellQuitting();
        Settings.Save();
        return App.ExitCode.Value;
    }

    /// Time and order are the same on each run, and so is the picture. Any error makes the exit code 1.
    static int TakePicture(AsyncOperation first, AppOptions options)
    {
        int errors = 0;
        void Count(Exception exception, object? source) => errors++;
        EngineLog.Reported += Count;
        Rng.Shared = new(1);
        for (int left = options.PictureFrames; left > 0 && App.ExitCode == null && first.Error == null; left -= first.IsDone ? 1 : 0)
        {
            Background.WaitForAll();
            App.Frame(PICTURE_FRAME_SECONDS);
            Host.Gpu.Present(0);
        }
        File.WriteAllBytes(options.Picture!, Host.TakePicture().EncodePng());
        EngineLog.Reported -= Count;
        return errors > 0 ? 1 : App.ExitCode ?? 0;
    }

    /// Also for players who started the program without a console.
    static int Fail(AppOptions options, string message)
    {
        Console.Error.WriteLine(message);
        if (options.Picture == null) SdlWindow.ShowError(options.Title, message);
        return 1;
    }

    static void QuitInstead(PosixSignalContext signal)
    {
        signal.Cancel = true;
        App.Post(static () => App.Quit());
    }
}
