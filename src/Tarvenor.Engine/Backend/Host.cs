namespace Tarvenor.Engine;

/// <summary>The current window, GPU and sound device: real ones, or test doubles without any output.
/// They can be replaced while objects exist, for example when a test opens a GPU for a picture. GPU resources must therefore be created
/// when they are first drawn, and created again if their `Maker` is not `Host.Gpu`.</summary>
static class Host
{
    /// <summary>The context for offscreen pictures. Opening one takes longer than most tests, so it is kept for the next test.</summary>
    static GlGpu? s_hiddenCard;
    /// <summary>An OpenGL context belongs to one thread, and tests after an `await` may run on another one.</summary>
    static int s_cardThread;

    static Host() => Statics.OnReset(Reset);

    public static IWindow Window { get; set; } = new NullWindow(1920, 1080);
    public static IGpu Gpu { get; set; } = new NullGpu();
    public static IAudio Audio { get; set; } = new NullAudio();

    public static void OpenWindow(AppOptions options)
    {
        s_hiddenCard?.Dispose();                                    // closed first, because it may have selected the offscreen video driver
        s_hiddenCard = null;
        var window = new SdlWindow(options);
        Window = window;
        Gpu = window.Gpu;
        Audio = new SdlAudio();
        Device.Graphics = window.Gpu.Facts;
    }

    /// <summary>Replaces the window by an invisible one, for a picture of this size.</summary>
    public static void OpenPicture((int Width, int Height) size)
    {
        Window = new NullWindow(size.Width, size.Height);
        OpenCard();
    }

    /// <summary>Opens a GPU that renders into an offscreen picture of the window's size.</summary>
    public static void OpenCard()
    {
        if (Gpu.Draws) return;
        if (s_hiddenCard == null || s_cardThread != Environment.CurrentManagedThreadId)
            (s_hiddenCard, s_cardThread) = (new(new("Tarvenor", 64, 64, offscreen: true), hidden: true), Environment.CurrentManagedThreadId);
        s_hiddenCard.MakeCurrent();
        Gpu = s_hiddenCard;
        Device.Graphics = s_hiddenCard.Facts;
    }

    /// <summary>Returns the whole picture, as the window would show it.</summary>
    public static Picture TakePicture()
    {
        var picture = new Picture(Window.Width, Window.Height);
        Gpu.Read(null, new(0, 0, picture.Width, picture.Height), picture.Bytes);
        return picture;
    }

    public static void Close()
    {
        var (gpu, window, audio) = (Gpu, Window, Audio);
        Reset();
        if (gpu == s_hiddenCard) s_hiddenCard = null;
        audio.Dispose();
        gpu.Dispose();
        window.Dispose();
    }

    static void Reset()
    {
        // Frees the GPU resources of the finished test's assets, because the context is kept.
        if (s_cardThread == Environment.CurrentManagedThreadId) s_hiddenCard?.Clear();
        Window = new NullWindow(1920, 1080);
        Gpu = new NullGpu();
        Audio = new NullAudio();
    }
}
