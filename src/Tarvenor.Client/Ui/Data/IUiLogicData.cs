/*
 * Gathers the data providers and a few models behind one interface, so that a screen needs a
 * single reference to reach them all. It holds no logic: a caller picks a property and puts the
 * question to the provider behind it. Each property can be set as well as read, so whoever builds
 * the implementation has to fill them before screens ask. A new provider needs a property here and
 * in each class that implements the interface.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.StartupData;
using Tarvenor.Ui.Data.Affairs;
using Tarvenor.Ui.Data.AllianceBuildings.States;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Ceremonies;
using Tarvenor.Ui.Data.Chats;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Data.Definitions;
using Tarvenor.Ui.Data.Events;
using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Data.Gear;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Data.Items;
using Tarvenor.Ui.Data.Mails;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Ui.Data.Missions;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Data.Powers;
using Tarvenor.Ui.Data.Prices;
using Tarvenor.Ui.Data.Queues;
using Tarvenor.Ui.Data.Rallies;
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Data.Rewards;
using Tarvenor.Ui.Data.Shops;
using Tarvenor.Ui.Data.Times;
using Tarvenor.Ui.Data.Troops;
using Tarvenor.Ui.Framework.States;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data;

/// <summary>Everything that screens may ask. Lists in the answers are valid until the next question: copy what you keep.
/// Where an operation says nothing else, "none" is 0, false, `Invalid`, null or an empty text, and -1 for an id, an index, a rank or a position.</summary>
public interface IUiLogicData
{
    /// <summary>
    /// A concrete class, not an interface. `GuardianDataProvider` reads the definitions of
    /// guardians from this type, and a kind that is missing there does not exist for it.
    /// </summary>
    StartupDataModel StartupDataModel { get; set; }
    IStartupDataProvider StartupDataProvider { get; set; }
    ServerTimeModel ServerTimeModel { get; set; }
    /// <summary>
    /// `GuardianDataProvider` measures its timers against `CurrentTime` of this type and takes 0 to
    /// mean that there is no time yet, in which case progress is reported as 1.
    /// </summary>
    IServerTimeDataProvider ServerTimeDataProvider { get; set; }
    IBuildingDataProvider BuildingDataProvider { get; set; }
    IBuildingProgressProvider BuildingProgressProvider { get; set; }
    IBuildingRestrictionProvider BuildingRestrictionProvider { get; set; }
    ITasksDataProvider TasksDataProvider { get; set; }
    IModifierDataProvider ModifierDataProvider { get; set; }
    IAnkhPriceDataProvider AnkhPriceProvider { get; set; }
    ICityDataProvider CityDataProvider { get; set; }
    /// <summary>
    /// The stock of material for summoning and evolving guardians comes from this type, looked up
    /// by the material id of the kind.
    /// </summary>
    ICityResourcesDataProvider CityResourcesDataProvider { get; set; }
    IItemsDataProvider ItemsDataProvider { get; set; }
    /// <summary>
    /// Its `GetId` decides which guardians count as the player's own.
    /// </summary>
    IPlayerDataProvider PlayerDataProvider { get; set; }
    /// <summary>
    /// With `IsCraftingEnabled` off, gear adds nothing to the power of a guardian or to its
    /// modifier sums. A screen that shows gear beside these numbers should ask the same flag.
    /// </summary>
    IFeatureFlagDataProvider FeatureFlagDataProvider { get; set; }
    IAffairCityDataProvider AffairCityDataProvider { get; set; }
    IMissionsDataProvider MissionsDataProvider { get; set; }
    ICeremoniesDataProvider CeremoniesDataProvider { get; set; }
    IObeliskDataProvider ObeliskDataProvider { get; set; }
    IVisitorDataProvider VisitorDataProvider { get; set; }
    IVipDataProvider VipDataProvider { get; set; }
    IDailyLoginDataProvider DailyLoginDataProvider { get; set; }
    IDailyRewardsDataProvider DailyRewardsDataProvider { get; set; }
    IAllianceDataProvider AllianceDataProvider { get; set; }
    IAllianceItemsDataProvider AllianceItemsDataProvider { get; set; }
    IAllianceResourcesDataProvider AllianceResourcesDataProvider { get; set; }
    IHelpRequestsDataProvider HelpRequestsDataProvider { get; set; }
    IIncomingReportsDataProvider IncomingReportsDataProvider { get; set; }
    IAffairMarchDataProvider AffairMarchDataProvider { get; set; }
    IMailDataProvider MailDataProvider { get; set; }
    ISystemMessagesDataProvider SystemMessagesDataProvider { get; set; }
    ITargetedOfferDataProvider TargetedOfferDataProvider { get; set; }
    IIngameSalesDataProvider IngameSalesDataProvider { get; set; }
    ITroopDataProvider TroopDataProvider { get; set; }
    IMarchDataProvider MarchDataProvider { get; set; }
    IWmMarchDataProvider WmMarchDataProvider { get; set; }
    ITroopRestrictionProvider TroopRestrictionProvider { get; set; }
    ITroopProgressProvider TroopProgressProvider { get; set; }
    ITroopHospitalProvider TroopHospitalProvider { get; set; }
    IDivinePowersDataProvider DivinePowersDataProvider { get; set; }
    /// <summary>
    /// Bound as a single `GuardianDataProvider`. Many of its methods want the unique number of a
    /// guardian rather than the id of the kind; `GetUniqueIdOwn` leads from one to the other. It
    /// uses -1 for more than ids: for the evolution of a guardian that is not summoned, the
    /// material after the last evolution, and the sacrifice cost of an unknown one. Check for it
    /// before showing or adding such a number.
    /// </summary>
    IGuardianDataProvider GuardianDataProvider { get; set; }
    IExtendedMarchDataProvider ExtendedMarchDataProvider { get; set; }
    IWatchtowerDataProvider WatchtowerDataProvider { get; set; }
    IMarchPresetDataProvider MarchPresetDataProvider { get; set; }
    IReinforcementsDataProvider ReinforcementsDataProvider { get; set; }
    /// <summary>
    /// `GuardianDataProvider` gets the equipped pieces and their definitions from this type, so
    /// changes to `GetEquippedGearList` also reach the power and modifiers of guardians.
    /// </summary>
    IGuardianGearDataProvider GuardianGearDataProvider { get; set; }
    IFarmingGroundDataProvider FarmingGroundDataProvider { get; set; }
    IMonsterDataProvider MonsterDataProvider { get; set; }
    IDungeonDataProvider DungeonDataProvider { get; set; }
    IWmSelectionDataProvider WmSelectionDataProvider { get; set; }
    ITeleportDataProvider TeleportDataProvider { get; set; }
    IBookmarksDataProvider BookmarksDataProvider { get; set; }
    IStrategicMapDataProvider StrategicMapDataProvider { get; set; }
    IRallyInfoDataProvider RallyInfoDataProvider { get; set; }
    IRallyDetailDataProvider RallyDetailDataProvider { get; set; }
    IPvPRallyDetailDataProvider PvPRallyDetailDataProvider { get; set; }
    IDungeonRallyDetailDataProvider DungeonRallyDetailDataProvider { get; set; }
    IAllianceBuildingMarchDataProvider AllianceBuildingMarchDataProvider { get; set; }
    /// <summary>
    /// Shares its generic interface with the next property. Only the type argument tells the two
    /// apart, so each needs a binding of its own.
    /// </summary>
    IWmWorldMapAreaOfInterestDataProvider<MapDataThroneWarsLocation> WmThroneWarsAreaOfInterestsDataProvider { get; set; }
    IWmWorldMapAreaOfInterestDataProvider<MapDataAllianceBuilding> WmAllianceAreaOfInterestsDataProvider { get; set; }
    IAllianceBuildingsDataProvider AllianceBuildingsDataProvider { get; set; }
    /// <summary>
    /// A class among interfaces: an implementation can only supply this type or one derived from
    /// it.
    /// </summary>
    AllianceBuildingUiStateProvider AllianceBuildingUiStateProvider { get; set; }
    IThroneWarsDataProvider ThroneWarsDataProvider { get; set; }
    IChatDataProvider ChatDataProvider { get; set; }
    IPlayerProfileDataProvider PlayerProfileDataProvider { get; set; }
    IContinuousEventsDataProvider ContinuousEventsDataProvider { get; set; }
    ILeaderboardsDataProvider LeaderboardsDataProvider { get; set; }
    IScheduledEventDataProvider ScheduledEventDataProvider { get; set; }
    IReportDataProvider ReportDataProvider { get; set; }
    /// <summary>
    /// Here too the type is a class, and the property name leaves out its `Ui`.
    /// </summary>
    UiStateModel StateModel { get; set; }
}
