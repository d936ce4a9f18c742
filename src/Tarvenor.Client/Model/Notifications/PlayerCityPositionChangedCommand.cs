using Tarvenor.Core;

namespace Tarvenor.Model.Notifications;

/// <summary>Announces that the player's city has moved to another position on the map.</summary>
public sealed class PlayerCityPositionChangedCommand : NotificationCommand
{
    [Inject] public IntVector2 Coordinates { get; set; }

    public override void Execute() => AddNotification(NotificationModel.UiNotificationType.PlayerCityPositionChanged);
    protected override Shr.NotificationPayload CreatePayload() => new() { mapPosition = new() { x = Coordinates.x, y = Coordinates.y } };
}
