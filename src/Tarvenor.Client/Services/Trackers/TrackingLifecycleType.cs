/*
 * Names the two directions of a lifecycle change as they are sent, verbatim, to the server.
 */
namespace Tarvenor.Services.Trackers;

/// <summary>Values of the parameter `TrackingParameters.LIFECYCLE`.</summary>
public static class TrackingLifecycleType
{
    public const string TO_BACKGROUND = "to_background";
    public const string TO_FOREGROUND = "to_foreground";
}
