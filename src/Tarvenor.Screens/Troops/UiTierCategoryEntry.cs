/*
 * Gives one tier number to both the headline and the troop list of a section, so that the two
 * agree, and passes the search for a troop on to that list.
 */
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Troops;

namespace Tarvenor.Ui.Screens.Troops;

/// <summary>The headline and the troops of one tier in the barracks.</summary>
public sealed class UiTierCategoryEntry : UiListEntry
{
    [Authored] public UiTierSeparator m_tierSeparator;
    [Authored] public UiTroopList m_troopsOfSameTier;

    public int Tier
    {
        get => m_tierSeparator.Tier;
        set
        {
            m_tierSeparator.Tier = value;
            m_troopsOfSameTier.Tier = value;
        }
    }

    public UiTroopEntry? GetTroopEntryByTroopId(UiTroopId type) => m_troopsOfSameTier.GetTroopEntryByTroopId(type);
}
