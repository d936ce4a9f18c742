namespace Tarvenor.Model.Notifications;

/// <summary>The player's alliance has lost a building.</summary>
public sealed class AllianceBuildingDestroyedCommand() : AllianceBuildingCommand(NotificationModel.UiNotificationType.AllianceBuildingDestroyed);
