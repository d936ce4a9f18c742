namespace Tarvenor.Engine;

/// The game's picture in the window.
public static class Screen
{
    static Screen() => Statics.OnReset(static () => Resized = null);

    /// In pixels.
    public static int Width => Host.Window.Width;
    public static int Height => Host.Window.Height;
    /// Never 0, because distances in centimetres are calculated with it.
    public static float Dpi => 96 * Host.Window.Scale;

    /// False while another window has the keyboard focus.
    public static bool HasFocus => Host.Window.HasFocus;

    /// True to keep the display on.
    public static bool NeverSleep
    {
        get;
        set => Host.Window.ScreenMaySleep = !(field = value);
    }

    /// Raised at the beginning of the first frame with the new size.
    public static event Action? Resized;

    internal static void TellResized()
    {
        if (Resized == null) return;
        foreach (Action listener in Resized.GetInvocationList()) App.Guard(listener);
    }
}
