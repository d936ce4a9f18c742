namespace Tarvenor.Model.Notifications;

/// <summary>Enemies march on a building of the player's alliance.</summary>
public sealed class AllianceBuildingUnderAttackCommand() : AllianceBuildingCommand(NotificationModel.UiNotificationType.AllianceBuildingUnderAttack);
