using Tarvenor.Engine.Testing;

namespace Tarvenor.Engine;

/// What the program stands on: a real window and graphics card, or twins that show nothing.
/// Both may be exchanged while objects live (a test opens a card for a picture). So whoever holds something of the card
/// makes it when it is first drawn, and makes it anew when `Maker` is another than `Host.Gpu`.
static class Host
{
    static Host() => Statics.OnReset(Reset);

    public static IWindow Window { get; set; } = new NullWindow(1920, 1080);
    public static IGpu Gpu { get; set; } = new NullGpu();

    static void Reset()
    {
        Window = new NullWindow(1920, 1080);
        Gpu = new NullGpu();
    }
}
