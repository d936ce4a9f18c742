namespace Tarvenor.Model.Notifications;

/// An ally calls for a common attack.
public sealed class RallyAddedCommand : NotificationCommand
{
    [Inject] public Resp.RallyInfo Rally { get; set; }

    public override void Execute() => AddNotification(NotificationModel.UiNotificationType.RallyStarted);
    protected override Shr.NotificationPayload CreatePayload() =>
        new() { playerInfo = PayloadParts.Copy(Rally.initiator?.playerInfo), marchId = Rally.marchId };
}
