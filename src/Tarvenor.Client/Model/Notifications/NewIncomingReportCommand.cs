/*
 * Looks up a new report by its id and turns its march type into a kind of news. Execute drops the
 * player's own marches and ids for which the lookup gives nothing, and then asks GetNews, which
 * depends on the report alone. CreatePayload looks the report up again to get the coordinates.
 */
using Tarvenor.Model.Marches;
using Tarvenor.Model.Players;
using static Tarvenor.Model.Notifications.NotificationModel;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Model.Notifications;

/// <summary>Warns of marches of other players against the player, and announces goods on their way.</summary>
public sealed class NewIncomingReportCommand : NotificationCommand
{
    [Inject] public long ReportId { get; set; }
    [Inject] public Shr.PlayerInfo Attacker { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public IncomingReportsModel IncomingReports { get; set; }

    public override void Execute()
    {
        if (Attacker.id == PlayerModel.PlayerInfo?.id || IncomingReports.Get(ReportId, includeIndirect: false) is not { } report) return;
        if (GetNews(report) is var news and not UiNotificationType.Invalid) AddNotification(news);
    }

    /// <summary>
    /// The guarded PLUNDER case has to stand before the plain one, which would take farming grounds
    /// as well. PLUNDER against TargetType_FARMINGGROUND gives IncomingAttackOnFarmingGround,
    /// against another target IncomingAttack. A march type that is not listed gives Invalid, which
    /// Execute does not report.
    /// </summary>
    public static UiNotificationType GetNews(Shr.IncomingReport report) => report.marchType switch
    {
        MarchType_FARM => UiNotificationType.IncomingAttackOnFarmingGround,
        MarchType_PLUNDER when report.targetType == Shr.TargetType.TargetType_FARMINGGROUND => UiNotificationType.IncomingAttackOnFarmingGround,
        MarchType_PLUNDER or MarchType_ATTACK or MarchType_RALLY_ATTACK => UiNotificationType.IncomingAttack,
        MarchType_TRADE => UiNotificationType.IncomingTrade,
        MarchType_ESPIONAGE => UiNotificationType.IncomingEspionage,
        _ => UiNotificationType.Invalid,
    };

    /// <summary>
    /// Uses the same lookup as Execute, with indirect reports left out, so that the position
    /// belongs to the report that was judged.
    /// </summary>
    protected override Shr.NotificationPayload CreatePayload() => new()
    {
        playerInfo = PayloadParts.Copy(Attacker),
        mapPosition = PayloadParts.Copy(IncomingReports.Get(ReportId, includeIndirect: false)?.coordinates),
    };
}
