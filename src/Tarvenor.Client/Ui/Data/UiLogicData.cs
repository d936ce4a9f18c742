/*
 * Hands out models and data providers from one object, so that a screen or helper can take a
 * single dependency and reach the rest through it. Apart from Binder, the properties work alike: a
 * first read asks the Binder for the property's type, and the answer stays in that property's own
 * backing field. MessageBoxTools.CheckIfAttackOrSpyIsPossible shows the use: it takes an
 * IUiLogicData, draws the city provider and the state model at once, and touches the march and
 * selection providers only when its shield checks have passed.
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

/// <summary>Gives out the providers. Each is made when somebody first asks it: all at once would make the whole game in the first frame.</summary>
public sealed class UiLogicData : IUiLogicData
{
    /// <summary>
    /// Must be set before a provider is first read. A getter whose field is still empty calls Get
    /// on it, and throws a NullReferenceException while Binder is null, so code that runs ahead of
    /// injection must not touch the providers.
    /// </summary>
    [Inject] public Binder Binder { get; set; }

    /// <summary>
    /// The pattern for the properties below: the right side of ??= runs only while the field is
    /// null, so two reads cost one Get. The setter writes the same field. A value assigned before
    /// the first read is returned without asking the Binder, and assigning null makes the next read
    /// ask again.
    /// </summary>
    public StartupDataModel StartupDataModel { get => field ??= Binder.Get<StartupDataModel>(); set; }
    /// <summary>
    /// Looked up by the interface, separately from the StartupDataModel class above. The type
    /// argument decides which binding is asked, so it has to change together with the property's
    /// type.
    /// </summary>
    public IStartupDataProvider StartupDataProvider { get => field ??= Binder.Get<IStartupDataProvider>(); set; }
    public ServerTimeModel ServerTimeModel { get => field ??= Binder.Get<ServerTimeModel>(); set; }
    public IServerTimeDataProvider ServerTimeDataProvider { get => field ??= Binder.Get<IServerTimeDataProvider>(); set; }
    public IBuildingDataProvider BuildingDataProvider { get => field ??= Binder.Get<IBuildingDataProvider>(); set; }
    public IBuildingProgressProvider BuildingProgressProvider { get => field ??= Binder.Get<IBuildingProgressProvider>(); set; }
    public IBuildingRestrictionProvider BuildingRestrictionProvider { get => field ??= Binder.Get<IBuildingRestrictionProvider>(); set; }
    public ITasksDataProvider TasksDataProvider { get => field ??= Binder.Get<ITasksDataProvider>(); set; }
    public IModifierDataProvider ModifierDataProvider { get => field ??= Binder.Get<IModifierDataProvider>(); set; }
    /// <summary>
    /// The property's name leaves out the Data of its interface. That does no harm to the lookup,
    /// which goes by type and not by name.
    /// </summary>
    public IAnkhPriceDataProvider AnkhPriceProvider { get => field ??= Binder.Get<IAnkhPriceDataProvider>(); set; }
    public ICityDataProvider CityDataProvider { get => field ??= Binder.Get<ICityDataProvider>(); set; }
    /// <summary>
    /// TroopRestrictionProvider has this interface injected directly instead of going through this
    /// class. Whether both hold the same instance depends on the binding, not on the field here,
    /// which only spares this object repeated lookups.
    /// </summary>
    public ICityResourcesDataProvider CityResourcesDataProvider { get => field ??= Binder.Get<ICityResourcesDataProvider>(); set; }
    public IItemsDataProvider ItemsDataProvider { get => field ??= Binder.Get<IItemsDataProvider>(); set; }
    public IPlayerDataProvider PlayerDataProvider { get => field ??= Binder.Get<IPlayerDataProvider>(); set; }
    public IFeatureFlagDataProvider FeatureFlagDataProvider { get => field ??= Binder.Get<IFeatureFlagDataProvider>(); set; }
    public IAffairCityDataProvider AffairCityDataProvider { get => field ??= Binder.Get<IAffairCityDataProvider>(); set; }
    public IMissionsDataProvider MissionsDataProvider { get => field ??= Binder.Get<IMissionsDataProvider>(); set; }
    public ICeremoniesDataProvider CeremoniesDataProvider { get => field ??= Binder.Get<ICeremoniesDataProvider>(); set; }
    public IObeliskDataProvider ObeliskDataProvider { get => field ??= Binder.Get<IObeliskDataProvider>(); set; }
    public IVisitorDataProvider VisitorDataProvider { get => field ??= Binder.Get<IVisitorDataProvider>(); set; }
    public IVipDataProvider VipDataProvider { get => field ??= Binder.Get<IVipDataProvider>(); set; }
    public IDailyLoginDataProvider DailyLoginDataProvider { get => field ??= Binder.Get<IDailyLoginDataProvider>(); set; }
    public IDailyRewardsDataProvider DailyRewardsDataProvider { get => field ??= Binder.Get<IDailyRewardsDataProvider>(); set; }
    public IAllianceDataProvider AllianceDataProvider { get => field ??= Binder.Get<IAllianceDataProvider>(); set; }
    public IAllianceItemsDataProvider AllianceItemsDataProvider { get => field ??= Binder.Get<IAllianceItemsDataProvider>(); set; }
    public IAllianceResourcesDataProvider AllianceResourcesDataProvider { get => field ??= Binder.Get<IAllianceResourcesDataProvider>(); set; }
    public IHelpRequestsDataProvider HelpRequestsDataProvider { get => field ??= Binder.Get<IHelpRequestsDataProvider>(); set; }
    public IIncomingReportsDataProvider IncomingReportsDataProvider { get => field ??= Binder.Get<IIncomingReportsDataProvider>(); set; }
    public IAffairMarchDataProvider AffairMarchDataProvider { get => field ??= Binder.Get<IAffairMarchDataProvider>(); set; }
    public IMailDataProvider MailDataProvider { get => field ??= Binder.Get<IMailDataProvider>(); set; }
    public ISystemMessagesDataProvider SystemMessagesDataProvider { get => field ??= Binder.Get<ISystemMessagesDataProvider>(); set; }
    public ITargetedOfferDataProvider TargetedOfferDataProvider { get => field ??= Binder.Get<ITargetedOfferDataProvider>(); set; }
    public IIngameSalesDataProvider IngameSalesDataProvider { get => field ??= Binder.Get<IIngameSalesDataProvider>(); set; }
    /// <summary>
    /// This interface and the troop restriction, progress and hospital ones below are mapped in
    /// TroopProviderBindings. Another troop interface offered here needs its mapping there or in
    /// other bindings.
    /// </summary>
    public ITroopDataProvider TroopDataProvider { get => field ??= Binder.Get<ITroopDataProvider>(); set; }
    public IMarchDataProvider MarchDataProvider { get => field ??= Binder.Get<IMarchDataProvider>(); set; }
    /// <summary>
    /// Decides the range check in CheckIfAttackOrSpyIsPossible: its IsValidMarchDistance gets the
    /// position that WmSelectionDataProvider reports as selected. IMarchDataProvider above is a
    /// different interface with its own binding.
    /// </summary>
    public IWmMarchDataProvider WmMarchDataProvider { get => field ??= Binder.Get<IWmMarchDataProvider>(); set; }
    /// <summary>
    /// The getters read no property of this class but Binder, so callers may touch them in whatever
    /// order they like. This provider, for one, gets its troop and building data by injection and
    /// not from the fields here.
    /// </summary>
    public ITroopRestrictionProvider TroopRestrictionProvider { get => field ??= Binder.Get<ITroopRestrictionProvider>(); set; }
    public ITroopProgressProvider TroopProgressProvider { get => field ??= Binder.Get<ITroopProgressProvider>(); set; }
    public ITroopHospitalProvider TroopHospitalProvider { get => field ??= Binder.Get<ITroopHospitalProvider>(); set; }
    public IDivinePowersDataProvider DivinePowersDataProvider { get => field ??= Binder.Get<IDivinePowersDataProvider>(); set; }
    public IGuardianDataProvider GuardianDataProvider { get => field ??= Binder.Get<IGuardianDataProvider>(); set; }
    public IExtendedMarchDataProvider ExtendedMarchDataProvider { get => field ??= Binder.Get<IExtendedMarchDataProvider>(); set; }
    public IWatchtowerDataProvider WatchtowerDataProvider { get => field ??= Binder.Get<IWatchtowerDataProvider>(); set; }
    public IMarchPresetDataProvider MarchPresetDataProvider { get => field ??= Binder.Get<IMarchPresetDataProvider>(); set; }
    public IReinforcementsDataProvider ReinforcementsDataProvider { get => field ??= Binder.Get<IReinforcementsDataProvider>(); set; }
    public IGuardianGearDataProvider GuardianGearDataProvider { get => field ??= Binder.Get<IGuardianGearDataProvider>(); set; }
    public IFarmingGroundDataProvider FarmingGroundDataProvider { get => field ??= Binder.Get<IFarmingGroundDataProvider>(); set; }
    public IMonsterDataProvider MonsterDataProvider { get => field ??= Binder.Get<IMonsterDataProvider>(); set; }
    public IDungeonDataProvider DungeonDataProvider { get => field ??= Binder.Get<IDungeonDataProvider>(); set; }
    public IWmSelectionDataProvider WmSelectionDataProvider { get => field ??= Binder.Get<IWmSelectionDataProvider>(); set; }
    public ITeleportDataProvider TeleportDataProvider { get => field ??= Binder.Get<ITeleportDataProvider>(); set; }
    public IBookmarksDataProvider BookmarksDataProvider { get => field ??= Binder.Get<IBookmarksDataProvider>(); set; }
    public IStrategicMapDataProvider StrategicMapDataProvider { get => field ??= Binder.Get<IStrategicMapDataProvider>(); set; }
    public IRallyInfoDataProvider RallyInfoDataProvider { get => field ??= Binder.Get<IRallyInfoDataProvider>(); set; }
    public IRallyDetailDataProvider RallyDetailDataProvider { get => field ??= Binder.Get<IRallyDetailDataProvider>(); set; }
    public IPvPRallyDetailDataProvider PvPRallyDetailDataProvider { get => field ??= Binder.Get<IPvPRallyDetailDataProvider>(); set; }
    public IDungeonRallyDetailDataProvider DungeonRallyDetailDataProvider { get => field ??= Binder.Get<IDungeonRallyDetailDataProvider>(); set; }
    public IAllianceBuildingMarchDataProvider AllianceBuildingMarchDataProvider { get => field ??= Binder.Get<IAllianceBuildingMarchDataProvider>(); set; }
    /// <summary>
    /// One generic interface serves two properties, closed here over MapDataThroneWarsLocation and
    /// below over MapDataAllianceBuilding. These are distinct types at run time, so each is a
    /// lookup of its own and needs its own binding.
    /// </summary>
    public IWmWorldMapAreaOfInterestDataProvider<MapDataThroneWarsLocation> WmThroneWarsAreaOfInterestsDataProvider
    {
        get => field ??= Binder.Get<IWmWorldMapAreaOfInterestDataProvider<MapDataThroneWarsLocation>>();
        set;
    }
    public IWmWorldMapAreaOfInterestDataProvider<MapDataAllianceBuilding> WmAllianceAreaOfInterestsDataProvider
    {
        get => field ??= Binder.Get<IWmWorldMapAreaOfInterestDataProvider<MapDataAllianceBuilding>>();
        set;
    }
    public IAllianceBuildingsDataProvider AllianceBuildingsDataProvider { get => field ??= Binder.Get<IAllianceBuildingsDataProvider>(); set; }
    /// <summary>
    /// Asked for by its class and not by an interface, as are StartupDataModel, ServerTimeModel and
    /// StateModel. Whatever is assigned instead must be that class or derive from it.
    /// </summary>
    public AllianceBuildingUiStateProvider AllianceBuildingUiStateProvider { get => field ??= Binder.Get<AllianceBuildingUiStateProvider>(); set; }
    public IThroneWarsDataProvider ThroneWarsDataProvider { get => field ??= Binder.Get<IThroneWarsDataProvider>(); set; }
    public IChatDataProvider ChatDataProvider { get => field ??= Binder.Get<IChatDataProvider>(); set; }
    public IPlayerProfileDataProvider PlayerProfileDataProvider { get => field ??= Binder.Get<IPlayerProfileDataProvider>(); set; }
    public IContinuousEventsDataProvider ContinuousEventsDataProvider { get => field ??= Binder.Get<IContinuousEventsDataProvider>(); set; }
    public ILeaderboardsDataProvider LeaderboardsDataProvider { get => field ??= Binder.Get<ILeaderboardsDataProvider>(); set; }
    public IScheduledEventDataProvider ScheduledEventDataProvider { get => field ??= Binder.Get<IScheduledEventDataProvider>(); set; }
    public IReportDataProvider ReportDataProvider { get => field ??= Binder.Get<IReportDataProvider>(); set; }
    /// <summary>
    /// Carries the player's consent between two attempts. With the player's own shield up,
    /// CheckIfAttackOrSpyIsPossible first asks and returns false; confirming sets
    /// ShieldLossConfirmed on this model, and the next attempt goes on to the distance check. The
    /// flag has to be read from the same instance it was set on, or the question would come again.
    /// </summary>
    public UiStateModel StateModel { get => field ??= Binder.Get<UiStateModel>(); set; }
    /// <summary>
    /// A further provider should keep this form: fetching it in a constructor or initialiser would
    /// undo the late creation.
    /// </summary>
    public ICurrentWorldDataProvider CurrentWorldDataProvider { get => field ??= Binder.Get<ICurrentWorldDataProvider>(); set; }
}
