using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// Enemies march on a building of the player's alliance.
public sealed class AllianceBuildingUnderAttackCommand : NotificationCommand
{
    [Inject] public Shr.AllianceBuildingType BuildingType { get; set; }

    public override void Execute() => AddNotification(UiNotificationType.AllianceBuildingUnderAttack);
    protected override Shr.NotificationPayload CreatePayload() => new() { allianceBuildingType = BuildingType };
}
