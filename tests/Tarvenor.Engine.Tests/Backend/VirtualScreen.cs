using System.ComponentModel;
using System.Diagnostics;

namespace Tarvenor.Engine.Tests.Backend;

/// <summary>A virtual X display for tests with real windows.</summary>
sealed class VirtualScreen : IDisposable
{
    readonly Process _server;

    /// <summary>Skips the test if Xvfb is not installed.</summary>
    public VirtualScreen(int width, int height)
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "virtual screens are a matter of Linux");
        try
        {
            _server = Process.Start(new ProcessStartInfo("Xvfb", ["-displayfd", "1", "-nolisten", "tcp", "-screen", "0", $"{width}x{height}x24"])
            {
                RedirectStandardOutput = true,
                RedirectStandardError = true,
            })!;
        }
        catch (Win32Exception)
        {
            Assert.Skip("Xvfb is missing");
            throw;
        }
        // Native libraries do not read the runtime's own copy of the environment variables.
        SDL.SDL3.SDL_setenv_unsafe("DISPLAY", ":" + _server.StandardOutput.ReadLine(), 1);
    }

    public void Dispose()
    {
        SDL.SDL3.SDL_unsetenv_unsafe("DISPLAY");
        _server.Kill();
        _server.WaitForExit();
        _server.Dispose();
    }
}
