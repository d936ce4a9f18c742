/*
 * Picks a text key for the role of one player and writes its text into m_roleText. The two short
 * Initialize overloads look up the missing player or side and pass on to the last one. That one
 * decides by the size of the side: a lone player's role follows from the kind of report or from
 * the player's role flags, while in a larger side only leadership, side and place count.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data.Reports;

namespace Tarvenor.Ui.Screens.Reports;

/// <summary>Names the role of a player or a side in the report.</summary>
public sealed class UiReportRole : UiReportView
{
    [Authored] public Text m_roleText;
    /// <summary>Shown for the reader.</summary>
    [Authored] public SceneObject? m_selfText;

    /// <summary>Shows the role of one side's leader.</summary>
    public void Initialize(long reportId, bool showAttacker, ReportParticipantRole preferredRole) =>
        Initialize(reportId, ReportData.GetLeaderId(reportId, showAttacker), showAttacker, preferredRole);

    public void Initialize(long reportId, long playerId, ReportParticipantRole preferredRole) =>
        Initialize(reportId, playerId, ReportData.IsAttacker(reportId, playerId), preferredRole);

    /// <param name="preferredRole">The role to show if the player has several.</param>
    public void Initialize(long reportId, long playerId, bool isAttacker, ReportParticipantRole preferredRole)
    {
        // Has to come first, because GetPlainRole and GetLeaderRole read ReportId and not the
        // parameter.
        ReportId = reportId;
        m_selfText?.SetActive(playerId == Data.PlayerDataProvider.GetId());
        // A side of fewer than two players takes the plain role; from two players on, the report
        // type and preferredRole no longer matter.
        string? key = ReportData.GetPlayerCount(reportId, isAttacker) < 2
            ? GetPlainRole(playerId, isAttacker, preferredRole)
            : GetLeaderRole(isLeader: playerId == ReportData.GetLeaderId(reportId, isAttacker), isAttacker);
        // Only GetRoleKey can yield null; the text then stays as it was.
        if (key != null) m_roleText.Value = ReportTexts.Get(key);
    }

    string? GetPlainRole(long playerId, bool isAttacker, ReportParticipantRole preferredRole)
    {
        var summary = ReportData.GetSummaryType(ReportId);
        // The first matching arm wins, so the special summaries of alliance building reports stand
        // before their general arm. Negative player ids are caught before the lookup of role
        // flags: -5 on the attacking side of a report type not listed here gives "Attacker".
        return Type switch
        {
            UiMailType.AllianceBuildingReport when summary.IsAbDestroyedReport() || summary.Is2ndPartyAllianceBuildingDestroyedReport() =>
                isAttacker ? "role_alliancebuilding_destroy_destroyer" : "role_alliancebuilding_destroy_destroyed",
            UiMailType.AllianceBuildingReport when summary == Shr.ReportSummary.ReportSummary_ALLIANCE_BUILDING_INVADED =>
                isAttacker ? "role_rally_leader" : "role_building_leader",
            UiMailType.AllianceBuildingReport => isAttacker ? "role_alliancebuilding_demolish_demolisher" : "role_alliancebuilding_demolish_demolished",
            UiMailType.TradeReport => isAttacker ? "role_trade_sender" : "role_trade_receiver",
            UiMailType.FarmingReport => isAttacker ? "role_farmingground_attacker" : "role_farmingground_defender",
            _ when playerId < 0 => isAttacker ? "Attacker" : "Defender",
            _ => GetRoleKey(ReportData.GetPlayerRole(ReportId, playerId), preferredRole),
        };
    }

    /// <summary>
    /// Covers all eight combinations. A defender who does not lead, at a guarded place, gets
    /// role_building_participant.
    /// </summary>
    string GetLeaderRole(bool isLeader, bool isAttacker) =>
        (ReportData.IsAtGuardedPlace(ReportId), isAttacker, isLeader) switch
        {
            (true, true, true) => "role_rally_leader",
            (true, true, false) => "role_rally_participant",
            (true, false, true) => "role_building_leader",
            (true, false, false) => "role_building_participant",
            (false, true, true) => "role_leader_attacker",
            (false, true, false) => "role_participant_attacker",
            (false, false, true) => "role_leader_defender",
            (false, false, false) => "role_participant_defender",
        };

    /// <summary>Returns null if none of the player's roles has a name.</summary>
    public static string? GetRoleKey(ReportParticipantRole roles, ReportParticipantRole preferredRole)
    {
        // Any overlap replaces the whole set by preferredRole; otherwise the order of the chain
        // decides, with guardian roles before the battle sides. Attacker plus GuardianCaptor gives
        // "Attacker" if Attacker is preferred, but "role_captor" if Defender is.
        if ((roles & preferredRole) != 0) roles = preferredRole;
        return roles.HasFlag(ReportParticipantRole.GuardianCaptor) ? "role_captor"
            : roles.HasFlag(ReportParticipantRole.GuardianOwner) ? "role_owner"
            : roles.HasFlag(ReportParticipantRole.GuardianRescuer) ? "role_rescuer"
            : roles.HasFlag(ReportParticipantRole.Attacker) ? "Attacker"
            : roles.HasFlag(ReportParticipantRole.Defender) ? "Defender"
            : null;
    }
}
