using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Alliances.Lists;

/// <summary>One of the gifts for a player's first alliance.</summary>
public sealed class UiAllianceJoinRewardListEntry : UiListEntry
{
    [Authored] public UiItemSlot m_itemSlot;
}
