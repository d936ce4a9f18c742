using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Widgets.Troops;

/// One kind of troop with its amount, as a cell of a grid.
public class UiTroopTile : UiListEntry
{
    [Authored] public UiTroopSlot3 m_troopSlot;
}
