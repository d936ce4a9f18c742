using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Tarvenor.Engine;

/// <summary>Keeps SDL from counting a very short click twice. The X server reports each press for the mouse itself and for the pointer that all mice share.
/// A window manager may hold back the second report until the button is up again, and SDL takes it for another click then.</summary>
static unsafe class X11Presses
{
    /// <summary>The time of the last release, in the server's milliseconds. Second reports do not set it: they may come after the next click.</summary>
    static nuint s_released;

    public static void CountOnce() => SDL_SetX11EventHook(&IsNew, 0);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool IsNew(nint data, nint e)
    {
        const int generic = 35, press = 4, release = 5;
        var head = (GenericEvent*)e;
        if (head->Type != generic || head->Kind is not (press or release)) return true;
        var button = (DeviceEvent*)head->Data;
        bool isFirstReport = button->Device == button->Source;
        if (head->Kind == press) return isFirstReport || button->Time > s_released;
        if (isFirstReport) s_released = button->Time;
        return true;
    }

    /// <summary>Xlib's `XGenericEventCookie`.</summary>
    [StructLayout(LayoutKind.Sequential)]
    readonly struct GenericEvent
    {
        public readonly int Type;
        readonly nuint _serial;
        readonly int _isSent;
        readonly nint _display;
        readonly int _extension;
        public readonly int Kind;
        readonly uint _cookie;
        public readonly nint Data;
    }

    /// <summary>The beginning of `XIDeviceEvent`. The device is the shared pointer or the source itself.</summary>
    [StructLayout(LayoutKind.Sequential)]
    readonly struct DeviceEvent
    {
        readonly int _type;
        readonly nuint _serial;
        readonly int _isSent;
        readonly nint _display;
        readonly int _extension, _kind;
        public readonly nuint Time;
        public readonly int Device, Source;
    }
}
