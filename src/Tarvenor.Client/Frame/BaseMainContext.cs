/*
 * Builds the object graph of the game: the constructor lists the feature mappings, MapBindings
 * adds the shared values, the two server gateways and the gateway commands, and Launch starts the
 * bootstrap. The transports come from abstract factory methods that MapBindings calls or binds as
 * delegates. The game gateway is bound without a name and gets its REST channel later in
 * BootstrapCommand, while the master gateway is bound under ServerGatewayTypes.MASTER and is wired
 * and opened here. MapBindings has to run before Launch, since BootstrapCommand injects both
 * gateways.
 */
using Tarvenor.Frame.Accounts;
using Tarvenor.Frame.Admin;
using Tarvenor.Frame.Bootstrap;
using Tarvenor.Frame.FeatureFlags;
using Tarvenor.Frame.Gateways;
using Tarvenor.Frame.Locales;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.Logouts;
using Tarvenor.Frame.Master;
using Tarvenor.Frame.Options;
using Tarvenor.Frame.Prefs;
using Tarvenor.Frame.Restarts;
using Tarvenor.Frame.SceneSwitches;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.StartupData;
using Tarvenor.Frame.Support;
using Tarvenor.Frame.WorldSelection;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.AllianceItems;
using Tarvenor.Model.AllianceResources;
using Tarvenor.Model.Alliances;
using Tarvenor.Model.Bookmarks;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Ceremonies;
using Tarvenor.Model.Chats;
using Tarvenor.Model.Cities;
using Tarvenor.Model.CityResources;
using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Model.DailyLogins;
using Tarvenor.Model.DailyRewards;
using Tarvenor.Model.DivinePowers;
using Tarvenor.Model.Dungeons;
using Tarvenor.Model.FinishableTasks;
using Tarvenor.Model.Gear;
using Tarvenor.Model.Guardians;
using Tarvenor.Model.HelpRequests;
using Tarvenor.Model.Hospitals;
using Tarvenor.Model.IngameSales;
using Tarvenor.Model.Items;
using Tarvenor.Model.Leaderboards;
using Tarvenor.Model.Mails;
using Tarvenor.Model.MarchPresets;
using Tarvenor.Model.Missions;
using Tarvenor.Model.Modifiers;
using Tarvenor.Model.Notifications;
using Tarvenor.Model.Payments;
using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Model.Players;
using Tarvenor.Model.Rallies;
using Tarvenor.Model.Reinforcements;
using Tarvenor.Model.RemoteNotifications;
using Tarvenor.Model.Reports;
using Tarvenor.Model.ResourcePurchases;
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Model.Stats;
using Tarvenor.Model.SystemMails;
using Tarvenor.Model.TargetedOffers;
using Tarvenor.Model.Tasks;
using Tarvenor.Model.Teleports;
using Tarvenor.Model.TestGroups;
using Tarvenor.Model.ThroneWars;
using Tarvenor.Model.Troops;
using Tarvenor.Model.Vip;
using Tarvenor.Model.Watchtowers;
using Tarvenor.Net;
using Tarvenor.Net.Channels;
using Tarvenor.Net.Http;
using Tarvenor.Net.Push;
using Tarvenor.Services;
using Tarvenor.Services.Campaigns;
using Tarvenor.Services.Trackers;
using Tarvenor.Tutorial;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Hud.AutoChats;
using Tarvenor.WorldMap;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Frame;

/// <summary>The root context of one login: the bindings of all features, and those that no feature owns. Subclasses supply the transports.
/// The order of the features matters: if two bind a command to one signal, the one listed later runs first.</summary>
public abstract class BaseMainContext : Context
{
    /// <summary>
    /// Names the HTTP channel on both gateways: on the master gateway here, and on the game gateway
    /// in BootstrapCommand, which reads the constant through MainContext.
    /// </summary>
    public const string REST_RESPONDER_IDENTIFIER = "rest";

    /// <summary>
    /// A feature takes part only through its mapping class. Without BootstrapBindings, for example,
    /// the signal that Launch dispatches would not reach BootstrapCommand.
    /// </summary>
    protected BaseMainContext(View rootView) : base(rootView)
    {
        Add<BootstrapBindings>();
        Add<BuildingsBindings>();
        Add<CrmBindings>();
        Add<LoginBindings>();
        Add<LogoutBindings>();
        Add<RestartBindings>();
        Add<StartupDataBindings>();
        Add<ServerTimeBindings>();
        Add<CityResourcesBindings>();
        Add<WorldMapBindings>();
        Add<StrategicMapBindings>();
        Add<TroopDataBindings>();
        Add<DungeonInfoDataBindings>();
        Add<DataProviderBindings>();
        Add<ModifierDataBindings>();
        Add<NotificationBindings>();
        // Two classes are called MarchBindings, one for the model and one for the world map. The
        // partly qualified names keep them apart, so neither namespace is imported above.
        Add<Model.Marches.MarchBindings>();
        Add<WorldMap.Marches.MarchBindings>();
        Add<CityBindings>();
        Add<MessageBindings>();
        Add<SystemMessageBindings>();
        Add<ReportBindings>();
        Add<AlliancesDataBindings>();
        Add<PlayerBindings>();
        Add<PlayerProfileBindings>();
        Add<WatchtowerBindings>();
        Add<PaymentBindings>();
        Add<WmCityBindings>();
        Add<WmDungeonBindings>();
        Add<WmAllianceBuildingBindings>();
        Add<WmThroneWarsBindings>();
        Add<WmFarmingGroundBindings>();
        Add<WmMonsterDataBindings>();
        Add<CeremoniesBindings>();
        Add<DivinePowersBindings>();
        Add<HelpRequestsBindings>();
        Add<GuardiansBindings>();
        Add<SetupMapBindings>();
        Add<ItemsBindings>();
        Add<FinishableTasksBindings>();
        Add<AdminBindings>();
        Add<MissionsBindings>();
        Add<MasterBindings>();
        Add<OptionsBindings>();
        Add<SupportBindings>();
        Add<TrackingBindings>();
        Add<CohortiaBindings>();
        Add<AccountBindings>();
        Add<FeatureFlagBindings>();
        Add<ContinuousEventsBindings>();
        Add<ChatBindings>();
        Add<LeaderboardsDataBindings>();
        Add<RemoteNotificationsBindings>();
        Add<StatsBindings>();
        Add<RallyBindings>();
        Add<DailyLoginBindings>();
        Add<AutoChatBindings>();
        Add<TeleportBindings>();
        Add<BookmarksBindings>();
        Add<TasksBindings>();
        Add<MarchPresetsBindings>();
        Add<ReinforcementBindings>();
        Add<HospitalBindings>();
        Add<IngameSalesBindings>();
        Add<TargetedOfferBindings>();
        Add<VipBindings>();
        Add<AllianceResourcesBindings>();
        Add<AllianceItemsBindings>();
        Add<ScheduledEventBindings>();
        Add<DailyRewardsBindings>();
        Add<LocaleBindings>();
        Add<AllianceBuildingsBindings>();
        Add<GuardianGearBindings>();
        Add<WorldSelectionBindings>();
        Add<CurrentWorldBindings>();
        Add<AutomationTestSetupBindings>();
        Add<ResourcePurchaseBindings>();
        Add<ThroneWarsBindings>();
    }

    /// <summary>
    /// Receives the same factory that is bound as IGameDataFactory. The result becomes the unnamed
    /// IServerGateway, and a subclass need not add the REST channel, because BootstrapCommand does
    /// that.
    /// </summary>
    protected abstract IServerGateway CreateServerGateway(IGameDataFactory gameDataFactory);
    /// <summary>
    /// This class only passes the method on as a delegate and opens no socket itself.
    /// </summary>
    protected abstract IWebSocket CreateWebSocket(string url);
    protected abstract TvCoroutineProvider CreateRoutineRunner();
    /// <summary>
    /// Runs once here for the master gateway and again through the bound delegate in
    /// BootstrapCommand. Both calls pass null, so an implementation has to accept missing headers,
    /// and each result goes into a channel of its own.
    /// </summary>
    protected abstract IConnectionProvider CreateHttpConnectionProvider(Dictionary<string, string>? customHeaders);

    /// <summary>
    /// The shared values come before the gateways, and the gateways before their commands. The
    /// factory methods of the subclass are called from here, so whatever they rely on has to be
    /// ready by then.
    /// </summary>
    protected override void MapBindings()
    {
        base.MapBindings();
        // The binder binds itself, so that BootstrapCommand can have it injected and hand it to
        // BootstrapServices.
        Binder.Value(Binder);
        Binder.Get<ContextSingletons>();        // Created now, because static code reads the stored market through it.
        // One object serves both interfaces: BootstrapCommand asks for IRoutineRunner,
        // ConnectivityChangedCommand for ICoroutineService, and both reach the same runner.
        var routineRunner = CreateRoutineRunner();
        Binder.Value<IRoutineRunner>(routineRunner);
        Binder.Value<ICoroutineService>(routineRunner);
        Binder.Value<CreateWebSocket>(CreateWebSocket);
        Binder.Value<CreateHttpConnectionProvider>(CreateHttpConnectionProvider);
        Binder.Single<ICoreNetworkHttp, NetworkHttp>();
        ConfigureServerGateway();
        ConfigureMasterServerGateway();
        MapGatewayCommands();
    }

    /// <summary>
    /// BootstrapBindings ties this signal to BootstrapCommand with BindOnce.
    /// </summary>
    protected override void Launch() => Binder.Get<BootstrapStartSignal>().Dispatch();

    void ConfigureServerGateway()
    {
        // The same pool goes into the factory and into the binder, so whoever injects it shares it
        // with the factory.
        var pool = new ResponseObjectPoolManager();
        Binder.Value(pool);
        var factory = new ProtobufGameDataFactory(pool);
        Binder.Value<IGameDataFactory>(factory);
        Binder.Single<AnswerWatch>();
        Binder.Single<Orders.OrderSender>();
        // The return type of the factory method makes this a binding for IServerGateway, whatever
        // class the subclass creates.
        Binder.Value(CreateServerGateway(factory));
    }

    void ConfigureMasterServerGateway()
    {
        // The master gateway uses a direct channel, whereas BootstrapCommand gives the game
        // gateway a queued one.
        var channel = new DirectCommunicationChannel(CreateHttpConnectionProvider(null));
        // The address is read once, at this point. A later reset in GameConfig alone does not
        // reach the gateway, which is why GameErrorCommand calls ResetGatewayUrl on the master
        // service as well.
        var gateway = new MasterServerGateway(new MasterGameDataFactory()) { GatewayUrl = GameConfig.GetMasterServerUrl() };
        Binder.Value<IServerGateway>(gateway, ServerGatewayTypes.MASTER);
        gateway.AddResponder(channel, REST_RESPONDER_IDENTIFIER);
        Binder.Value<IMasterService>(new MasterService(gateway));
        // Opened last, when the gateway already knows the channel and the service is bound.
        channel.Open();
    }

    void MapGatewayCommands()
    {
        Binder.Single<SilentLogin>();
        Binder.Single<SceneSwitchWishes>();
        Commands.Bind<GatewayRequestFailedSignal, GatewayRequestFailedCommand>();
        // This signal and the next lead to the same command, so a change to
        // ServerTimeOutOfSyncCommand touches both cases.
        Commands.Bind<TimeOutOfSyncSignal, ServerTimeOutOfSyncCommand>();
        Commands.Bind<GatewayDataOutOfSyncSignal, ServerTimeOutOfSyncCommand>();
        Commands.Bind<ReconnectGiveupSignal, GiveupReconnectionAttemptCommand>();
        Commands.Bind<GatewayWaitingForResponseSignal, GatewayWaitingForResponseCommand>();
        Commands.Bind<PauseIncomingNotificationsSignal, PauseIncomingNotificationsCommand>();
        Commands.Bind<OnboardingTutorialFinishedSignal, RequestProductListCommand>();
    }
}
