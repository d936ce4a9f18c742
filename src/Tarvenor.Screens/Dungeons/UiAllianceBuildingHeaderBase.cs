/*
 * Shows the alliance building that a rally aims at, or an empty header while its details are
 * missing. SetData and SetNoDetailsYet are the two ways in, and both switch the preview and the
 * info button through SetDetailsAvailable. Each sets all the parts, so they can be called in any
 * order.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.WorldMap.Previews;

namespace Tarvenor.Ui.Screens.Dungeons;

/// <summary>The picture, name and level of an alliance building that is the target of a rally.</summary>
public sealed class UiAllianceBuildingHeaderBase : UiView
{
    [Authored] public Text m_name, m_levelText;
    [Authored] public UiButton m_infoButton;
    [Authored] public UiAllianceBuildingPreview m_buildingPreview;
    [Authored] public SceneObject m_invadedBanderole;

    public void SetData(AllianceBuildingInfo building)
    {
        // The test for an id above 0 keeps a player without an alliance from counting as the owner
        // when both ids are 0.
        bool isOwn = building.AllianceId > 0 && building.AllianceId == Data.PlayerDataProvider.GetAllianceId();
        SetDetailsAvailable(true);
        m_buildingPreview.SetBuildingType(building.Type);
        m_buildingPreview.SetData(building);
        m_name.Value = UiTextTools.FormatPlayerName(building.AllianceTag, UiTextTools.GetAllianceBuildingName(building.Type));
        m_name.Color = Theme.Of(isOwn ? Relation.Ally : Relation.Hostile);
        m_levelText.Value = UiTextTools.Fill("base.label.level_x", building.Level);
        // Only the building's own alliance sees that it is invaded.
        m_invadedBanderole.SetActive(isOwn && building.State == AllianceBuildingState.Invaded);
    }

    public void SetNoDetailsYet()
    {
        SetDetailsAvailable(false);
        m_name.Value = m_levelText.Value = "";
        m_invadedBanderole.SetActive(false);
    }

    void SetDetailsAvailable(bool available)
    {
        m_buildingPreview.SceneObject.SetActive(available);
        m_infoButton.SetEnabled(available);
    }
}
