namespace Tarvenor.Engine;

/// <summary>The game's picture in the window.</summary>
public static class Screen
{
    static Screen() => Statics.OnReset(static () => Resized = null);

    /// <summary>In pixels.</summary>
    public static int Width => Host.Window.Width;
    public static int Height => Host.Window.Height;
    /// <summary>Never 0, because distances in centimetres are calculated with it.</summary>
    public static float Dpi => 96 * Host.Window.Scale;

    /// <summary>False while another window has the keyboard focus.</summary>
    public static bool HasFocus => Host.Window.HasFocus;

    /// <summary>True to keep the display on.</summary>
    public static bool NeverSleep
    {
        get;
        set => Host.Window.ScreenMaySleep = !(field = value);
    }

    /// <summary>Raised at the beginning of the first frame with the new size.</summary>
    public static event Action? Resized;

    internal static void TellResized()
    {
        if (Resized == null) return;
        foreach (Action listener in Resized.GetInvocationList()) App.Guard(listener);
    }
}
