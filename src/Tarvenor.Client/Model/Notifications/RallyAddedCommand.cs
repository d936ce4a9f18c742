using Tarvenor.Model.Players;

namespace Tarvenor.Model.Notifications;

/// <summary>An ally calls for a common attack.</summary>
public sealed class RallyAddedCommand : NotificationCommand
{
    [Inject] public Resp.RallyInfo Rally { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }

    /// <summary>The player also learns of his own rallies, and of those of enemies.</summary>
    public override void Execute()
    {
        var leader = Rally.initiator?.playerInfo;
        if (leader?.id != PlayerModel.PlayerInfo?.id && PlayerModel.HasAlliance && leader?.alliance?.id == PlayerModel.AllianceId)
            AddNotification(NotificationModel.UiNotificationType.RallyStarted);
    }

    protected override Shr.NotificationPayload CreatePayload() =>
        new() { playerInfo = PayloadParts.Copy(Rally.initiator?.playerInfo), marchId = Rally.marchId };
}
