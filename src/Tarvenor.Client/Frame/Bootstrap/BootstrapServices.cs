/*
 * Makes a binder create a fixed list of services by asking for each of them once. Every entry of
 * the table is the generic Get method closed over one service interface, and Make runs through the
 * table with the binder it is given. The instances are not kept here: the effect lies in the
 * request itself. The bindings of these interfaces therefore have to be in the binder before Make
 * is called.
 */
using Tarvenor.Frame.FeatureFlags;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.AllianceItems;
using Tarvenor.Model.AllianceResources;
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
using Tarvenor.Model.Dungeons;
using Tarvenor.Model.Gear;
using Tarvenor.Model.Guardians;
using Tarvenor.Model.HelpRequests;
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
using Tarvenor.Model.Teleports;
using Tarvenor.Model.TestGroups;
using Tarvenor.Model.Troops;
using Tarvenor.Model.Watchtowers;
using Tarvenor.Tutorial;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Frame.Bootstrap;

/// <summary>Services that answer pushes have to exist before the first push, whether or not somebody has asked for them yet.</summary>
static class BootstrapServices
{
    /// <summary>In this order they register with the gateway.</summary>
    static readonly Action<Binder>[] s_services =
    [
        Get<ITroopService>,
        Get<IPlayerService>,
        Get<IReportService>,
        Get<IMessageService>,
        Get<IMapInvalidationService>,
        Get<IDivinePowersService>,
        Get<IModifierDataService>,
        Get<ICityResourcesService>,
        Get<ICeremoniesService>,
        Get<IMarchService>,
        Get<IGuardiansService>,
        Get<IVisitorService>,
        Get<IMissionsService>,
        Get<IAlliancesService>,
        Get<IHelpRequestsService>,
        Get<IFeatureFlagService>,
        Get<IContinuousEventsService>,
        Get<IStatsService>,
        Get<IRallyService>,
        Get<ITasksService>,
        Get<IAllianceShopService>,
        Get<IScheduledEventService>,
        Get<IDailyRewardsService>,
        Get<ITutorialService>,
        Get<IBuildingsService>,
        Get<ICityService>,
        Get<IItemsService>,
        Get<IGuardianGearService>,
        Get<IDailyLoginService>,
        Get<IPlayerProfileService>,
        Get<IMarchPresetService>,
        Get<IReinforcementsService>,
        Get<IWatchtowerService>,
        Get<ITeleportService>,
        Get<IBookmarksService>,
        Get<IDungeonService>,
        Get<ICohortiaService>,
        Get<IAllianceBuildingsService>,
        Get<IAllianceResourcesService>,
        Get<ITvPaymentService>,
        Get<ISystemMessageService>,
        Get<ILoginService>,
        Get<IStartupDataService>,
    ];

    /// <summary>
    /// Takes the binder as an argument because the table is static and holds no binder of its own.
    /// The call returns after the last request, so code that lets pushes in belongs after it.
    /// </summary>
    internal static void Make(Binder binder)
    {
        // The array order is the order of the requests. An exception from one of them ends the
        // loop, and the services further down are then not asked for.
        foreach (var make in s_services) make(binder);
    }

    /// <summary>
    /// Drops the returned service, so that the method fits Action&lt;Binder&gt; and the table can
    /// name it without a lambda. A new service that must exist early needs one more line in the
    /// table, at the place where it should register.
    /// </summary>
    static void Get<T>(Binder binder) where T : class => binder.Get<T>();
}
