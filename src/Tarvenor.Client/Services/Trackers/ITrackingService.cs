namespace Tarvenor.Services.Trackers;

/// Tells the game server how the game comes up, and when it is left and taken up again.
public interface ITrackingService
{
    Promise<Resp.Track> Track(TrackingEvent trackingEvent);
    Promise<Resp.Track> ReadyToPlay(ReadyToPlayTrackingData data);
    void LoadEventLogin();
    void LoadEventStep(string step);
    void LoadEventAssetBundleLoaded(string bundle);
}
