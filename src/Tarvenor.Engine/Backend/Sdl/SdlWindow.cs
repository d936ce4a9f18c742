using SDL;
using static SDL.SDL3;

namespace Tarvenor.Engine;

/// <summary>The game window, implemented with SDL.</summary>
sealed unsafe class SdlWindow : IWindow
{
    readonly GlContext _context;
    readonly SdlEvents _events;
    readonly nint[] _pointers = new nint[Enum.GetValues<PointerShape>().Length];
    /// <summary>False if the size was only set for this run.</summary>
    readonly bool _remembersSize;
    PointerShape _pointer;
    bool _isShown;

    /// <summary>Creates a hidden window, which `Show` makes visible.</summary>
    public SdlWindow(AppOptions options)
    {
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");              // SDL would otherwise send additional mouse events for touches.
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1");              // The .NET runtime has its own handlers.
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1");         // SDL would otherwise keep the display on until it is told not to.
        if (options.Title.Length > 0)
        {
            SDL_SetHint(SDL_HINT_APP_NAME, options.Title);
            SDL_SetHint(SDL_HINT_APP_ID, options.Title);            // The window class, which would otherwise be "dotnet".
        }
        var (width, height) = options.Size ?? (1280, 720);
        _context = new(options.Title, width, height, offscreen: false);
        _remembersSize = options.Size == null;
        if (_remembersSize) FitScreen();
        SDL_SetWindowAspectRatio(Handle, WindowSize.NarrowestAspect, 0);
        SDL_SetWindowMinimumSize(Handle, (int)(WindowSize.SmallestHeight * WindowSize.NarrowestAspect), WindowSize.SmallestHeight);
        if (options.Icon is { } icon) SetIcon(icon);
        _events = new(this);
        X11Presses.CountOnce();
        Gpu = new(_context, hidden: false);
        Measure();
    }

    public GlGpu Gpu { get; }
    public int Width { get; private set; }
    public int Height { get; private set; }
    public float Scale { get; private set; } = 1;
    /// <summary>Pixels per unit of SDL's coordinates.</summary>
    public float Density { get; private set; } = 1;
    /// <summary>Also true before the window is first shown, so that the startup runs at the full frame rate.</summary>
    public bool IsVisible =>
        !_isShown || !Has(SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_OCCLUDED | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
    public bool HasFocus => Has(SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS);
    SDL_Window* Handle => _context.Window;

    public string Title { set => SDL_SetWindowTitle(Handle, value); }
    public string Clipboard { get => SDL_GetClipboardText() ?? ""; set => SDL_SetClipboardText(value); }
    public bool ScreenMaySleep
    {
        set
        {
            if (value == SDL_ScreenSaverEnabled()) return;
            if (!value)
            {
                SDL_DisableScreenSaver();
                return;
            }
            SDL_EnableScreenSaver();
            X11ScreenSaver.Resume(Handle);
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

    public void Show()
    {
        if (_isShown) return;
        _isShown = true;
        SDL_ShowWindow(Handle);
    }

    public void Raise()
    {
        if (Has(SDL_WindowFlags.SDL_WINDOW_MINIMIZED)) SDL_RestoreWindow(Handle);
        SDL_RaiseWindow(Handle);
    }

    public void ToggleFullScreen() => SDL_SetWindowFullscreen(Handle, !Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN));

    /// <summary>Stores the size for the next start, unless the window is maximised or in full screen.</summary>
    public void RememberSize()
    {
        if (!_remembersSize || Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN | SDL_WindowFlags.SDL_WINDOW_MAXIMIZED)) return;
        int width, height;
        if (SDL_GetWindowSize(Handle, &width, &height)) WindowSize.Remember(width, height);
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

    /// <summary>Reads the current size and scale.</summary>
    public void Measure()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(Handle, &width, &height);
        (Width, Height) = (Math.Max(width, 1), Math.Max(height, 1));
        (Scale, Density) = (NotZero(SDL_GetWindowDisplayScale(Handle)), NotZero(SDL_GetWindowPixelDensity(Handle)));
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
        var (width, height) = WindowSize.For(room.w, room.h);
        SDL_SetWindowSize(Handle, width, height);
        SDL_SetWindowPosition(Handle, room.x + (room.w - width) / 2, room.y + (room.h - height) / 2);
        SDL_SyncWindow(Handle);
    }

    /// <summary>If the file is missing or unreadable, the window keeps the system's default icon.</summary>
    void SetIcon(string pngFile)
    {
        var icon = SDL_LoadPNG(pngFile);
        if (icon == null) return;
        SDL_SetWindowIcon(Handle, icon);
        SDL_DestroySurface(icon);
    }

    bool Has(SDL_WindowFlags anyOf) => (SDL_GetWindowFlags(Handle) & anyOf) != 0;

    static float NotZero(float scale) => scale > 0 ? scale : 1;
}
