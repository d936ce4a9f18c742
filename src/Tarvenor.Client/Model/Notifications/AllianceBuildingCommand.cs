using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// <summary>Reports what enemies do to a building of the player's alliance.</summary>
public abstract class AllianceBuildingCommand(UiNotificationType type) : NotificationCommand
{
    [Inject] public Shr.AllianceBuildingType BuildingType { get; set; }

    public override void Execute() => AddNotification(type);
    protected override Shr.NotificationPayload CreatePayload() => new() { allianceBuildingType = BuildingType };
}
