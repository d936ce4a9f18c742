/*
 * Shows the place a report is about as either a gathering site or an alliance building. Each
 * update chooses one of three sources for picture and name, then writes the level and the
 * defender's position in the same way for all of them.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Reports.Participants;

/// <summary>The gathering site, or the alliance building that a report is about.</summary>
public sealed class UiReportFarmingGround : UiReportParticipantInfo
{
    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        int level = ReportData.GetFarmingGroundLevel(ReportId);
        var resource = ReportData.GetResourceType(ReportId, 0);
        if (Type == UiMailType.AllianceBuildingReport)
        {
            // Only this report type replaces the level. A building recognised by its location type
            // keeps the farming ground's level, and its type is converted from the resource.
            level = ReportData.GetAllianceBuildingLevel(ReportId);
            ShowBuilding(ReportData.GetAllianceBuildingType(ReportId));
        }
        else if (ReportData.GetLocationType(ReportId) == WmEntityType.AllianceBuilding) ShowBuilding(UiEnumHelper.ConvertToAllianceBuildingType(resource));
        else
        {
            m_image?.SetFarmingGround(resource);
            m_name.Value = UiTextTools.GetFarmingGroundTypeName(resource, guardianType: null);
        }
        m_level.Value = UiTextTools.Fill("base.label.level_x", level);
        SetParticipantLocation(attacker: false);
    }

    void ShowBuilding(AllianceBuildingType type)
    {
        // The enum member's name is part of the sprite path, so renaming a member changes which
        // picture is looked up.
        m_image?.ShowSprite(Art.Icon($"alliancebuilding/{type}")!);
        m_name.Value = UiTextTools.GetAllianceBuildingName(type);
    }
}
