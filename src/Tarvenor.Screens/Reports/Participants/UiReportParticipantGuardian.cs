/*
 * Shows either a participant's guardian or a note in its place. `Initialize` stores the player and
 * index and requests an update, in which the side taken in the report decides the type of
 * guardian. That type selects both the record to show and the headline.
 */
namespace Tarvenor.Ui.Screens.Reports.Participants;

/// <summary>The guardian of a participant, or a note that he had none.</summary>
public sealed class UiReportParticipantGuardian : UiReportView
{
    /// <summary>Indexed by `ReportGuardianType`.</summary>
    static readonly string[] s_headlines =
    [
        "attacking_guardian", "defending_guardian", "escaped_guardian", "captured_guardian",
        "rescued_guardian", "released_guardian", "sacrificed_guardian", "gathering_guardian",
    ];

    [Authored] public UiReportGuardian m_guardian;
    [Authored] public SceneObject m_containerInvalid;
    [Authored] public Text m_headline, m_noGuardianText;

    long m_playerId = -1;
    int m_guardianIndex;

    public void Initialize(long reportId, long playerId, int guardianIndex)
    {
        // An unchanged request returns early and causes no new update.
        if (reportId == ReportId && playerId == m_playerId && guardianIndex == m_guardianIndex) return;
        (m_playerId, m_guardianIndex) = (playerId, guardianIndex);
        ReportId = reportId;
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        bool isAttacker = ReportData.IsAttacker(ReportId, m_playerId);
        var type = GetGuardianType(isAttacker);
        // The nested view shows or hides itself and returns whether it found a guardian; the note
        // is its exact opposite.
        m_containerInvalid.SetActive(!m_guardian.Initialize(ReportId, type, m_playerId, m_guardianIndex));
        // The order of `s_headlines` must follow the enum, since the value is used as the index.
        m_headline.Value = ReportTexts.Get(s_headlines[(int)type]);
        m_noGuardianText.Value = ReportTexts.Get(Type == UiMailType.SpyReport && !isAttacker ? "spy_defender_no_guardian" : "no_guardian_used");
    }
}
