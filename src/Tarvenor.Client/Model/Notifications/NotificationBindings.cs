/*
 * Joins signals to the commands that answer them, and registers the model and the manager that
 * hold notifications. Two flows meet in the list. Events of the game lead to commands that put
 * news into the NotificationModel, which then dispatches its own signals for the display. Other
 * signals ask for a reminder outside the game to be planned or taken back. An event without a line
 * here reaches no command through these bindings.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Alliances;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Ceremonies;
using Tarvenor.Model.Cities;
using Tarvenor.Model.DivinePowers;
using Tarvenor.Model.Guardians;
using Tarvenor.Model.HelpRequests;
using Tarvenor.Model.IngameSales;
using Tarvenor.Model.Items;
using Tarvenor.Model.Marches;
using Tarvenor.Model.Missions;
using Tarvenor.Model.Rallies;
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Model.Troops;
using Tarvenor.Ui.Hud.Banners;
using Tarvenor.Ui.Hud.LocalNotifications;

namespace Tarvenor.Model.Notifications;

/// <summary>What the game tells the player: in banners while he plays, and in reminders outside the game.</summary>
public sealed class NotificationBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<BuildingStateChangedSignal, BuildingStateChangedCommand>();
        commands.Bind<TroopProductionFinishedSignal, TroopProductionFinishedCommand>();
        commands.Bind<TroopHealFinishedSignal, TroopHealFinishedCommand>();
        commands.Bind<CeremonyFinishedSignal, CeremonyFinishedCommand>();
        commands.Bind<NewCeremoniesAvailableSignal, NewCeremoniesAvailableCommand>();
        commands.Bind<VisitorShipArrivedSignal, VisitorShipArrivedCommand>();
        commands.Bind<ObeliskChargedSignal, ObeliskChargedCommand>();
        commands.Bind<ObeliskShield1HourLeftSignal, ObeliskShield1HourLeftCommand>();
        // The two march signals share the work: a change reports what was done at the target, a
        // removal reports the return or the loss of the troops.
        commands.Bind<ExtendedMarchRemovedSignal, ExtendedMarchRemovedCommand>();
        commands.Bind<ExtendedMarchChangedSignal, ExtendedMarchChangedCommand>();
        commands.Bind<RallyIdAddedSignal, RallyAddedCommand>();
        // The names are easy to confuse: Received means that an ally has helped the player, Sent
        // that an ally asks the player for help.
        commands.Bind<HelpRequestReceivedSignal, HelpRequestReceivedCommand>();
        commands.Bind<HelpRequestSentSignal, HelpRequestSentCommand>();
        commands.Bind<AlliancesGiftAddedSignal, AllianceGiftAddedCommand>();
        commands.Bind<AlliancesGiftStatusChangedSignal, AllianceGiftStatusChangedCommand>();
        commands.Bind<MissionStateChangedSignal, MissionStateChangedCommand>();
        commands.Bind<PlayerCityPositionChangedSignal, PlayerCityPositionChangedCommand>();
        commands.Bind<CityResourcesAddedSignal, CityResourcesAddedCommand>();
        commands.Bind<VisitorRewardReceivedSignal, VisitorShipRewardReceivedCommand>();
        commands.Bind<ItemsServiceChestUnboxSignal, ItemsServiceChestUnboxCommand>();
        // The command reads nothing from this trigger and adds news without a payload of their
        // own.
        commands.Bind<IngameSalesRefreshTrigger, NewIngameSalesOffersCommand>();
        // This binding runs the other way: the payload of a notification comes back because the
        // player wants to go to its source.
        commands.Bind<ExecuteNotificationSignal, ExecuteNotificationCommand>();
        commands.Bind<NotificationBuildingProductionSignal, NotificationBuildingProductionCommand>();
        commands.Bind<NotificationTroopProductionSignal, NotificationTroopProductionCommand>();
        // Plans a reminder for a later second of the server, whereas NewCeremoniesAvailableSignal
        // above leads to news within the game.
        commands.Bind<NotificationNewCeremoniesAvailableSignal, NotificationNewCeremoniesAvailableCommand>();
        commands.Bind<NotificationCeremonySignal, NotificationCeremonyCommand>();
        commands.Bind<NotificationVisitorSignal, NotificationVisitorCommand>();
        commands.Bind<ObeliskShieldExpiredSignal, ObeliskShieldExpiredCommand>();
        commands.Bind<ObeliskShieldActivatedSignal, ObeliskShieldActivatedCommand>();
        commands.Bind<UpdateObeliskLocalNotificationsSignal, NotificationShieldExpiredCommand>();
        commands.Bind<DivinePowerResearchFinishedSignal, DivinePowerResearchedCommand>();
        commands.Bind<ScheduledEventModelChangedSignal, ScheduledEventNotificationQueueCommand>();
        // These three commands differ only in the kind that they hand to AllianceBuildingCommand,
        // so another such event needs a small class with its kind and a line here.
        commands.Bind<AllianceBuildingUnderAttackSignal, AllianceBuildingUnderAttackCommand>();
        commands.Bind<AllianceBuildingInvadedSignal, AllianceBuildingInvadedCommand>();
        commands.Bind<AllianceBuildingDestroyedSignal, AllianceBuildingDestroyedCommand>();
        commands.Bind<IncomingReportAddedSignal, NewIncomingReportCommand>();
        commands.Bind<GuardianStateChangedSignal, GuardianStateChangedCommand>();
        commands.Bind<NotificationTroopHealSignal, NotificationTroopHealCommand>();
        // Concerns the reminder for running research. The news of finished research come from
        // DivinePowerResearchFinishedSignal above.
        commands.Bind<NotificationDivinePowerResearchSignal, NotificationDivinePowerResearched>();
    }

    public void MapModels(Binder binder)
    {
        // Both hold state, the manager its pending lists and the model its queue of news. Commands
        // and display have to work with the same instance to see the same queue.
        binder.Single<NotificationsManager>();
        binder.Single<NotificationModel>();
    }
}
