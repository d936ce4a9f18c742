/*
 * Fills a row for one building type with its picture, name, amount and reason for being
 * unavailable. SetBuildingType reads the restrictions for level 0, and static IsClosed answers for
 * a type without needing a row.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>A row of the build list. A building that is not available yet names the reason, but can be selected.</summary>
public sealed class UiBuildingEntry : UiListEntry
{
    /// <summary>
    /// These two do not count as lasting: GetLastingRestriction masks them out, so they neither
    /// make IsClosed true nor appear as a reason.
    /// </summary>
    const UiBuildingRestriction PASSES = UiBuildingRestriction.NotEnoughResources | UiBuildingRestriction.TooManyTasksActive;

    UiBuildingType m_type;

    [Authored] public RowPart m_row;
    [Authored] public Image m_buildingIcon;
    [Authored] public Text m_name, m_restriction;
    /// <summary>How many stand, and how many are allowed.</summary>
    [Authored] public Text m_amount;

    public UiBuildingType GetBuildingType() => m_type;

    public static bool IsClosed(UiBuildingType type) => GetLastingRestriction(type) != UiBuildingRestriction.None;

    public void SetBuildingType(UiBuildingType type)
    {
        m_type = type;
        m_buildingIcon.Sprite = Art.Icon($"building/{type}");
        m_name.Value = UiTextTools.GetBuildingName(type);
        m_amount.Value = UiTextTools.FormatBuildingAmount(Data.BuildingDataProvider.GetCount(type), Data.BuildingDataProvider.GetMaxAmount(type));
        var restriction = Data.BuildingRestrictionProvider.GetBuildRestriction(type, 0);
        // This mask lets only missing resources pass. With TooManyTasksActive alone the row is
        // closed, while IsClosed is false and the reason stays hidden.
        m_row.Closed = (restriction & ~UiBuildingRestriction.NotEnoughResources) != UiBuildingRestriction.None;
        m_restriction.SceneObject.SetActive(IsClosed(type));
        m_restriction.Value = UiTextTools.GetBuildingRestrictionText(GetLastingRestriction(type), type, 0);
    }

    static UiBuildingRestriction GetLastingRestriction(UiBuildingType type) => Data.BuildingRestrictionProvider.GetBuildRestriction(type, 0) & ~PASSES;
}
