/*
 * Builds two kinds of request, general events and the ready-to-play report, and adds the same
 * device parameters to both. Loading steps go through LoadEventStep, which wraps them in the
 * shared TechnicalLoadApp event and calls Track. Bundles loaded before the login wait in
 * m_pendingBundles until LoadEventLogin reports them. Answers to both requests arrive in
 * HandleResponse, which resolves the promise.
 */
using Tarvenor.Core;
using Tarvenor.Frame.Devices;
using Tarvenor.Frame.Prefs;
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Services.Trackers;

/// <summary>Sends tracking events to the player's game server, and to no other server.</summary>
public sealed class TrackingService : TvService, ITrackingService
{
    const string METHOD_TRACK = "track";
    const string METHOD_READY_TO_PLAY = "ready_to_play";

    static readonly Type[] s_associatedResponses = [typeof(Resp.Track)];

    readonly Req.Parameter[] m_deviceParameters =
    [
        Parameter("networkType", DeviceInfo.GetNetworkType()),
        Parameter("deviceId", DeviceId.GetDeviceId()),
        Parameter("operatingSystemName", DeviceInfo.GetOperatingSystemName()),
        Parameter("operatingSystemVersion", DeviceInfo.GetOperatingSystemVersion()),
        Parameter("deviceHardware", DeviceInfo.GetDeviceModel()),
    ];

    /// <summary>Bundles that were loaded before the login. They are reported when it completes.</summary>
    readonly List<string> m_pendingBundles = [];

    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }

    public override string ServiceName => "tracking";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public override void PostConstruct()
    {
        base.PostConstruct();
        ShowLoadingIndicatorOnDelay = false;
        // Pending bundles are reported in a loop that does not wait for answers, so several track
        // requests can be open at once.
        AllowedConcurrentMethods = [METHOD_TRACK, METHOD_READY_TO_PLAY];
    }

    public Promise<Resp.Track> Track(TrackingEvent trackingEvent)
    {
        var request = new Req.Tracking { eventType = trackingEvent.Type, eventName = trackingEvent.Name };
        request.@params.AddRange(m_deviceParameters);
        foreach (var (key, value) in trackingEvent.Parameters) request.@params.Add(Parameter(key, value));
        // Events such as TechnicalLoadApp are shared instances. Without clearing, a parameter of
        // this call would be sent again with the next one, so it must happen after the copy above.
        trackingEvent.Parameters.Clear();
        return SendRequest<Resp.Track>(METHOD_TRACK, request);
    }

    public Promise<Resp.Track> ReadyToPlay(ReadyToPlayTrackingData data)
    {
        var request = new Req.ReadyToPlay
        {
            brick = data.bricks,
            food = data.food,
            gold = data.gold,
            power = data.power,
            premiumPoints = data.premiumPoints,
            upkeep = data.upkeep,
            worship = data.worship,
            x = data.x,
            y = data.y,
        };
        request.@params.AddRange(m_deviceParameters);
        return SendRequest<Resp.Track>(METHOD_READY_TO_PLAY, request);
    }

    public void LoadEventLogin()
    {
        // The bundles come first, so that their steps are sent before the login step, in the order
        // of loading.
        ReportPendingBundles();
        LoadEventStep(LoadingSteps.LOGIN_SUCCESSFUL);
    }

    /// <summary>Loading steps are reported only until the city has been loaded once on this device.</summary>
    public void LoadEventStep(string step)
    {
        // A counter of 0 sends the step, and 1 or more skips it before the shared event is
        // touched.
        if (TvPlayerPrefs.CityLoadCounter < 1) Track(TrackingEvent.TechnicalLoadApp.SetParameter(TrackingParameters.LOADING_STEP_ID, step));
    }

    public void LoadEventAssetBundleLoaded(string bundle)
    {
        m_pendingBundles.Add(bundle);
        // After the login the bundle is reported at once, otherwise it stays in the list.
        if (LoginModel.IsLoggedIn) ReportPendingBundles();
    }

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        if (response is Resp.Track track) ResolvePromise(track);
    }

    void ReportPendingBundles()
    {
        foreach (string bundle in m_pendingBundles) LoadEventStep(StringFormat.Format(LoadingSteps.ASSET_BUNDLE_LOADED, bundle));
        // Emptied even when LoadEventStep sent nothing, so no bundle is reported twice.
        m_pendingBundles.Clear();
    }

    static Req.Parameter Parameter(string key, string value) => new() { key = key, value = value };
}
