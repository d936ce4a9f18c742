using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>Suppresses the messages that Linux's sound library ALSA prints to the terminal when it tries to open a missing device.</summary>
static unsafe class AlsaMessages
{
    /// <summary>Replaces the library's error handler by one that prints nothing. The library stays loaded, so that SDL uses the same handler.</summary>
    public static void Silence()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libasound.so.2", out nint library)) return;
        if (NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out nint setHandler))
            ((delegate* unmanaged<delegate* unmanaged<void>, int>)setHandler)(&Ignore);
    }

    /// <summary>The library passes arguments, but the caller removes them, so a handler that reads none need not declare them.</summary>
    [UnmanagedCallersOnly]
    static void Ignore() { }
}
