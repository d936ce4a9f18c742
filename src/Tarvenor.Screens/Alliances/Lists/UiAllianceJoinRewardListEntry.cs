using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Alliances.Lists;

/// One of the gifts for a player's first alliance.
public sealed class UiAllianceJoinRewardListEntry : UiListEntry
{
    [Authored] public UiItemSlot m_itemSlot;
}
