/*
 * Starts SDL's video system, creates a window and its OpenGL context, and loads the OpenGL
 * functions through SDL. If the window or the context cannot be created, the constructor undoes
 * the earlier steps before it throws. Afterwards GlGpu makes the context current, swaps its
 * buffers and disposes it.
 */
using System.Runtime.InteropServices;
using SDL;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace Tarvenor.Engine;

/// <summary>A system window with an OpenGL 3.3 context. It is created hidden. An offscreen one renders pictures, and needs no display.</summary>
sealed unsafe class GlContext : IDisposable
{
    readonly SDL_GLContextState* _context;
    /// <summary>
    /// No interval has been set yet, so the first Swap with 0 or more sets it.
    /// </summary>
    int _refreshes = -1;

    public GlContext(string title, int width, int height, bool offscreen)
    {
        KeepFreedMemory();
        // SDL tries the drivers in this order, so a display is used only if offscreen rendering is
        // missing. The hint applies to the whole process, so a normal window resets it.
        if (offscreen && OperatingSystem.IsLinux()) SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen,wayland,x11");
        else SDL_ResetHint(SDL_HINT_VIDEO_DRIVER);
        // SDL counts these calls, so each success needs one SDL_QuitSubSystem, either below after
        // a failure or in Dispose.
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO)) throw new NoScreenException(SDL_GetError());

        // macOS supports 3.3 only as a core profile
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 24);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        var flags = SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY | SDL_WindowFlags.SDL_WINDOW_HIDDEN;
        Window = SDL_CreateWindow(title, width, height, offscreen ? flags : flags | SDL_WindowFlags.SDL_WINDOW_RESIZABLE);
        _context = Window == null ? null : SDL_GL_CreateContext(Window);
        if (_context == null)
        {
            // The reason is read first, because the cleanup calls could replace SDL's last error.
            string? reason = SDL_GetError();
            if (Window != null) SDL_DestroyWindow(Window);
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
            throw new NoScreenException(reason);
        }
        Gl = GL.GetApi(name => SDL_GL_GetProcAddress(name));
    }

    public SDL_Window* Window { get; }
    public GL Gl { get; }

    public void MakeCurrent() => SDL_GL_MakeCurrent(Window, _context);

    public void Swap(int refreshes)
    {
        // The interval is set only when it changes: 0 swaps without waiting, 1 waits for the next
        // refresh of the screen.
        if (refreshes != _refreshes) SDL_GL_SetSwapInterval(_refreshes = refreshes);
        SDL_GL_SwapWindow(Window);
    }

    public void Dispose()
    {
        // The reverse of the constructor: the context goes before its window, and the video system
        // last.
        Gl.Dispose();
        SDL_GL_DestroyContext(_context);
        SDL_DestroyWindow(Window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    /// <summary>Software rendering frees and allocates its large buffers in each frame. Keeping the memory makes it 40 % faster.</summary>
    static void KeepFreedMemory()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            // Shifting by 20 turns MiB into bytes. Free memory at the top of the heap goes back to
            // the system only above 512 MiB.
            mallopt(-1, 512 << 20);                                 // M_TRIM_THRESHOLD
            // The heap grows by 64 MiB more than requested, so it has to grow less often.
            mallopt(-2, 64 << 20);                                  // M_TOP_PAD
            mallopt(-3, 512 << 20);                                 // M_MMAP_THRESHOLD
        }
        catch (EntryPointNotFoundException)
        {
            // the C library is not glibc
        }
    }

    [DllImport("libc")]
    static extern int mallopt(int parameter, int value);
}
