/*
 * Converts leaderboard, alliance rank, report and notification values by arithmetic on their
 * numbers where the two sides run in step, and by a switch where they don't. Leaderboard values
 * keep their number, ranks are mirrored and notification types are shifted by one. Range checks
 * come before the casts from the wire, because a C# enum cast accepts any number and would pass on
 * undefined values.
 */
using Tarvenor.Model.Notifications;

namespace Tarvenor.Vocabulary.Converters;

/// <summary>Leaderboards, alliances, reports and notifications.</summary>
public static partial class UiEnumHelper
{
    /// <summary>
    /// Both sides use 1 to 3 for the same boards; 0 or 4 gives Invalid. A board added on both sides
    /// is refused until the upper bound is raised here and in the way back.
    /// </summary>
    public static UiLeaderboardType Convert(Shr.LeaderBoardType type) => IsWithin((int)type, 1, 3) ? (UiLeaderboardType)type : UiLeaderboardType.Invalid;
    public static Shr.LeaderBoardType Convert(UiLeaderboardType type) =>
        IsWithin((int)type, 1, 3) ? (Shr.LeaderBoardType)type : Shr.LeaderBoardType.LeaderBoardType_INVALID;
    /// <summary>
    /// Same number on both sides, but only 1 and 2 are accepted.
    /// </summary>
    public static UiLeaderboardContext Convert(Shr.LeaderBoardContext context) =>
        IsWithin((int)context, 1, 2) ? (UiLeaderboardContext)context : UiLeaderboardContext.Invalid;
    public static Shr.LeaderBoardContext Convert(UiLeaderboardContext context) =>
        IsWithin((int)context, 1, 2) ? (Shr.LeaderBoardContext)context : Shr.LeaderBoardContext.LeaderBoardContext_INVALID;

    /// <summary>The wire counts from the leader down, screens count from the bottom up.</summary>
    public static UiAllianceRank Convert(Shr.AllianceRank rank) => IsWithin((int)rank, 1, 5) ? (UiAllianceRank)(5 - (int)rank) : UiAllianceRank.Invalid;
    /// <summary>
    /// The same subtraction undoes itself: Leader (4) gives 1 and Rank1 (0) gives 5. Invalid is -1
    /// and needs its own branch, or it would come out as 6.
    /// </summary>
    public static Shr.AllianceRank Convert(UiAllianceRank rank) =>
        rank == UiAllianceRank.Invalid ? Shr.AllianceRank.AllianceRank_INVALID : (Shr.AllianceRank)(5 - (int)rank);

    /// <summary>
    /// Pairs are spelled out because several names differ, such as GAME_EVENT and
    /// ContinuousEventReport, or MONSTER_BATTLE and MonsterReport. A report type without a line
    /// here reaches the screens as Invalid.
    /// </summary>
    public static UiMailType Convert(Shr.ReportType type) => type switch
    {
        Shr.ReportType.ReportType_FARMING_REPORT => UiMailType.FarmingReport,
        Shr.ReportType.ReportType_BATTLE_REPORT => UiMailType.BattleReport,
        Shr.ReportType.ReportType_SPY_REPORT => UiMailType.SpyReport,
        Shr.ReportType.ReportType_MONSTER_BATTLE_REPORT => UiMailType.MonsterReport,
        Shr.ReportType.ReportType_GUARDIAN_ESCAPED_REPORT => UiMailType.GuardiansEscapedReport,
        Shr.ReportType.ReportType_GUARDIAN_RESCUED_REPORT => UiMailType.GuardiansRescuedReport,
        Shr.ReportType.ReportType_GUARDIAN_RELEASED_REPORT => UiMailType.GuardiansReleasedReport,
        Shr.ReportType.ReportType_SPY_DETECTED_REPORT => UiMailType.DetectedSpyReport,
        Shr.ReportType.ReportType_GAME_EVENT_REPORT => UiMailType.ContinuousEventReport,
        Shr.ReportType.ReportType_MONSTER_LEVEL_FIRST_KILL_REPORT => UiMailType.MonsterFirstKillReport,
        Shr.ReportType.ReportType_RALLY_CANCEL_REPORT => UiMailType.RallyCancelReport,
        Shr.ReportType.ReportType_TRADE_REPORT => UiMailType.TradeReport,
        Shr.ReportType.ReportType_GUARDIAN_SACRIFICED_REPORT => UiMailType.GuardiansSacrificedReport,
        Shr.ReportType.ReportType_GUARDIAN_CAPTURED_REPORT => UiMailType.GuardiansCapturedReport,
        Shr.ReportType.ReportType_REWARD_REPORT => UiMailType.RewardReport,
        Shr.ReportType.ReportType_SCHEDULED_EVENT_REPORT => UiMailType.ScheduledEventReport,
        Shr.ReportType.ReportType_ALLIANCE_BUILDING_REPORT => UiMailType.AllianceBuildingReport,
        _ => UiMailType.Invalid,
    };

    /// <summary>One less than on the wire.</summary>
    public static NotificationModel.UiNotificationType Convert(Shr.NotificationType type) =>
        IsWithin((int)type, 1, 59) ? (NotificationModel.UiNotificationType)(type - 1) : NotificationModel.UiNotificationType.Invalid;

    /// <summary>
    /// Bounds are those of the other direction less one: 0 becomes 1 and 58 becomes 59. When a
    /// notification type is added, both upper bounds have to move together, or it converts one way
    /// only.
    /// </summary>
    public static Shr.NotificationType Convert(NotificationModel.UiNotificationType type) =>
        IsWithin((int)type, 0, 58) ? (Shr.NotificationType)(type + 1) : Shr.NotificationType.NotificationType_INVALID;
}
