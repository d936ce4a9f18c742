namespace Tarvenor.Ui.Screens.Inventories;

/// The list that contains a `UiInventoryItemEntry`.
public interface IItemList
{
    /// Called when an item has run out. Removes its row and keeps the scroll position.
    void RebuildList();
    /// Empty if there is no such row.
    string GetItemId(int index);
}
