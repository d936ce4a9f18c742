namespace Tarvenor.Services.Trackers;

/// Where the program goes.
public static class TrackingLifecycleType
{
    public const string TO_BACKGROUND = "to_background";
    public const string TO_FOREGROUND = "to_foreground";
}
