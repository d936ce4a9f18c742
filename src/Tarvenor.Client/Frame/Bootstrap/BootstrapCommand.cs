/*
 * Runs the first steps of a login in a fixed order: failure handler, game channel, services,
 * language, modules, and then BootstrapFinishedSignal. Two handlers outlive Execute: one follows
 * the state of the REST channel and reconnects it, the other turns failed master requests into a
 * GameErrorSignal. They rely on the injected members and on m_restChannel, so these must stay
 * usable after Execute returns.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Devices;
using Tarvenor.Frame.Locales;
using Tarvenor.Frame.Master;
using Tarvenor.Frame.Prefs;
using Tarvenor.Net;
using Tarvenor.Net.Channels;
using Tarvenor.Net.Http;
using Tarvenor.Services.Logging;
using Tarvenor.Services.Logging.Native;
using Tarvenor.Services.Logging.Sinks;
using Tarvenor.Services.Modules;
using Tarvenor.Services.SignOns;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Frame.Bootstrap;

/// <summary>Connects the gateways, wakes the services that must hear every push, loads the texts, and sets up the log and the modules.</summary>
public sealed class BootstrapCommand : Command
{
    /// <summary>
    /// Filled by SetupGameServerGateway before the state handler is attached, so the handler does
    /// not meet the null.
    /// </summary>
    ICommunicationChannel m_restChannel = null!;

    [Inject] public IRoutineRunner RoutineRunner { get; set; }
    [Inject] public IServerGateway ServerGateway { get; set; }
    [Inject(ServerGatewayTypes.MASTER)] public IServerGateway MasterServerGateway { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public CreateHttpConnectionProvider CreateHttpConnection { get; set; }
    [Inject] public GameErrorSignal GameErrorSignal { get; set; }
    [Inject] public BootstrapFinishedSignal BootstrapFinishedSignal { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }
    [Inject] public LoadLanguageSignal LoadLanguageSignal { get; set; }
    [Inject] public Binder InjectionBinder { get; set; }

    public override void Execute()
    {
        // Attached before the other steps, so that a master request failing during them is already
        // reported.
        MasterServerGateway.OnRequestFailure += OnMasterRequestFailure;
        SetupGameServerGateway();
        BootstrapServices.Make(InjectionBinder);
        SetupLocalization();
        SetupModularity();
        BootstrapFinishedSignal.Dispatch();
    }

    void SetupGameServerGateway()
    {
        m_restChannel = new QueuedCommunicationChannel(CreateHttpConnection(null), RoutineRunner) { DisconnectOnFailure = false };
        // The handler is attached before Open, so that IsHttpConnected also follows the first
        // change to Connected.
        m_restChannel.OnStateChange += OnRestChannelStateChange;
        ServerGateway.AddResponder(m_restChannel, MainContext.REST_RESPONDER_IDENTIFIER);
        m_restChannel.Open();
    }

    void SetupLocalization()
    {
        // A stored locale wins; the one of the device counts only when parsing gives Locale.None.
        var locale = LocaleHelper.Parse(TvPlayerPrefs.Locale);
        if (locale == Locale.None) locale = DeviceInfo.GetLocale();
        LocalizationData.Instance.SetLocale(locale);
        // The culture comes from the first two characters of the enum name, so a Locale name needs
        // at least two or the range throws.
        VexelCultureInfo.SetCurrentCultureFromLocalizationLanguage(locale.ToString()[..2]);
        LoadLanguageSignal.Dispatch();
    }

    /// <summary>Once for the whole program: a logout leaves both alone.</summary>
    static void SetupModularity()
    {
        var modules = ModularityService.Instance;
        // Execute can run again in the same program; this check keeps the log handler and the
        // modules from being added twice.
        if (modules.IsReady) return;
        CoreLogger.AddHandler(new CoreLoggerVexelHandler(EngineLog.Handler));
        modules.Install<CoreLoggerModule>();
        modules.Install<SingleSignOnModule>();
        modules.Initialize();
        SingleSignOnManager.Initialize();
    }

    void OnRestChannelStateChange(object sender, CommunicationStateChangeEventArgs args)
    {
        // Any state other than Connected counts as not connected, but only Disconnected asks for a
        // reconnect.
        ApplicationModel.IsHttpConnected = args.NewState == ChannelConnectionState.Connected;
        if (args.NewState == ChannelConnectionState.Disconnected) m_restChannel.Reconnect();
    }

    void OnMasterRequestFailure(GatewayRequestFailedData failure)
    {
        // An unknown error is left out of the tracking, yet the player is still told about it.
        if (failure.Error != MasterError.ERROR_UNKNOWN_ERROR) LuminaAnswers.LogMasterServerLoginError(failure.Error);
        GameErrorSignal.Dispatch(MasterFailures.Describe(failure, TvPlayerPrefs));
    }
}
