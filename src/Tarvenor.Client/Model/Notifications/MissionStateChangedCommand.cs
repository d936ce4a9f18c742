/*
 * Listens to changes of a mission's state but reports only CLAIMABLE, so other states pass without
 * news. The payload names the mission by its id.
 */
using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// <summary>A mission is done, and its reward waits.</summary>
public sealed class MissionStateChangedCommand : NotificationCommand
{
    [Inject] public Resp.Mission Mission { get; set; }

    public override void Execute()
    {
        if (Mission.state == Resp.MissionState.CLAIMABLE) AddNotification(UiNotificationType.MissionClaimable);
    }

    protected override Shr.NotificationPayload CreatePayload() => new() { missionId = Mission.id };
}
