/*
 * Fills the card of the building at each content update: picture, name with owner, level, place
 * and the colour that tells an own building from a foreign one. If the report has no building
 * information, the update stops early and the card keeps what it showed before.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Places;
using Tarvenor.WorldMap.Previews;

namespace Tarvenor.Ui.Screens.Reports.Modules;

/// <summary>The alliance building that a report is about.</summary>
public sealed class UiReportAllianceBuildingTarget : UiReportView
{
    [Authored] public UiAllianceBuildingPreview m_allianceBuildingPreview;
    [Authored] public Text m_buildingName, m_levelText;
    [Authored] public UiMapLocationLink m_location;
    /// <summary>The switcher is in its selected state for a building of the reader's alliance.</summary>
    [Authored] public UiStyleSwitcher m_ownBuildingStyleSwitcher;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (ReportData.GetAllianceBuildingInfo(ReportId) is not { } building) return;
        // An attack report is read from the attacker's side, any other from the defender's. The
        // leader of that side supplies the alliance against which the owner is compared.
        var leader = ReportData.GetLeader(ReportId, ReportData.IsAttackReport(ReportId));
        m_ownBuildingStyleSwitcher.Selected = building.IsOwner((int)leader.allianceId);
        m_allianceBuildingPreview.SetBuildingType(building.Type);
        m_allianceBuildingPreview.SetData(building);
        string owner = building.AllianceTag == "" ? building.AllianceName : building.AllianceTag;
        m_buildingName.Value = $"{UiTextTools.GetAllianceBuildingName(building.Type)} [{ForeignText.Clean(owner)}]";
        m_levelText.Value = UiTextTools.Fill("base.label.level_x", building.Level);
        // The list of coordinates can be empty. The link is hidden then, and the first element is
        // read only if there is one.
        m_location.SceneObject.SetActive(building.Coordinates.Length > 0);
        if (building.Coordinates.Length > 0) m_location.SetCoordinates(building.Coordinates[0]);
    }
}
