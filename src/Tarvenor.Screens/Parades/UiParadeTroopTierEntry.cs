using Tarvenor.Ui.Data.Troops;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Troops;

namespace Tarvenor.Ui.Screens.Parades;

/// <summary>The headline and the units of one tier on the parade ground.</summary>
public sealed class UiParadeTroopTierEntry : UiListEntry
{
    [Authored] public UiTierSeparator m_tierSeparator;
    [Authored] public UiParadeTroopList m_troopList;

    public void Set(int tier, List<TroopInfoStruct> units)
    {
        m_tierSeparator.Tier = tier;
        m_troopList.Set(units);
    }
}
