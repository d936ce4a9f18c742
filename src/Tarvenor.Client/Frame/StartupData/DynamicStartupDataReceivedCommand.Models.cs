/*
 * Declares what the command works with: the answer in Data, the models that take a share of it,
 * and the services and signals that act on the result. The Fill methods, EndLogin and TellLanguage
 * use these properties without a null check, so injection must have set them before Execute runs.
 * Many models get their share through one Initialize call, while others are only reset,
 * invalidated or asked a question. The order of the declarations has no effect; the order of the
 * calls under Execute does.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Frame.FeatureFlags;
using Tarvenor.Frame.Locales;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.Logouts;
using Tarvenor.Frame.Prefs;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.WorldSelection;
using Tarvenor.Model.AllianceItems;
using Tarvenor.Model.Alliances;
using Tarvenor.Model.Bookmarks;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Ceremonies;
using Tarvenor.Model.Cities;
using Tarvenor.Model.CityResources;
using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Model.DailyLogins;
using Tarvenor.Model.DailyRewards;
using Tarvenor.Model.DivinePowers;
using Tarvenor.Model.Gear;
using Tarvenor.Model.Guardians;
using Tarvenor.Model.HelpRequests;
using Tarvenor.Model.IngameSales;
using Tarvenor.Model.Items;
using Tarvenor.Model.Mails;
using Tarvenor.Model.Marches;
using Tarvenor.Model.MarchPresets;
using Tarvenor.Model.Missions;
using Tarvenor.Model.Modifiers;
using Tarvenor.Model.Notifications;
using Tarvenor.Model.Payments;
using Tarvenor.Model.Players;
using Tarvenor.Model.Rallies;
using Tarvenor.Model.Reports;
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Model.Stats;
using Tarvenor.Model.SystemMails;
using Tarvenor.Model.TargetedOffers;
using Tarvenor.Model.Tasks;
using Tarvenor.Model.Troops;
using Tarvenor.Model.Vip;
using Tarvenor.Services.Trackers;
using Tarvenor.Tutorial;
using Tarvenor.Ui.Data.AllianceBuildings.States;

namespace Tarvenor.Frame.StartupData;

/// <summary>Everybody who gets a part of the player's state.</summary>
public sealed partial class DynamicStartupDataReceivedCommand
{
    /// <summary>
    /// The answer that is being handed out. If serverInfo, playerInfo or city is null, an empty
    /// object takes its place, and missing report, message, rally or invitation counts become 0. By
    /// contrast, staticDataHash and guardian are read directly, so they must not be null.
    /// </summary>
    [Inject] public Resp.DynamicStartupData Data { get; set; }

    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    /// <summary>
    /// Its LoadedHash decides whether the state fits the definitions in memory. It is also passed
    /// to DivinePowersModel and gives the burn duration that EndLogin needs.
    /// </summary>
    [Inject] public StartupDataModel StartupDataModel { get; set; }
    /// <summary>
    /// Filled in FillWorld, because TellLanguage asks it at the end whether LANGUAGE_SWITCH is
    /// active.
    /// </summary>
    [Inject] public FeatureFlagModel FeatureFlagModel { get; set; }
    [Inject] public CurrentWorldModel CurrentWorldModel { get; set; }
    [Inject] public WorldSelectionModel WorldSelectionModel { get; set; }
    [Inject] public BuildingsModel BuildingsModel { get; set; }
    [Inject] public CityResourcesModel CityResourcesModel { get; set; }
    [Inject] public TroopDataModel TroopDataModel { get; set; }
    /// <summary>
    /// FillRelations, FillTutorial and TellLanguage take the player from here and not from Data, so
    /// FillPlayer has to run before them.
    /// </summary>
    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public ReportModel ReportModel { get; set; }
    [Inject] public SystemMessageModel SystemMessageModel { get; set; }
    [Inject] public MessageModel MessageModel { get; set; }
    [Inject] public PlayerCityModel PlayerCityModel { get; set; }
    [Inject] public ModifierDataModel ModifierDataModel { get; set; }
    [Inject] public CeremoniesModel CeremoniesModel { get; set; }
    [Inject] public DivinePowersModel DivinePowersModel { get; set; }
    [Inject] public GuardiansModel GuardiansModel { get; set; }
    [Inject] public GuardianGearDataModel GuardianGearDataModel { get; set; }
    /// <summary>
    /// Dispatched only if GuardianGearDataModel wants the unequipped gear once the equipped gear is
    /// in place.
    /// </summary>
    [Inject] public RequestGuardianGearUnequippedListSignal RequestGuardianGearUnequippedListSignal { get; set; }
    [Inject] public ItemsModel ItemsModel { get; set; }
    /// <summary>
    /// Gets nothing from Data. EndLogin only invalidates it, as it does MarchPresetModel.
    /// </summary>
    [Inject] public BookmarksModel BookmarksModel { get; set; }
    [Inject] public MarchPresetModel MarchPresetModel { get; set; }
    [Inject] public HelpRequestsModel HelpRequestsModel { get; set; }
    [Inject] public ExtendedMarchModel ExtendedMarchModel { get; set; }
    [Inject] public IncomingReportsModel IncomingReportsModel { get; set; }
    [Inject] public VisitorModel VisitorModel { get; set; }
    [Inject] public MissionsModel MissionsModel { get; set; }
    [Inject] public AlliancesDataModel AlliancesDataModel { get; set; }
    [Inject] public AllianceBuildingUiStateModelManager AllianceBuildingUiStateModelManager { get; set; }
    [Inject] public AllianceBuildingUiStateProvider AllianceBuildingUiStateProvider { get; set; }
    [Inject] public AllianceGiftsDataModel AllianceGiftsDataModel { get; set; }
    [Inject] public AllianceItemsModel AllianceItemsModel { get; set; }
    [Inject] public ContinuousEventsModel ContinuousEventsModel { get; set; }
    [Inject] public ScheduledEventModel ScheduledEventModel { get; set; }
    [Inject] public TutorialModel TutorialModel { get; set; }
    [Inject] public NotificationsManager NotificationsManager { get; set; }
    [Inject] public StatsModel StatsModel { get; set; }
    [Inject] public RallyModel RallyModel { get; set; }
    [Inject] public DailyLoginModel DailyLoginModel { get; set; }
    [Inject] public VipDailyLoginModel VipDailyLoginModel { get; set; }
    /// <summary>
    /// Dispatched when the id of the loaded player equals the one kept in UncelebratedVip.
    /// </summary>
    [Inject] public VipCelebrationMissedSignal VipCelebrationMissedSignal { get; set; }
    [Inject] public DailyRewardsModel DailyRewardsModel { get; set; }
    [Inject] public TasksModel TasksModel { get; set; }
    [Inject] public IngameSalesModel IngameSalesModel { get; set; }
    [Inject] public TargetedOfferModel TargetedOfferModel { get; set; }

    [Inject] public ISystemMessageService SystemMessageService { get; set; }
    [Inject] public ITvPaymentService TvPaymentService { get; set; }
    [Inject] public TvPaymentModel TvPaymentModel { get; set; }
    [Inject] public ILocaleService LocaleService { get; set; }
    [Inject] public ITrackingService TrackingService { get; set; }
    /// <summary>
    /// Gives the fallback hash, the id for the VIP check and the paused server time, and takes back
    /// the guardian count for the rating.
    /// </summary>
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }
    /// <summary>
    /// Switched off here with the handle StartupData, the same one under which
    /// RequestStartupDataCommand switches it on.
    /// </summary>
    [Inject] public ShowLoadingIndicatorSignal ShowLoadingIndicatorSignal { get; set; }
    /// <summary>
    /// Ends the session if the definitions differ; no model has been filled by then.
    /// </summary>
    [Inject] public SessionEnd SessionEnd { get; set; }
    [Inject] public LoginCompletedSignal LoginCompletedSignal { get; set; }
}
