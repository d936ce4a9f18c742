using Tarvenor.Model.Vip;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.VipLevels;

/// <summary>A bonus of a VIP level, as a row shows it.</summary>
public sealed class UiVipFeatureListEntryData : UiListEntryData
{
    public VipModifier m_modifier;
    /// <summary>True in the column of the lower level, which also lists what the next one brings first.</summary>
    public bool m_showLockedEntries;
    /// <summary>False if the list marks no row as new, larger or locked, so that none needs room for a sign.</summary>
    public bool m_hasSigns;
}
