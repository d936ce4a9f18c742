namespace Tarvenor.Model.Notifications;

/// Enemies have taken a building of the player's alliance.
public sealed class AllianceBuildingInvadedCommand() : AllianceBuildingCommand(NotificationModel.UiNotificationType.AllianceBuildingInvaded);
