using Tarvenor.Engine.Testing;

namespace Tarvenor.Engine;

/// What the program stands on: a real window and graphics card, or twins that show nothing.
/// Both may be exchanged while objects live (a test opens a card for a picture). So whoever holds something of the card
/// makes it when it is first drawn, and makes it anew when `Maker` is another than `Host.Gpu`.
static class Host
{
    /// Opening a card takes longer than most tests, so it stays for the next one.
    static GlGpu? s_hiddenCard;

    static Host() => Statics.OnReset(Reset);

    public static IWindow Window { get; set; } = new NullWindow(1920, 1080);
    public static IGpu Gpu { get; set; } = new NullGpu();

    /// A card that draws pictures as large as the window, which nobody sees. False if this machine has none.
    public static bool OpenCard()
    {
        if (Gpu.Draws) return true;
        try
        {
            s_hiddenCard ??= new(new("Tarvenor", 64, 64, hidden: true), hidden: true);
        }
        catch (NoScreenException)
        {
            return false;
        }
        s_hiddenCard.MakeCurrent();
        Gpu = s_hiddenCard;
        Device.Graphics = s_hiddenCard.Facts;
        return true;
    }

    /// The whole picture, as it would stand in the window.
    public static Picture TakePicture()
    {
        var picture = new Picture(Window.Width, Window.Height, new byte[Window.Width * Window.Height * 4]);
        Gpu.Read(null, new(0, 0, picture.Width, picture.Height), picture.Pixels);
        return picture;
    }

    static void Reset()
    {
        Window = new NullWindow(1920, 1080);
        Gpu = new NullGpu();
    }
}
