/*
 * Turns a guardian's change of state into news with the guardian's id and a copy of the capturer's
 * data. The switch looks at old and new state together, and a separate test then looks for the end
 * of a resurrection.
 */
using Tarvenor.Model.Guardians;
using static Tarvenor.Model.Notifications.NotificationModel;
using static Tarvenor.Proto.Response.GuardianState;

namespace Tarvenor.Model.Notifications;

/// <summary>Reports what becomes of a guardian whom another player has captured.</summary>
public sealed class GuardianStateChangedCommand : NotificationCommand
{
    [Inject] public Resp.Guardian Guardian { get; set; }
    [Inject] public GuardianStateChange Change { get; set; }

    public override void Execute()
    {
        // ESCAPED and RELEASED count whatever the old state was. RESURRECTING means a sacrifice
        // only after CAPTURED or TOBESACRIFICED, so a guardian that gets there from another state
        // gives no news.
        var news = (Change.m_old, Change.m_new) switch
        {
            (_, GuardianState_ESCAPED) => UiNotificationType.GuardianEscaped,
            (_, GuardianState_RELEASED) => UiNotificationType.GuardianReleased,
            (GuardianState_CAPTURED or GuardianState_TOBESACRIFICED, GuardianState_RESURRECTING) => UiNotificationType.GuardianSacrificed,
            _ => UiNotificationType.Invalid,
        };
        if (news != UiNotificationType.Invalid) AddNotification(news);
        // This depends on the old state alone, so it stands outside the switch and does not
        // compete with its cases.
        if (Change.m_old == GuardianState_RESURRECTING) AddNotification(UiNotificationType.GuardianResurrected);
    }

    protected override Shr.NotificationPayload CreatePayload() =>
        new() { guardianId = Guardian.guardianId, playerInfo = PayloadParts.Copy(Guardian.capturedBy) };
}
