namespace Tarvenor.Services.Trackers;

/// Reports loading steps, pausing and resuming to the game server.
public interface ITrackingService
{
    Promise<Resp.Track> Track(TrackingEvent trackingEvent);
    Promise<Resp.Track> ReadyToPlay(ReadyToPlayTrackingData data);
    void LoadEventLogin();
    void LoadEventStep(string step);
    void LoadEventAssetBundleLoaded(string bundle);
}
