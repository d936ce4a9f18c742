namespace Tarvenor.Model.Notifications;

/// The player's alliance has lost a building.
public sealed class AllianceBuildingDestroyedCommand() : AllianceBuildingCommand(NotificationModel.UiNotificationType.AllianceBuildingDestroyed);
