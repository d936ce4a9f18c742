using Tarvenor.Client.Tests.Net;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.Prefs;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Client.Tests.Services.Trackers;

public sealed class TrackingServiceTests : IDisposable
{
    readonly NetRig _net = new();
    readonly TrackingService _service = new();
    readonly TvPlayerPrefs _prefs = new();

    public TrackingServiceTests()
    {
        _net.Binder.Value<ITvPlayerPrefs>(_prefs);
        _net.Binder.Inject(_service);
    }

    public void Dispose() => _net.Dispose();

    [Fact]
    public void The_way_to_the_first_city_is_told_in_order_once_somebody_can_hear_it()
    {
        _service.LoadEventAssetBundleLoaded("buildings");
        _net.Step(10);
        Assert.Empty(_net.Server.Requests);

        _net.Binder.Get<LoginModel>().Initialize("", "");
        _service.LoadEventLogin();
        _service.LoadEventAssetBundleLoaded("troops");
        _prefs.CityLoadCounter = 1;
        _service.LoadEventStep(LoadingSteps.CITY_LOADED);
        _service.Track(TrackingEvent.AppLifecycle);
        _net.StepUntil(() => _net.Server.Requests.Count == 4);

        Assert.Equal(
            [
                "technical-load-app Asset-Bundle 'buildings' loaded",
                "technical-load-app Login successful",
                "technical-load-app Asset-Bundle 'troops' loaded",
                "app-lifecycle",
            ],
            _net.Server.Requests.Select(Describe));
    }

    /// <summary>Returns the event's name and everything after the five properties of the machine.</summary>
    string Describe(LoopbackServer.Request request)
    {
        var tracking = (Req.Tracking)_net.Gateway.GameDataFactory.Deserialize(new Req.Tracking().WireName, request.Body)!;
        Assert.Equal(["networkType", "deviceId", "operatingSystemName", "operatingSystemVersion", "deviceHardware"],
            tracking.@params.Take(5).Select(p => p.key));
        return string.Join(' ', [tracking.eventName, .. tracking.@params.Skip(5).Select(p => p.value)]);
    }
}
