/*
 * Assembles the program: the constructor adds the feature bindings, MapBindings adds the services
 * that this context chooses itself, and the Create methods supply the gateway, web socket,
 * coroutine runner and HTTP provider. Launch then takes its services from the binder, so the
 * mappings must stand before it runs.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Devices;
using Tarvenor.Frame.Options;
using Tarvenor.Model.Chats;
using Tarvenor.Net;
using Tarvenor.Net.Channels;
using Tarvenor.Net.Http;
using Tarvenor.Net.Push;
using Tarvenor.Services.Assets;
using Tarvenor.Services.Sounds;
using Tarvenor.Services.Trackers;
using Tarvenor.Tutorial;
using Tarvenor.Ui.Framework;

namespace Tarvenor.Frame;

/// <summary>The program's root context: the game's features, the interface, and the real network transports.</summary>
public class MainContext : BaseMainContext
{
    internal const string HTTP_API_VERSION = "0.61.0";

    readonly View m_rootView;

    public MainContext(View rootView) : base(rootView)
    {
        // Assigned only after the base constructor has returned, so CreateRoutineRunner, which
        // reads this field, must not be called from that constructor.
        m_rootView = rootView;
        Add<ApplicationBindings>();
        Add<UiBindings>();
        AddAll<IFeatureBindings>();
        Add<TutorialBindings>();
        Add<AudioBindings>();
    }

    /// <summary>The bundle list loads in the background while the player logs in.</summary>
    protected override void Launch()
    {
        // Error tracking comes first, so that it is set up before the other steps run; base.Launch
        // comes last and finds the assets, quality settings and options already initialized.
        ErrorTracking.Initialize(Binder.Get<IErrorTracker>());
        LowMemoryManager.Initialize();
        AssetLoader.Instance.Initialize();
        Binder.Get<TvQualitySettings>().Initialize();
        Binder.Get<OptionsModel>().LoadOptions();
        base.Launch();
    }

    protected override void MapBindings()
    {
        base.MapBindings();
        Binder.Single<IErrorTracker, FaultbeamErrorTracker>();
        Binder.Single<NotificationConnectionManager>();
        Binder.Single<IChatConnectionManager, CoreChatConnectionManager>();
    }

    protected override IServerGateway CreateServerGateway(IGameDataFactory gameDataFactory) => new ProtobufServerGateway(gameDataFactory);
    protected override IWebSocket CreateWebSocket(string url) => new QuickwireWebSocket(url);
    /// <summary>
    /// GetOrAdd lets repeated calls share one component on the root view;
    /// CreateHttpConnectionProvider relies on this when it calls the method again.
    /// </summary>
    protected override TvCoroutineProvider CreateRoutineRunner() => m_rootView.GetOrAdd<TvCoroutineProvider>();

    protected override IConnectionProvider CreateHttpConnectionProvider(Dictionary<string, string>? customHeaders)
    {
        var provider = new VexelWebRequestConnectionProvider(CreateRoutineRunner(), HTTP_API_VERSION, customHeaders, DeviceInfo.GetUserAgent());
        // These values are read once, when the provider is created; a later change of network or
        // locale does not reach them through this method.
        provider.SetPermanentParameter(DeviceInfo.DEVICE_ID, DeviceId.GetDeviceId());
        provider.SetPermanentParameter(DeviceInfo.DEVICE_MODEL, DeviceInfo.GetDeviceModel());
        provider.SetPermanentParameter(DeviceInfo.NETWORK_TYPE, DeviceInfo.GetNetworkType());
        provider.SetPermanentParameter(DeviceInfo.OS_NAME, DeviceInfo.GetOperatingSystemName());
        provider.SetPermanentParameter(DeviceInfo.OS_VERSION, DeviceInfo.GetOperatingSystemVersion());
        provider.SetPermanentParameter(DeviceInfo.LOCALE, DeviceInfo.GetLocale().ToString());
        provider.SetPermanentParameter(ApplicationInfo.CLIENT_VERSION, ApplicationInfo.Version);
        return provider;
    }
}
