namespace Tarvenor.Engine;

/// What the program stands on: a real window and graphics card, or twins that show nothing.
/// Both may be exchanged while objects live (a test opens a card for a picture). So whoever holds something of the card
/// makes it when it is first drawn, and makes it anew when `Maker` is another than `Host.Gpu`.
static class Host
{
    /// Opening a card takes longer than most tests, so it stays for the next one.
    static GlGpu? s_hiddenCard;
    /// A card answers only the thread that opened it, and after a test that awaits something the next ones run on another.
    static int s_cardThread;

    static Host() => Statics.OnReset(Reset);

    public static IWindow Window { get; set; } = new NullWindow(1920, 1080);
    public static IGpu Gpu { get; set; } = new NullGpu();
    public static IAudio Audio { get; set; } = new NullAudio();

    public static void OpenWindow(AppOptions options)
    {
        s_hiddenCard?.Dispose();                                    // it may have chosen to do without a screen
        s_hiddenCard = null;
        var window = new SdlWindow(options);
        Window = window;
        Gpu = window.Gpu;
        Audio = new SdlAudio();
        Device.Graphics = window.Gpu.Facts;
    }

    /// A window that nobody sees, for a picture of this size.
    public static void OpenPicture((int Width, int Height) size)
    {
        Window = new NullWindow(size.Width, size.Height);
        OpenCard();
    }

    /// A card that draws pictures as large as the window, which nobody sees.
    public static void OpenCard()
    {
        if (Gpu.Draws) return;
        if (s_hiddenCard == null || s_cardThread != Environment.CurrentManagedThreadId)
            (s_hiddenCard, s_cardThread) = (new(new("Tarvenor", 64, 64, offscreen: true), hidden: true), Environment.CurrentManagedThreadId);
        s_hiddenCard.MakeCurrent();
        Gpu = s_hiddenCard;
        Device.Graphics = s_hiddenCard.Facts;
    }

    /// The whole picture, as it would stand in the window.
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
        // Nobody frees what the assets of a finished test have on the card that stays.
        if (s_cardThread == Environment.CurrentManagedThreadId) s_hiddenCard?.Clear();
        Window = new NullWindow(1920, 1080);
        Gpu = new NullGpu();
        Audio = new NullAudio();
    }
}
