/*
 * Turns the signals of many models into flags, so that views need not know the signals.
 * `PostConstruct` adds one listener to each injected signal, and each listener only calls
 * `NotifyEventOccured`, which collects the flag in the base class. The next `Process` there takes
 * the collected mask and calls `UpdateContent` on the shown views whose `EventType` shares a flag
 * with it. The signals' arguments are dropped on the way, so a view learns what kind of data
 * changed and must read the data itself.
 */
using Tarvenor.Frame.FeatureFlags;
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
using Tarvenor.Model.IngameSales;
using Tarvenor.Model.Items;
using Tarvenor.Model.Mails;
using Tarvenor.Model.Marches;
using Tarvenor.Model.MarchPresets;
using Tarvenor.Model.Missions;
using Tarvenor.Model.Modifiers;
using Tarvenor.Model.Payments;
using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Model.Players;
using Tarvenor.Model.Rallies;
using Tarvenor.Model.Reinforcements;
using Tarvenor.Model.Reports;
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Model.Stats;
using Tarvenor.Model.SystemMails;
using Tarvenor.Model.Tasks;
using Tarvenor.Model.Troops;
using Tarvenor.Model.Vip;
using Tarvenor.Model.Watchtowers;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Framework.Views;

/// <summary>Maps each model's change signal to the event flag that views subscribe to.</summary>
public sealed class UiServerDrivenViewManager : UiServerDrivenViewManagerBase, IPostConstruct
{
    /// <summary>
    /// These properties must be injected before `PostConstruct` runs, since it uses each of them
    /// without a null check. A new signal needs both a property here and a listener there; with the
    /// property alone no view is refreshed.
    /// </summary>
    [Inject] public AlliancesMembersDataModelChangedSignal AlliancesMembersDataModelChangedSignal { get; set; }
    [Inject] public CityResourcesModelChangedSignal CityResourcesChangedSignal { get; set; }
    /// <summary>
    /// `UiSelectedBuildingListener` takes the same signal directly, for views that must know which
    /// slot changed. Here that detail is lost.
    /// </summary>
    [Inject] public BuildingsModelChangedSignal BuildingsModelChanged { get; set; }
    [Inject] public TroopDataModelChangedSignal TroopDataModelChanged { get; set; }
    [Inject] public WmSelectedFarmingGroundDataChangedSignal SelectedFarmingGroundChanged { get; set; }
    [Inject] public DailyRewardsModelChangedSignal DailyRewardsModelChangedSignal { get; set; }
    [Inject] public GuardianGearDataModelChangedSignal GuardianGearDataModelChangedSignal { get; set; }
    [Inject] public WmSelectedCityDataChangedSignal SelectedCityDataChanged { get; set; }
    [Inject] public WmSelectedMarchDataChangedSignal SelectedMarchDataChanged { get; set; }
    [Inject] public AlliancesSearchDataModelChangedSignal AlliancesSearchDataModelChangedSignal { get; set; }
    [Inject] public MessageModelUpdateSignal MessageModelUpdateSignal { get; set; }
    [Inject] public ReportModelUpdateSignal ReportModelUpdateSignal { get; set; }
    [Inject] public PlayerModelChangedSignal PlayerModelChangedSignal { get; set; }
    [Inject] public AlliancesDataModelChangedSignal AlliancesDataModelChangedSignal { get; set; }
    [Inject] public AlliancesDetailDataModelChangedSignal AlliancesDetailDataModelChangedSignal { get; set; }
    [Inject] public UiRequiredResourceChangedSignal RequiredResourceChangedSignal { get; set; }
    [Inject] public CeremoniesModelUpdatedSignal CeremoniesChangedSignal { get; set; }
    [Inject] public DivinePowersModelUpdatedSignal DivinePowersChangedSignal { get; set; }
    [Inject] public WmSelectedMonsterDataChangedSignal SelectedMonsterDataChanged { get; set; }
    [Inject] public HelpRequestsModelUpdatedSignal HelpRequestsChangedSignal { get; set; }
    [Inject] public GuardiansModelChangedSignal GuardiansChanged { get; set; }
    [Inject] public ItemsModelChangedSignal ItemsChanged { get; set; }
    [Inject] public ExtendedMarchModelChangedSignal ExtendedMarchModelChangedSignal { get; set; }
    [Inject] public IncomingReportsModelChangedSignal IncomingReportsModelChangedSignal { get; set; }
    [Inject] public MissionsModelChangedSignal MissionsModelChangedSignal { get; set; }
    [Inject] public PlayerCityModelChangedSignal PlayerCityModelChangedSignal { get; set; }
    [Inject] public ModifierDataChangedSignal ModifiersChangedSignal { get; set; }
    [Inject] public FeatureFlagsUpdatedSignal FeatureFlagsUpdatedSignal { get; set; }
    /// <summary>
    /// Updates and removals have separate signals, but both listeners raise the same flag.
    /// </summary>
    [Inject] public ContinuousEventUpdatedSignal ContinuousEventUpdatedSignal { get; set; }
    [Inject] public ContinuousEventRemovedSignal ContinuousEventRemovedSignal { get; set; }
    [Inject] public AllianceGiftsDataModelChangedSignal AllianceGiftsDataModelChangedSignal { get; set; }
    [Inject] public PlayerProfileChangedSignal PlayerProfileChangedSignal { get; set; }
    [Inject] public SystemMessageModelUpdateSignal SystemMessagesModelUpdateSignal { get; set; }
    [Inject] public DailyLoginModelChangedSignal DailyLoginModelChangedSignal { get; set; }
    [Inject] public WatchtowerChangedSignal WatchtowerChangedSignal { get; set; }
    [Inject] public WmSelectedDungeonDataChangedSignal SelectedDungeonChanged { get; set; }
    [Inject] public VisitorModelChangedSignal VisitorModelChangedSignal { get; set; }
    [Inject] public StatsDataChangedSignal StatsDataChangedSignal { get; set; }
    [Inject] public DungeonInfoDataModelChangedSignal DungeonInfoDataModelChangedSignal { get; set; }
    [Inject] public RallyModelChangedSignal RallyModelChangedSignal { get; set; }
    [Inject] public PaymentModelUpdatedSignal PaymentModelUpdatedSignal { get; set; }
    [Inject] public PlayerPowerChangedSignal PlayerPowerChangedSignal { get; set; }
    [Inject] public BookmarksModelChangedSignal BookmarksModelChangedSignal { get; set; }
    [Inject] public MarchPresetModelChangedSignal MarchPresetModelChangedSignal { get; set; }
    [Inject] public ReinforcementInfoUpdatedSignal ReinforcementInfoUpdatedSignal { get; set; }
    [Inject] public TasksModelChangedSignal TaskModelChangedSignal { get; set; }
    [Inject] public IngameSalesModelChangedSignal IngameSalesModelChangedSignal { get; set; }
    [Inject] public VipDailyLoginModelChangedSignal VipDailyLoginModelChangedSignal { get; set; }
    /// <summary>
    /// This signal and the next one share a flag as well, which is named after the resources only.
    /// </summary>
    [Inject] public AllianceItemsModelChangedSignal AllianceItemsModelChangedSignal { get; set; }
    [Inject] public AllianceResourcesModelChangedSignal AllianceResourcesModelChangedSignal { get; set; }
    [Inject] public NewFinishableTaskSignal FinishableTaskSignal { get; set; }
    [Inject] public AllianceShopHistoryChangedSignal AllianceShopHistoryChangedSignal { get; set; }
    [Inject] public ScheduledEventModelChangedSignal ScheduledEventModelChangedSignal { get; set; }
    [Inject] public ChatModelNewMessageSignal ChatModelNewMessageSignal { get; set; }
    [Inject] public RallySeenChangedSignal RallySeenChangedSignal { get; set; }
    [Inject] public AllianceBuildingsModelChangedSignal AllianceBuildingsModelChangedSignal { get; set; }
    [Inject] public AllianceBuildingUiStateChangedSignal AllianceBuildingUiStateChangedSignal { get; set; }
    [Inject] public WmThroneWarsLocationUpdatedSignal ThroneWarsLocationUpdatedSignal { get; set; }

    /// <summary>The listeners are never removed: they live as long as the context.</summary>
    public void PostConstruct()
    {
        // The listener does not refresh anything itself. It only sets a bit, so a signal may come
        // at any time, even during a refresh, and as often as it likes: the views are updated when
        // `Process` runs.
        AlliancesMembersDataModelChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.AllianceMemberData));
        // If this signal comes three times and `ItemsChanged` once before `Process`, the mask
        // holds just `CityResources` and `ItemData`, and a view subscribed to both gets a single
        // `UpdateContent` for that mask.
        CityResourcesChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.CityResources));
        // The list of buildings and the kind of change are ignored, so a view subscribed to
        // `BuildingData` is refreshed for a change in any slot.
        BuildingsModelChanged.AddListener((_, _) => NotifyEventOccured(UiLogicEventType.BuildingData));
        TroopDataModelChanged.AddListener(() => NotifyEventOccured(UiLogicEventType.TroopData));
        // If no shown view subscribes to a flag, it is cleared without effect. A view that was
        // closed then loses nothing, because it requests its own refresh when it is enabled.
        SelectedFarmingGroundChanged.AddListener(() => NotifyEventOccured(UiLogicEventType.FarmingGroundData));
        DailyRewardsModelChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.DailyRewardsData));
        GuardianGearDataModelChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.GuardianGearData));
        // `CityInformationData` stands for the selected city. The player's own city has the flag
        // `PlayerCity`, raised further down.
        SelectedCityDataChanged.AddListener(() => NotifyEventOccured(UiLogicEventType.CityInformationData));
        // `MarchData` follows only the selected march; changes of the extended march model raise
        // `ExtendedMarchData`. A view that shows both must subscribe to both.
        SelectedMarchDataChanged.AddListener(() => NotifyEventOccured(UiLogicEventType.MarchData));
        AlliancesSearchDataModelChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.AllianceSearchData));
        // The message model raises `MailData`, while system messages and chat have flags of their
        // own. Subscribing to one of them does not bring the others.
        MessageModelUpdateSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.MailData));
        // Incoming reports are not covered by this flag, but by `IncomingReportsData`.
        ReportModelUpdateSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.ReportData));
        // Profile and power are signalled apart from the player model, as `PlayerProfileData` and
        // `PlayerPower`, so a view that shows them must add those flags to its mask.
        PlayerModelChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.PlayerData));
        AlliancesDataModelChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.AllianceData));
        // The lambda's parameters must match the arguments of the signal, hence the discards, here
        // and in other lines.
        AlliancesDetailDataModelChangedSignal.AddListener(_ => NotifyEventOccured(UiLogicEventType.AllianceDetailData));
        RequiredResourceChangedSignal.AddListener((_, _) => NotifyEventOccured(UiLogicEventType.RequiredResourceChanged));
        CeremoniesChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.CeremonyData));
        DivinePowersChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.DivinePowersData));
        SelectedMonsterDataChanged.AddListener(() => NotifyEventOccured(UiLogicEventType.MonsterData));
        HelpRequestsChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.HelpRequestsData));
        GuardiansChanged.AddListener(() => NotifyEventOccured(UiLogicEventType.GuardianData));
        // When a view changes items in its own refresh, this flag is set again after the mask was
        // taken, and `Process` makes another pass in the same frame. After ten passes the rest
        // waits for the next frame.
        ItemsChanged.AddListener(() => NotifyEventOccured(UiLogicEventType.ItemData));
        ExtendedMarchModelChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.ExtendedMarchData));
        IncomingReportsModelChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.IncomingReportsData));
        MissionsModelChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.MissionsData));
        PlayerCityModelChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.PlayerCity));
        ModifiersChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.ModifiersData));
        FeatureFlagsUpdatedSignal.AddListener(_ => NotifyEventOccured(UiLogicEventType.FeatureFlagData));
        // An update and a removal in the same frame set one bit and so cause one refresh. The view
        // cannot tell them apart and must cope with an event that is gone.
        ContinuousEventUpdatedSignal.AddListener((_, _) => NotifyEventOccured(UiLogicEventType.ContinuousEventsData));
        ContinuousEventRemovedSignal.AddListener(_ => NotifyEventOccured(UiLogicEventType.ContinuousEventsData));
        AllianceGiftsDataModelChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.AllianceGiftsData));
        PlayerProfileChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.PlayerProfileData));
        SystemMessagesModelUpdateSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.SystemMessagesData));
        DailyLoginModelChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.DailyLoginData));
        WatchtowerChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.WatchtowerData));
        // This is the selected dungeon on the map; the dungeon info model has its own flag,
        // `DungeonInfoData`.
        SelectedDungeonChanged.AddListener(() => NotifyEventOccured(UiLogicEventType.DungeonData));
        VisitorModelChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.VisitorChanged));
        StatsDataChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.StatsData));
        DungeonInfoDataModelChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.DungeonInfoData));
        // A change of the rallies does not imply `RallySeenData`, which has its own signal below.
        // A view that depends on both needs both flags.
        RallyModelChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.RallyData));
        PaymentModelUpdatedSignal.AddListener(_ => NotifyEventOccured(UiLogicEventType.PaymentProductData));
        PlayerPowerChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.PlayerPower));
        BookmarksModelChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.Bookmarks));
        MarchPresetModelChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.MarchPresets));
        ReinforcementInfoUpdatedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.ReinforcementsData));
        // The task model raises `TaskQueueData`, and a newly finishable task raises
        // `NewFinishableTask` separately.
        TaskModelChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.TaskQueueData));
        IngameSalesModelChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.IngameSales));
        // This flag is independent of `DailyLoginData`, which belongs to the other daily login
        // model.
        VipDailyLoginModelChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.VipLoginStreak));
        // A view that shows alliance items must subscribe to `AllianceResources`, as there is no
        // flag for the items alone here. It is then also refreshed when only the resources change.
        AllianceItemsModelChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.AllianceResources));
        AllianceResourcesModelChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.AllianceResources));
        FinishableTaskSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.NewFinishableTask));
        AllianceShopHistoryChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.AllianceShopHistory));
        ScheduledEventModelChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.ScheduledEvent));
        ChatModelNewMessageSignal.AddListener(_ => NotifyEventOccured(UiLogicEventType.ChatData));
        RallySeenChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.RallySeenData));
        // Changes of the alliance buildings themselves and of their state in the interface are
        // kept apart, so a view can follow one without being refreshed for the other.
        AllianceBuildingsModelChangedSignal.AddListener(_ => NotifyEventOccured(UiLogicEventType.AllianceBuildingData));
        AllianceBuildingUiStateChangedSignal.AddListener(() => NotifyEventOccured(UiLogicEventType.AllianceBuildingUiStateData));
        // A flag for a further signal needs a bit of its own. The masks are compared with a
        // bitwise and, so a shared bit would also refresh the views that subscribe to the other
        // flag.
        ThroneWarsLocationUpdatedSignal.AddListener((_, _, _) => NotifyEventOccured(UiLogicEventType.ThroneWarsLocationData));
    }
}
