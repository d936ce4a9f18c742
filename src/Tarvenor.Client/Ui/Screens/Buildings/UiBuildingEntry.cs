using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Buildings;

/// A building that may be built. One that cannot be had yet tells why, and can be looked at all the same.
public sealed class UiBuildingEntry : UiListEntry
{
    const UiBuildingRestriction PASSES = UiBuildingRestriction.NotEnoughResources | UiBuildingRestriction.TooManyTasksActive;

    UiBuildingType m_type;

    [Authored] public RowPart m_row;
    [Authored] public Image m_buildingIcon;
    [Authored] public Text m_name, m_restriction;

    public UiBuildingType GetBuildingType() => m_type;

    public void SetBuildingType(UiBuildingType type)
    {
        m_type = type;
        m_buildingIcon.Sprite = Art.Icon($"building/{type}");
        m_name.Value = UiTextTools.GetBuildingName(type);
        var restriction = Data.BuildingRestrictionProvider.GetBuildRestriction(type, 0) & ~PASSES;
        m_row.Closed = restriction != UiBuildingRestriction.None;
        m_restriction.SceneObject.SetActive(m_row.Closed);
        m_restriction.Value = UiTextTools.GetBuildingRestrictionText(restriction, type, 0);
    }
}
