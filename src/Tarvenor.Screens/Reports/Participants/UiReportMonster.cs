/*
 * Fills the panel of a hunted monster from the report's record, with an overlay if it is dead, and
 * places it at the defender's position through the base class.
 */
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Reports.Participants;

/// <summary>The hunted beast.</summary>
public sealed class UiReportMonster : UiReportParticipantInfo
{
    [Authored] public SceneObject m_deadOverlay;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        ReportData.GetMonster(ReportId, out var monster);
        // The picture comes from the guardian art, while the name below comes from the monster
        // texts; both use the same type.
        m_image?.SetGuardian(monster.type ?? "");
        m_name.Value = UiTextTools.GetMonsterName(monster.type ?? "");
        m_level.Value = UiTextTools.Fill("base.label.level_x", monster.level);
        m_deadOverlay.SetActive(monster.isDead);
        SetParticipantLocation(attacker: false);
    }
}
