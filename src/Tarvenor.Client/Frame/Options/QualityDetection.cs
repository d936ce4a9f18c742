namespace Tarvenor.Frame.Options;

/// Finds out how much this machine can draw.
public static class QualityDetection
{
    public const int Q_LOW = 0, Q_MEDIUM = 1, Q_HIGH = 2, Q_SAVEBATTERY = 0;

    /// A desktop's graphics card can draw everything. Without one the processor draws, and needs a smaller task.
    public static int DetectQuality() => ClientSettings.Current.Quality ?? (Device.Graphics.IsSoftware ? Q_LOW : Q_HIGH);
}
