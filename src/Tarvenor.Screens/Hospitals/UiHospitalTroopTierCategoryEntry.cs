/*
 * Sets the tier on the separator and passes it to the troop list, which stores it and asks for an
 * update without delay.
 */
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Troops;

namespace Tarvenor.Ui.Screens.Hospitals;

/// <summary>The headline and the wounded of one tier.</summary>
public sealed class UiHospitalTroopTierCategoryEntry : UiListEntry
{
    [Authored] public UiTierSeparator m_tierSeparator;
    [Authored] public UiHospitalTroopTierList m_troopList;

    public void Initialize(int tier)
    {
        m_tierSeparator.Tier = tier;
        m_troopList.Initialize(tier);
    }
}
