namespace Tarvenor.Services.Trackers;

/// Parameter names of tracking events.
public static class TrackingParameters
{
    public const string LIFECYCLE = "lifecycle";
    public const string LOADING_STEP_ID = "loading_step_id";
}
