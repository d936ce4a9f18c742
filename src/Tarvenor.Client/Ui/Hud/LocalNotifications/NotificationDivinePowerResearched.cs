/*
 * Schedules the end of a group's active research, or cancels the group's reminder if the model
 * returns no active power. The payload also names the group's temple and its slot.
 */
using Tarvenor.Model.DivinePowers;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Ui.Hud.LocalNotifications;

/// <summary>Reminds of research, with one reminder for each group of powers.</summary>
public sealed class NotificationDivinePowerResearched : NotificationQueueCommand
{
    /// <summary>Empty if the group has no research.</summary>
    [Inject] public string DivinePowerId { get; set; }
    [Inject] public UiDivinePowerGroup Group { get; set; }
    [Inject] public DivinePowersModel DivinePowers { get; set; }
    [Inject] public IBuildingDataProvider BuildingData { get; set; }

    /// <summary>
    /// The group's number is added to 9, so the groups must keep the order of the reminder types:
    /// group 2 gives 11, ProtectionDivinePowerResearched.
    /// </summary>
    protected override LocalNotificationType Type => LocalNotificationType.WealthDivinePowerResearched + (int)Group;

    UiBuildingType Temple => UiEnumHelper.GetBuildingTypeForDivinePowerGroup(Group);

    public override void Execute()
    {
        // Returning here also leaves a reminder under that id uncancelled.
        if (Group == UiDivinePowerGroup.AllianceBuilding) return;       // events use its id
        ScheduleNotification(UiNotificationType.DivinePowerResearched, DivinePowers.GetActiveDivinePower(DivinePowerId)?.levelChange);
    }

    protected override Shr.NotificationPayload CreatePayload() =>
        new() { divinePowerId = DivinePowerId, buildingType = UiEnumHelper.Convert(Temple), buildingSlotId = BuildingData.GetSlotId(Temple) };
}
