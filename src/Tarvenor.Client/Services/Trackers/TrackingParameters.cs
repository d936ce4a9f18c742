namespace Tarvenor.Services.Trackers;

/// <summary>Parameter names of tracking events.</summary>
public static class TrackingParameters
{
    public const string LIFECYCLE = "lifecycle";
    public const string LOADING_STEP_ID = "loading_step_id";
}
