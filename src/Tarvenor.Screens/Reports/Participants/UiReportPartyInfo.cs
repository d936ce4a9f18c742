/*
 * Fills one half of a report's comparison from the report id, the side flag and the report's type.
 * Initialize stores the preferred role and sets ReportId; UpdateContent then does the work. It
 * finds out whether this half is the attacker and picks the participant view that suits the
 * leader. From that choice follow the army values and the guardian section, while the winner sign
 * and the resource line depend on the report alone. The later steps use results of the earlier
 * ones, so their order matters.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Reports.Troops;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Reports.Participants;

/// <summary>One side of a report: its leader, its forces and the outcome.</summary>
public sealed class UiReportPartyInfo : UiReportView
{
    /// <summary>
    /// Stands in for a remaining amount that is negative.
    /// </summary>
    const string UNKNOWN = "?";

    [Authored] public bool m_leftSide;
    [Authored] public UiStyleSwitcher m_leftRightStyle;
    [Authored] public UiReportRole m_role;
    [Authored] public UiReportPlayerInfo m_player;
    [Authored] public UiReportApostate m_apostate;
    [Authored] public UiReportMonster m_monster;
    /// <summary>Also used for alliance buildings.</summary>
    [Authored] public UiReportFarmingGround m_farmingGroundInfo;
    [Authored] public SceneObject m_noParticipant;
    [Authored] public UiReportPartyArmyStats m_armyValues;
    [Authored] public UiReportGuardian m_guardian;
    [Authored] public Text m_guardianNotAvailableText;
    [Authored] public SceneObject m_guardianSection;
    [Authored] public SceneObject m_winnerSign;
    [Authored] public SceneObject m_resourceContainer;
    [Authored] public UiIcon m_resourceIcon;
    [Authored] public Text m_resourceHeadline, m_resourceValue;

    ReportParticipantRole m_preferredRole;

    public void Initialize(long reportId, ReportParticipantRole preferredRole)
    {
        // Stored before ReportId is set, so that whatever the change of the id sets off already
        // finds the new role.
        m_preferredRole = preferredRole;
        ReportId = reportId;
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // True when both values agree. In an attack report the left half is the attacker; in other
        // reports the left half defends and the right half attacks (false == false).
        bool isAttacker = ReportData.IsAttackReport(ReportId) == m_leftSide;
        // Without survivors, the reader learns nothing about the other side.
        bool isUnknown = !m_leftSide && Type == UiMailType.BattleReport && !ReportData.HasSurvivors(ReportId);
        m_leftRightStyle.SetStyleWithMask(GetStyle(m_leftSide, ReportData.GetSummaryType(ReportId), Type));
        m_role.Initialize(ReportId, isAttacker, m_preferredRole);

        int leader = ReportData.GetLeaderId(ReportId, isAttacker);
        var participant = GetParticipant(leader);
        ShowParticipant(participant, leader, isUnknown);
        bool hasFought = HasFought();
        // A positive report puts the sign on the left half, a negative one on the right.
        m_winnerSign.SetActive(hasFought && ReportData.IsPositiveReport(ReportId) == m_leftSide);
        // Without a participant there are no army values, even after a battle.
        bool hasArmy = hasFought && participant != null;
        m_armyValues.SceneObject.SetActive(hasArmy);
        if (hasArmy) m_armyValues.Initialize(ReportId, isAttacker);
        // Spies who were caught have not seen whether there is one.
        bool isUnseen = !m_leftSide && Type == UiMailType.SpyReport && !ReportData.GetSpyWasSuccessful(ReportId);
        // An apostate needs no check of the report's type, a player does, and monsters or farming
        // grounds never pass. A monster report also needs a fight.
        bool canHaveGuardian = !isUnknown && !isUnseen && (Type != UiMailType.MonsterReport || hasFought)
            && (participant == m_apostate || (participant == m_player && CanHaveGuardian(Type)));
        ShowGuardian(isAttacker, leader, canHaveGuardian);
        ShowResource();
    }

    /// <summary>`Default` is the reader's side, `Disabled` the enemy's, and `Selected` is neutral.</summary>
    public static UiStyleType GetStyle(bool leftSide, Shr.ReportSummary summary, UiMailType type)
    {
        // Such a summary swaps the usual colours: Disabled goes to the left and Default to the
        // right.
        bool isEnemyLeft = summary.IsAbDestroyedReport();
        if (leftSide) return isEnemyLeft ? UiStyleType.Disabled : UiStyleType.Default;
        // Has to come before the test of the type below, which would make an
        // AllianceBuildingReport neutral.
        if (summary == Shr.ReportSummary.ReportSummary_ALLIANCE_BUILDING_INVADED || summary.Is2ndPartyAllianceBuildingDestroyedReport())
            return UiStyleType.Disabled;
        if (isEnemyLeft) return UiStyleType.Default;
        return type is UiMailType.AllianceBuildingReport or UiMailType.TradeReport ? UiStyleType.Selected : UiStyleType.Disabled;
    }

    /// <summary>
    /// Asked only when the participant is a player.
    /// </summary>
    static bool CanHaveGuardian(UiMailType type) => type is not (UiMailType.FarmingReport or UiMailType.GuardiansRescuedReport
        or UiMailType.DetectedSpyReport or UiMailType.TradeReport or UiMailType.AllianceBuildingReport);

    /// <summary>Returns the view for the side's leader, or null for a place without guards.</summary>
    UiReportParticipantInfo? GetParticipant(int leader)
    {
        // A player comes before the report's type: a farming report with a leader on this side
        // shows him and not the ground.
        if (leader > 0) return m_player;
        if (Type is UiMailType.FarmingReport or UiMailType.AllianceBuildingReport) return m_farmingGroundInfo;
        // The null makes ShowParticipant turn on m_noParticipant and keeps the army values hidden.
        if (ReportData.IsAtGuardedPlace(ReportId)) return null;
        // Only the existence of the apostate counts here, so his data is discarded. A monster is
        // what remains.
        return ReportData.GetApostateInfo(ReportId, out _) ? m_apostate : m_monster;
    }

    void ShowParticipant(UiReportParticipantInfo? shown, int leader, bool isUnknown)
    {
        // Turns on the chosen view and turns off the others; with null, they all go dark.
        foreach (var each in new UiReportParticipantInfo[] { m_player, m_apostate, m_monster, m_farmingGroundInfo }) each.SceneObject.SetActive(each == shown);
        m_noParticipant.SetActive(shown == null);
        m_player.ShowPower(!isUnknown);
        // The player view also needs the leader's id, while the others find their data by the
        // report alone.
        if (shown == m_player) m_player.Initialize(ReportId, leader);
        else shown?.ReportId = ReportId;
    }

    bool HasFought()
    {
        // Only the field phase is looked at. It matters for monster reports; a battle report
        // counts as fought whatever the phase says.
        ReportData.GetBattlePhaseResult(ReportId, out _, out var field);
        return Type == UiMailType.BattleReport || (Type == UiMailType.MonsterReport && field != BattlePhaseResult.Skipped);
    }

    void ShowGuardian(bool isAttacker, int leader, bool canHaveGuardian)
    {
        m_guardianSection.SetActive(canHaveGuardian);
        // The texts keep their old values here, which is harmless to the display since the section
        // has just been switched off.
        if (!canHaveGuardian) return;
        bool isShown = m_guardian.Initialize(ReportId, GetGuardianType(isAttacker), leader, 0);
        // The note appears when Initialize found no guardian to show, except in reports that are
        // about guardians themselves.
        m_guardianNotAvailableText.SceneObject.SetActive(!isShown && !IsGuardianReport(Type));
        m_guardianNotAvailableText.Value = ReportTexts.Get((Type == UiMailType.SpyReport, isAttacker) switch
        {
            (true, true) => "spy_attacker_no_guardian",
            (true, false) => "spy_defender_no_guardian",
            (false, true) => "attacker_no_guardian",
            (false, false) => "defender_no_guardian",
        });
    }

    /// <summary>Shows the gathered and the remaining amount, or the losses of a destroyed alliance building.</summary>
    void ShowResource()
    {
        var summary = ReportData.GetSummaryType(ReportId);
        // Limited to the right half of alliance building reports. A farming report shows its
        // resource on both halves instead.
        bool isWasted = Type == UiMailType.AllianceBuildingReport && !m_leftSide && !summary.Is2ndPartyAllianceBuildingDestroyedReport()
            && ReportData.GetAllianceBuildingType(ReportId) is not (AllianceBuildingType.Invalid or AllianceBuildingType.Citadel);
        m_resourceContainer.SetActive(isWasted || Type == UiMailType.FarmingReport);
        if (!m_resourceContainer.ActiveSelf) return;
        long left = ReportData.GetResourceAmountLeft(ReportId, 0);
        m_resourceIcon.Set(ReportData.GetResourceType(ReportId, 0));
        m_resourceHeadline.Value = ReportTexts.Get(isWasted ? "resources_wasted" : m_leftSide ? "resources_gathered" : "resources_left");
        // The left half shows the amount, the right half what is left. For the latter, -1 becomes
        // "?", while 0 is a known amount and is formatted as a number.
        m_resourceValue.Value = m_leftSide ? UiTextTools.FormatResourceValue((long)ReportData.GetResourceAmount(ReportId, 0))
            : left < 0 ? UNKNOWN
            : UiTextTools.FormatResourceValue(left);
    }
}
