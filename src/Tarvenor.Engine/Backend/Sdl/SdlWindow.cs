using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Tarvenor.Engine;

/// The game's window on the screen.
sealed unsafe class SdlWindow : IWindow
{
    /// Screens of the game need this width for their height, and this height to be legible.
    const float NARROWEST = 4f / 3;
    const int SMALLEST_HEIGHT = 480;
    /// Share of the screen that the window takes at first.
    const float FIRST_SHARE = 0.85f;

    readonly GlContext _context;
    readonly SdlEvents _events;
    readonly nint[] _pointers = new nint[Enum.GetValues<PointerShape>().Length];
    PointerShape _pointer;

    public SdlWindow(string title, (int Width, int Height)? size)
    {
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");              // a finger is no mouse too
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1");              // the runtime has its own
        var (width, height) = size ?? (1280, 720);
        _context = new(title, width, height, hidden: false);
        if (size == null) FitScreen();
        SDL_SetWindowAspectRatio(Handle, NARROWEST, 0);
        SDL_SetWindowMinimumSize(Handle, (int)(SMALLEST_HEIGHT * NARROWEST), SMALLEST_HEIGHT);
        _events = new(this);
        Gpu = new(_context, hidden: false);
        Measure();
    }

    public GlGpu Gpu { get; }
    public int Width { get; private set; }
    public int Height { get; private set; }
    public float Scale { get; private set; } = 1;
    /// Pixels to one unit in which the system tells places.
    public float Density { get; private set; } = 1;
    public bool IsVisible =>
        (SDL_GetWindowFlags(Handle) & (SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_OCCLUDED | SDL_WindowFlags.SDL_WINDOW_HIDDEN)) == 0;
    SDL_Window* Handle => _context.Window;

    public string Title { set => SDL_SetWindowTitle(Handle, value); }
    public string Clipboard { get => SDL_GetClipboardText() ?? ""; set => SDL_SetClipboardText(value); }
    public bool ScreenMaySleep
    {
        set
        {
            if (value) SDL_EnableScreenSaver();
            else SDL_DisableScreenSaver();
        }
    }
    public PointerShape Pointer
    {
        set
        {
            if (value == _pointer) return;
            _pointer = value;
            ref nint made = ref _pointers[(int)value];
            if (made == 0)
                made = (nint)SDL_CreateSystemCursor(value switch
                {
                    PointerShape.Hand => SDL_SystemCursor.SDL_SYSTEM_CURSOR_POINTER,
                    PointerShape.Text => SDL_SystemCursor.SDL_SYSTEM_CURSOR_TEXT,
                    _ => SDL_SystemCursor.SDL_SYSTEM_CURSOR_DEFAULT,
                });
            SDL_SetCursor((SDL_Cursor*)made);
        }
    }

    public void Read(List<WindowEvent> into) => _events.Read(into);

    public void BeginText(Rect place)
    {
        var area = new SDL_Rect
        {
            x = (int)(place.X / Density),
            y = (int)((Height - place.Y - place.Height) / Density),
            w = (int)(place.Width / Density),
            h = (int)(place.Height / Density),
        };
        SDL_SetTextInputArea(Handle, &area, 0);
        if (!SDL_TextInputActive(Handle)) SDL_StartTextInput(Handle);
    }
    public void EndText() => SDL_StopTextInput(Handle);

    /// Sizes and scale as they are now.
    public void Measure()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(Handle, &width, &height);
        (Width, Height) = (Math.Max(width, 1), Math.Max(height, 1));
        (Scale, Density) = (NotZero(SDL_GetWindowDisplayScale(Handle)), NotZero(SDL_GetWindowPixelDensity(Handle)));
    }

    /// In a box of the system, if there is a screen.
    public static void ShowError(string title, string message)
    {
        try
        {
            SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, message, null);
        }
        catch (DllNotFoundException)
        {
            // that may be the very message
        }
    }

    public void Dispose()
    {
        foreach (nint pointer in _pointers)
            if (pointer != 0) SDL_DestroyCursor((SDL_Cursor*)pointer);
    }

    void FitScreen()
    {
        SDL_Rect room;
        if (!SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(Handle), &room)) return;
        int height = (int)(Math.Min(room.h, room.w * 9 / 16) * FIRST_SHARE);
        SDL_SetWindowSize(Handle, height * 16 / 9, height);
        SDL_SetWindowPosition(Handle, room.x + (room.w - height * 16 / 9) / 2, room.y + (room.h - height) / 2);
        SDL_SyncWindow(Handle);
    }

    static float NotZero(float scale) => scale > 0 ? scale : 1;
}
