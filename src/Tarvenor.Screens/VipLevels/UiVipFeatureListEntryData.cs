using Tarvenor.Model.Vip;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.VipLevels;

/// A bonus of a VIP level, as a row shows it.
public sealed class UiVipFeatureListEntryData : UiListEntryData
{
    public VipModifier m_modifier;
    /// True in the column of the lower level, which also lists what the next one brings first.
    public bool m_showLockedEntries;
}
