using Tarvenor.Ui.Data.Affairs;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Ceremonies;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Data.Definitions;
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
using Tarvenor.Ui.Data.Rewards;
using Tarvenor.Ui.Data.Shops;
using Tarvenor.Ui.Data.Times;
using Tarvenor.Ui.Data.Troops;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data;

/// What screens may ask.
public sealed class DataProviderBindings : IComponentMapping
{
    public void MapServices(Binder binder)
    {
        binder.Single<IPlayerDataProvider, PlayerDataProvider>();
        binder.Single<IAffairCityDataProvider, AffairCityDataProvider>();
        binder.Single<IMissionsDataProvider, MissionsDataProvider>();
        binder.Single<IServerTimeDataProvider, ServerTimeDataProvider>();
        binder.Single<IFeatureFlagDataProvider, FeatureFlagDataProvider>();
        binder.Single<ICohortiaDataProvider, CohortiaDataProvider>();
        binder.Single<IStatsDataProvider, StatsDataProvider>();
        binder.Single<ICurrentWorldDataProvider, CurrentWorldDataProvider>();
        binder.Single<ILoginModelDataProvider, LoginModelDataProvider>();
        binder.Single<IStartupDataProvider, StartupDataProvider>();
        binder.Single<IBuildingDataProvider, BuildingDataProvider>();
        binder.Single<IBuildingProgressProvider, BuildingProgressProvider>();
        binder.Single<IBuildingRestrictionProvider, BuildingRestrictionProvider>();
        binder.Single<ICityDataProvider, CityDataProvider>();
        binder.Single<IModifierDataProvider, ModifierDataProvider>();
        binder.Single<IAnkhPriceDataProvider, AnkhPriceDataProvider>();
        binder.Single<IItemsDataProvider, ItemsDataProvider>();
        binder.Single<ITasksDataProvider, TasksDataProvider>();
        binder.Single<ICeremoniesDataProvider, CeremoniesDataProvider>();
        binder.Single<IObeliskDataProvider, ObeliskDataProvider>();
        binder.Single<IVisitorDataProvider, VisitorDataProvider>();
        binder.Single<IVipDataProvider, VipDataProvider>();
        binder.Single<IDailyLoginDataProvider, DailyLoginDataProvider>();
        binder.Single<IHelpRequestsDataProvider, HelpRequestsDataProvider>();
        binder.Single<ITargetedOfferDataProvider, TargetedOfferDataProvider>();
        binder.Single<IIngameSalesDataProvider, IngameSalesDataProvider>();
        binder.Single<ITroopDataProvider, TroopDataProvider>();
        binder.Single<ITroopRestrictionProvider, TroopRestrictionProvider>();
        binder.Single<ITroopProgressProvider, TroopProgressProvider>();
        binder.Single<ITroopHospitalProvider, TroopHospitalProvider>();
        binder.Single<IDivinePowersDataProvider, DivinePowersDataProvider>();
        binder.Single<IMarchDataProvider, MarchDataProvider>();
        binder.Single<IMarchPresetDataProvider, MarchPresetDataProvider>();
        binder.Single<IGuardianDataProvider, GuardianDataProvider>();
        binder.Single<IGuardianGearDataProvider, GuardianGearDataProvider>();
        binder.None<IDailyRewardsDataProvider>();
        binder.None<IAllianceDataProvider>();
        binder.None<IAllianceItemsDataProvider>();
        binder.None<IAllianceResourcesDataProvider>();
        binder.None<IIncomingReportsDataProvider>();
        binder.None<IAffairMarchDataProvider>();
        binder.None<IMailDataProvider>();
        binder.None<ISystemMessagesDataProvider>();
        binder.None<IShopDataProvider>();
        binder.None<IWmMarchDataProvider>();
        binder.None<IExtendedMarchDataProvider>();
        binder.None<IWatchtowerDataProvider>();
        binder.None<IReinforcementsDataProvider>();
        binder.None<IFarmingGroundDataProvider>();
        binder.None<IMonsterDataProvider>();
        binder.None<IDungeonDataProvider>();
        binder.None<IWmSelectionDataProvider>();
        binder.None<ITeleportDataProvider>();
        binder.None<IBookmarksDataProvider>();
        binder.None<IStrategicMapDataProvider>();
        binder.None<IRallyInfoDataProvider>();
        binder.None<IRallyDetailDataProvider>();
        binder.None<IPvPRallyDetailDataProvider>();
        binder.None<IDungeonRallyDetailDataProvider>();
        binder.None<IAllianceBuildingMarchDataProvider>();
        binder.None<IWmWorldMapAreaOfInterestDataProvider<MapDataThroneWarsLocation>>();
        binder.None<IWmWorldMapAreaOfInterestDataProvider<MapDataAllianceBuilding>>();
        binder.None<IDynamicMapDataProvider>();
        binder.None<IThroneWarsLocationMarchDataProvider>();
    }
}
