namespace Tarvenor.Services.Trackers;

/// The keys of what events tell.
public static class TrackingParameters
{
    public const string LIFECYCLE = "lifecycle";
    public const string LOADING_STEP_ID = "loading_step_id";
}
