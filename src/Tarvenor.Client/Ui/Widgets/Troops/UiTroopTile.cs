using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Widgets.Troops;

/// <summary>One kind of troop with its amount, as a cell of a grid.</summary>
public class UiTroopTile : UiListEntry
{
    [Authored] public UiTroopSlot3 m_troopSlot;
}
