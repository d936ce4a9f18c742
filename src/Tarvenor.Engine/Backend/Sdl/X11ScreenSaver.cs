using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Tarvenor.Engine;

/// <summary>Lets the X server's own screen saver run again. SDL suspends it on desktops without a service for that, but does not undo it there.</summary>
static unsafe class X11ScreenSaver
{
    public static void Resume(SDL_Window* window)
    {
        nint display = SDL_GetPointerProperty(SDL_GetWindowProperties(window), SDL_PROP_WINDOW_X11_DISPLAY_POINTER, 0);
        if (display == 0 || !NativeLibrary.TryLoad("libXss.so.1", out nint library)) return;
        if (NativeLibrary.TryGetExport(library, "XScreenSaverSuspend", out nint suspend)) ((delegate* unmanaged<nint, int, void>)suspend)(display, 0);
    }
}
