namespace Tarvenor.Services.Trackers;

/// <summary>Reports loading steps, pausing and resuming to the game server.</summary>
public interface ITrackingService
{
    Promise<Resp.Track> Track(TrackingEvent trackingEvent);
    Promise<Resp.Track> ReadyToPlay(ReadyToPlayTrackingData data);
    void LoadEventLogin();
    void LoadEventStep(string step);
    void LoadEventAssetBundleLoaded(string bundle);
}
