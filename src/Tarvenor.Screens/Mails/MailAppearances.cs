/*
 * Maps the header facts of a message to one UiMailEntryAppearanceType, without keeping any state.
 * Mails are decided by two flags, and IsEnemy can supply the second from the alliance tags.
 * Reports are decided by their type, refined by the outcome, location, resource or summary where
 * one type has several looks. A type without an arm of its own ends at Default.
 */
using static Tarvenor.Proto.Shared.ReportSummary;
using static Tarvenor.Ui.Screens.Mails.UiMailEntryAppearanceType;

namespace Tarvenor.Ui.Screens.Mails;

/// <summary>Determines the look of a mail or report from its header.</summary>
public static class MailAppearances
{
    /// <param name="Resource">The gathered resource, if it is known.</param>
    public readonly record struct ReportFacts(
        Shr.ReportSummary Summary, bool IsPositive = false, bool IsAttack = false, WmEntityType Location = WmEntityType.None,
        UiResourceType Resource = UiResourceType.Invalid);

    /// <summary>
    /// The alliance flag is tested first, so a mail with both flags set gets MailAlliance; MailAlly
    /// is left for mails with neither.
    /// </summary>
    public static UiMailEntryAppearanceType OfMail(bool isForAlliance, bool isFromEnemy) => isForAlliance ? MailAlliance : isFromEnemy ? MailEnemy : MailAlly;

    /// <summary>A sender from another alliance or none counts as an enemy. For a player without an alliance, everybody does.</summary>
    public static bool IsEnemy(string? ownAllianceTag, string? senderAllianceTag) =>
        string.IsNullOrEmpty(ownAllianceTag) || ownAllianceTag != senderAllianceTag;

    public static UiMailEntryAppearanceType OfReport(UiMailType type, ReportFacts report)
    {
        // Tested before the type, so a summary in this range gives RallyCancelled whatever the
        // report type is. The test compares numeric values: a summary whose value lies between the
        // two bounds is included, and renumbering the enum would change the result.
        if (report.Summary is >= ReportSummary_RALLY_CANCELLED_BY_REQUEST and <= ReportSummary_RALLY_CANCELLED_PLAYER_KICKED) return RallyCancelled;
        bool isPositive = report.IsPositive;
        // The first matching arm wins, so the arms with a condition stand before the plain arm of
        // their type. A FarmingReport with Worship and IsPositive false gives ReportShrineFailed;
        // with the default resource Invalid it gives ReportFarmingFailed. IsAttack matters only
        // for battles at an AllianceBuilding.
        return type switch
        {
            UiMailType.FarmingReport when report.Resource == UiResourceType.Worship => isPositive ? ReportShrineSuccess : ReportShrineFailed,
            UiMailType.FarmingReport => isPositive ? ReportFarmingSuccess : ReportFarmingFailed,
            UiMailType.BattleReport when report.Location == WmEntityType.Dungeon => isPositive ? DungeonWon : DungeonLost,
            UiMailType.BattleReport when report.Location == WmEntityType.AllianceBuilding => (report.IsAttack, isPositive) switch
            {
                (true, true) => AllianceBuildingBattleAttackWon,
                (true, false) => AllianceBuildingBattleAttackLost,
                (false, true) => AllianceBuildingBattleDefenseWon,
                (false, false) => AllianceBuildingBattleDefenseLost,
            },
            UiMailType.BattleReport => isPositive ? BattleWon : BattleLost,
            UiMailType.MonsterReport => isPositive ? MonsterWon : MonsterLost,
            UiMailType.SpyReport => isPositive ? SpySuccess : SpyFailed,
            UiMailType.DetectedSpyReport => SpyDetected,
            UiMailType.GuardiansEscapedReport => GuardianEscaped,
            UiMailType.GuardiansRescuedReport => GuardianRescued,
            UiMailType.GuardiansReleasedReport => GuardianReleased,
            UiMailType.GuardiansSacrificedReport => GuardianSacrificed,
            UiMailType.GuardiansCapturedReport => GuardianCaptured,
            UiMailType.ContinuousEventReport => GameEvent,
            UiMailType.ScheduledEventReport => ScheduledEvent,
            UiMailType.MonsterFirstKillReport => MonsterFirstKill,
            UiMailType.RallyCancelReport => RallyCancelled,
            UiMailType.TradeReport => TradeReport,
            UiMailType.RewardReport => Reward,
            UiMailType.AllianceBuildingReport => OfAllianceBuilding(report.Summary),
            _ => Default,
        };
    }

    /// <summary>
    /// Summaries that share a look are grouped, so a citadel destroyed "FOR_INVADER" gets the
    /// resource ground look, not the citadel one. A summary that is not listed falls through to
    /// AllianceBuildingCitadelConstructed.
    /// </summary>
    static UiMailEntryAppearanceType OfAllianceBuilding(Shr.ReportSummary summary) => summary switch
    {
        ReportSummary_ALLIANCE_BUILDING_DEMOLISHED_CITADEL or ReportSummary_ALLIANCE_BUILDING_DESTROYED_CITADEL => AllianceBuildingCitadelDemolished,
        ReportSummary_ALLIANCE_BUILDING_DEMOLISHED_RESOURCE_GROUND or ReportSummary_ALLIANCE_BUILDING_DESTROYED_RESOURCE_GROUND
            or ReportSummary_ALLIANCE_BUILDING_DESTROYED_CITADEL_FOR_INVADER or ReportSummary_ALLIANCE_BUILDING_DESTROYED_RESOURCE_GROUND_FOR_INVADER
            => AllianceBuildingResourceGroundDemolished,
        ReportSummary_ALLIANCE_BUILDING_DESTROYED_CITADEL_FOR_DESTROYER or ReportSummary_ALLIANCE_BUILDING_DESTROYED_RESOURCE_GROUND_FOR_DESTROYER
            => AllianceBuildingResourceGroundDestroyedForDestroyer,
        ReportSummary_ALLIANCE_BUILDING_INVADED => AllianceBuildingInvaded,
        _ => AllianceBuildingCitadelConstructed,
    };
}
