namespace Tarvenor.Frame.Options;

/// <summary>Detects the graphics quality that suits this machine.</summary>
public static class QualityDetection
{
    public const int Q_LOW = 0, Q_MEDIUM = 1, Q_HIGH = 2, Q_SAVEBATTERY = 0;

    /// <summary>The high quality suits every graphics card of a desktop. Software rendering needs the low one.</summary>
    public static int DetectQuality() => ClientSettings.Current.Quality ?? (Device.Graphics.IsSoftware ? Q_LOW : Q_HIGH);
}
