namespace Tarvenor.Model.Notifications;

/// <summary>Enemies have taken a building of the player's alliance.</summary>
public sealed class AllianceBuildingInvadedCommand() : AllianceBuildingCommand(NotificationModel.UiNotificationType.AllianceBuildingInvaded);
