/*
 * Fills the panel of the apostate a report is about. Each update fetches the record by report id,
 * sets picture, name and level, and has the base class place it at the defender's position. The
 * line for lost power is then decided separately.
 */
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Reports.Participants;

/// <summary>The enemy in a dungeon.</summary>
public sealed class UiReportApostate : UiReportParticipantInfo
{
    [Authored] public SceneObject m_powerLine;
    [Authored] public Text m_lostPower;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        ReportData.GetApostateInfo(ReportId, out var apostate);
        m_image?.SetApostate(apostate.Icon ?? "");
        m_name.Value = UiTextTools.GetApostateName(apostate.Name ?? "");
        m_level.Value = UiTextTools.Fill("base.label.level_x", apostate.Level);
        SetParticipantLocation(attacker: false);
        long lost = ReportData.GetLostPower(ReportId, attacker: false);
        // Both a loss and survivors are needed: with a loss but no survivors the line stays
        // hidden, though its text is still set.
        m_powerLine.SetActive(lost != 0 && ReportData.HasSurvivors(ReportId));
        m_lostPower.Value = UiTextTools.FormatValueWithDigitGrouping(-lost, asIncrement: false);
    }
}
