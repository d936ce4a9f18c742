/*
 * Adds news with the id and name of the ceremony, but stays silent while the building dialog is
 * open for the sanctuary.
 */
using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// <summary>Announces a finished ceremony, unless the player is in the sanctuary.</summary>
public sealed class CeremonyFinishedCommand : NotificationCommand
{
    [Inject] public long CeremonyId { get; set; }
    [Inject] public string CeremonyName { get; set; }

    public override void Execute()
    {
        if (!IsBuildingDialogOpenFor(UiBuildingType.Sanctuary)) AddNotification(UiNotificationType.CeremonyFinished);
    }

    /// <summary>
    /// The sanctuary is written in as a constant, since the injected values name only the ceremony.
    /// </summary>
    protected override Shr.NotificationPayload CreatePayload() =>
        new() { buildingType = Shr.BuildingType.BuildingType_SANCTUARY, ceremonyId = CeremonyId, ceremonyName = CeremonyName };
}
