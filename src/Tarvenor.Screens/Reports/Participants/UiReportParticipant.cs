/*
 * Builds the entry of one participant in a report. `Initialize` stores whom the entry is about,
 * sets the header and marks the view dirty; `UpdateContent` then fills the role, the person, the
 * numbers, the guardian and the troop sections. All of these read the stored player id and the
 * report id, and they decide for themselves whether they are visible. Amounts come from the view
 * model of the player, facts about the fight from the report data.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Reports.Troops;
using ListType = Tarvenor.Ui.Screens.Reports.Troops.UiReportParticipantTroops.ListType;

namespace Tarvenor.Ui.Screens.Reports.Participants;

/// <summary>The forces of one participant in a fight, and their losses.</summary>
public sealed class UiReportParticipant : UiReportView
{
    [Inject] public UiReportViewModel ViewModel { get; set; }

    /// <summary>Shown for the first participant of a report.</summary>
    [Authored] public SceneObject m_header;
    [Authored] public Text m_headerText;
    /// <summary>Styles the participants of the enemy's side.</summary>
    [Authored] public UiStyleSwitcher m_styleSwitcher;
    [Authored] public UiReportRole m_role;
    [Authored] public SceneObject m_armySizeLine, m_killedTroopsLine;
    [Authored] public Text m_armySize, m_killedTroops;
    [Authored] public UiReportPlayerInfo m_playerInfo;
    [Authored] public UiReportApostate m_apostateInfo;
    [Authored] public UiReportParticipantGuardian m_guardian;
    [Authored] public UiReportParticipantTroops m_fortifications, m_troops, m_necromancy;
    [Authored] public UiReportParticipantSpyTroops m_spyFortifications, m_spyTroops;

    /// <summary>
    /// A negative id stands for a participant who is not a player, and `ShowPerson` then turns to
    /// the apostate.
    /// </summary>
    long m_playerId = -1;
    int m_guardianIndex;
    ReportParticipantRole m_preferredRole;

    bool IsAttacker => ReportData.IsAttacker(ReportId, m_playerId);
    bool IsOwnLoss => ReportData.GetSummaryType(ReportId).IsAbDestroyedReport();

    public void Initialize(long reportId, long playerId, bool showHeader, int guardianIndex, ReportParticipantRole preferredRole)
    {
        // Must be set first, because `IsOwnLoss` below looks up the report by this id.
        ReportId = reportId;
        // In these reports the entry is about the reader's own losses.
        m_playerId = IsOwnLoss ? Data.PlayerDataProvider.GetId() : playerId;
        (m_guardianIndex, m_preferredRole) = (guardianIndex, preferredRole);
        m_header.SetActive(showHeader);
        // The reader's own losses take precedence over the headline for rescued guardians.
        m_headerText.Value =
            ReportTexts.Get(IsOwnLoss ? "your_losses" : Type == UiMailType.GuardiansRescuedReport ? "RESCUED_GUARDIANS" : "participant_breakdown");
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_styleSwitcher.Disabled = !IsOwnLoss && ReportData.IsAttackReport(ReportId) != IsAttacker;
        m_role.Initialize(ReportId, m_playerId, m_preferredRole);
        ShowPerson();
        ShowNumbers();
        ShowGuardian();
        ShowTroops();
    }

    /// <summary>Returns the player's share of the enemies that his side has defeated, in proportion to his share of its power.</summary>
    public static int GetAmountOfKilledEnemyTroops(long ownPower, long totalPower, long killed) => totalPower == 0 ? 0 : (int)(ownPower * killed / totalPower);

    /// <summary>An alliance building without troops is shown without a portrait and a name.</summary>
    void ShowPerson()
    {
        bool isPlayer = m_playerId >= 0;
        m_playerInfo.SceneObject.SetActive(isPlayer);
        m_apostateInfo.SceneObject.SetActive(!isPlayer && ReportData.GetLocationType(ReportId) != WmEntityType.AllianceBuilding);
        m_playerInfo.ShowPower(Type == UiMailType.BattleReport);
        // Only one of the two panels receives the report. The apostate's gets the id even when an
        // alliance building keeps it hidden.
        if (isPlayer) m_playerInfo.Initialize(ReportId, m_playerId);
        else m_apostateInfo.ReportId = ReportId;
    }

    void ShowNumbers()
    {
        bool isBattle = Type == UiMailType.BattleReport;
        m_armySizeLine.SetActive(isBattle);
        // Text is also set while its line is hidden, so visibility and content can be changed
        // independently.
        m_armySize.Value = UiTextTools.FormatTroopAmount(ViewModel.GetPlayerViewModel(m_playerId).GetTroopAmount(ReportTroopType.Total));
        ReportData.GetPower(ReportId, m_playerId, out long own, out long total);
        // The losses are those of the opposite side. With 300 of 1200 power and 50 killed, the
        // share is 300 * 50 / 1200 = 12, rounded down from 12.5. Multiplying before dividing keeps
        // the fraction from becoming zero, and a total power of zero gives 0.
        int killed = GetAmountOfKilledEnemyTroops(own, total, ViewModel.GetTroopAmount(!IsAttacker, ReportTroopType.Killed));
        // Participants who are not players get no line for kills, even in a battle.
        m_killedTroopsLine.SetActive(isBattle && m_playerId >= 0);
        m_killedTroops.Value = UiTextTools.FormatTroopAmount(killed);
    }

    void ShowGuardian()
    {
        bool isHidden = m_preferredRole == ReportParticipantRole.GuardianRescuer || Type == UiMailType.SpyReport;
        // The index starts at zero, so a player with one guardian has none at index 1.
        bool hasGuardian = m_guardianIndex < ViewModel.GetPlayerViewModel(m_playerId).GetGuardianCount(GetGuardianType(IsAttacker));
        // The leader of a side keeps the section without a guardian, so that the note about a
        // missing one can appear. For others it is hidden.
        m_guardian.SceneObject.SetActive(!isHidden && (hasGuardian || ReportData.GetLeaderId(ReportId, IsAttacker) == m_playerId));
        m_guardian.Initialize(ReportId, m_playerId, m_guardianIndex);
    }

    void ShowTroops()
    {
        var player = ViewModel.GetPlayerViewModel(m_playerId);
        // The counts are numbers of entries, not of soldiers: one entry is enough to show a
        // section. Fortifications and other troops come from the same total list and are split by
        // kind.
        Show(m_fortifications, player.GetInvolvedTroopTypesAmount(ReportTroopType.Total, fortifications: true) > 0, ListType.FortificationsByAttribute,
            ReportTroopType.Total);
        Show(m_troops, player.GetInvolvedTroopTypesAmount(ReportTroopType.Total, fortifications: false) > 0, ListType.TroopsByAttribute, ReportTroopType.Total);
        Show(m_necromancy, player.GetInvolvedTroopTypesAmount(ReportTroopType.CreatedUndead) > 0, ListType.TroopsByType, ReportTroopType.CreatedUndead);

        // Only the defender in a spy report has spied sections; the attacker's entry never shows
        // them.
        bool isSpied = Type == UiMailType.SpyReport && !IsAttacker;
        ShowSpied(m_spyFortifications, isSpied, ListType.FortificationsByAttribute, ReportTroopType.SpiedFortifications, "CITY_FORTIFICATIONS");
        ShowSpied(m_spyTroops, isSpied, ListType.TroopsByAttribute, ReportTroopType.SpiedTroops, "CITY_TROOPS");
    }

    void ShowSpied(UiReportParticipantSpyTroops section, bool isSpied, ListType list, ReportTroopType type, string headline)
    {
        // An accuracy below 1 for this type of troops hides the section, although its headline is
        // still set.
        Show(section, isSpied && ReportData.GetAccuracy(ReportId, type) >= 1, list, type);
        section.SetHeadline(headline);
    }

    void Show(UiReportParticipantTroops section, bool isVisible, ListType list, ReportTroopType type)
    {
        section.SceneObject.SetActive(isVisible);
        // A hidden section is not initialized and keeps its earlier content until it is shown
        // again.
        if (isVisible) section.Initialize(ReportId, m_playerId, list, type);
    }
}
