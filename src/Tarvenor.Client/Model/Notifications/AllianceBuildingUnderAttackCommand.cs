namespace Tarvenor.Model.Notifications;

/// Enemies march on a building of the player's alliance.
public sealed class AllianceBuildingUnderAttackCommand() : AllianceBuildingCommand(NotificationModel.UiNotificationType.AllianceBuildingUnderAttack);
