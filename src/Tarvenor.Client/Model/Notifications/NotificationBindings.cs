using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Ceremonies;
using Tarvenor.Model.Cities;
using Tarvenor.Model.DivinePowers;
using Tarvenor.Model.Marches;
using Tarvenor.Model.Missions;
using Tarvenor.Model.Troops;
using Tarvenor.Ui.Hud.Banners;

namespace Tarvenor.Model.Notifications;

/// What the game tells the player, inside and outside the game. What the player sees anyway is no news, such as what was in a chest.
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
        commands.Bind<ExtendedMarchRemovedSignal, ExtendedMarchRemovedCommand>();
        commands.Bind<ExtendedMarchChangedSignal, ExtendedMarchChangedCommand>();
        commands.Bind<MissionStateChangedSignal, MissionStateChangedCommand>();
        commands.Bind<ExecuteNotificationSignal, ExecuteNotificationCommand>();
        commands.Bind<ObeliskShieldExpiredSignal, ObeliskShieldExpiredCommand>();
        commands.Bind<ObeliskShieldActivatedSignal, ObeliskShieldActivatedCommand>();
        commands.Bind<DivinePowerResearchFinishedSignal, DivinePowerResearchedCommand>();
        commands.Bind<AllianceBuildingUnderAttackSignal, AllianceBuildingUnderAttackCommand>();
    }

    public void MapModels(Binder binder)
    {
        binder.Single<NotificationsManager>();
        binder.Single<NotificationModel>();
    }
}
