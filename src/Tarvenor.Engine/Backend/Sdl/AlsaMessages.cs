using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// Linux's sound library prints several lines to the terminal at each attempt to open a device that does not exist.
static unsafe class AlsaMessages
{
    /// Replaces the library's error handler with one that prints nothing. The library stays loaded, so that the handler outlasts SDL's attempts.
    public static void Silence()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libasound.so.2", out nint library)) return;
        if (NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out nint setHandler))
            ((delegate* unmanaged<delegate* unmanaged<void>, int>)setHandler)(&Ignore);
    }

    /// The library passes arguments, but the caller removes them, so a handler that reads none need not declare them.
    [UnmanagedCallersOnly]
    static void Ignore() { }
}
