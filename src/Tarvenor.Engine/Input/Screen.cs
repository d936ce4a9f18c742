namespace Tarvenor.Engine;

/// The drawn picture that the window shows.
public static class Screen
{
    static Screen() => Statics.OnReset(static () => Resized = null);

    /// Pixels.
    public static int Width => Host.Window.Width;
    public static int Height => Host.Window.Height;
    /// Never 0: distances in centimetres are computed with it.
    public static float Dpi => 96 * Host.Window.Scale;

    /// False while the player uses another window.
    public static bool HasFocus => Host.Window.HasFocus;

    /// The system does not darken the screen meanwhile.
    public static bool NeverSleep
    {
        get;
        set => Host.Window.ScreenMaySleep = !(field = value);
    }

    /// At the start of the frame in which the new size counts.
    public static event Action? Resized;

    internal static void TellResized()
    {
        if (Resized == null) return;
        foreach (Action listener in Resized.GetInvocationList()) App.Guard(listener);
    }
}
