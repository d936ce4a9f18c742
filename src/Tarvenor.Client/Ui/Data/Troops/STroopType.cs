/*
 * Bundles a troop's id, category and attribute, and ranks attributes for sorting. The rank comes
 * from a switch and not from the enum's own values; an attribute that the switch does not list
 * gets 0 and sorts first.
 */
namespace Tarvenor.Ui.Data.Troops;

/// <summary>A kind of troop, with what screens sort and group it by.</summary>
public readonly struct STroopType(UiTroopId type, UiTroopCategory category, UiTroopAttribute attribute)
{
    public readonly UiTroopId m_type = type;
    public readonly UiTroopCategory m_category = category;
    public readonly UiTroopAttribute m_attribute = attribute;

    public int AttributeToSortingPrio() => AttributeToSortingPrio(m_attribute);

    /// <summary>
    /// Infantry against siege compares 1 with 5, so infantry comes first in an ascending sort.
    /// </summary>
    public static int CompareTroopAttributes(UiTroopAttribute x, UiTroopAttribute y) => AttributeToSortingPrio(x).CompareTo(AttributeToSortingPrio(y));

    public static int AttributeToSortingPrio(UiTroopAttribute attribute) => attribute switch
    {
        UiTroopAttribute.Infantry => 1,
        UiTroopAttribute.Cavalry => 2,
        UiTroopAttribute.Ranged => 3,
        UiTroopAttribute.Plunderer => 4,
        UiTroopAttribute.Siege => 5,
        UiTroopAttribute.Undead => 6,
        UiTroopAttribute.Trap => 7,
        UiTroopAttribute.Fortification => 8,
        _ => 0,
    };
}
