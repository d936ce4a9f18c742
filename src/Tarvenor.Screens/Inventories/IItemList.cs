namespace Tarvenor.Ui.Screens.Inventories;

/// The list that a row of an item belongs to.
public interface IItemList
{
    /// An item ran out: its row goes, the others stay where they are.
    void RebuildList();
    /// Empty if there is no such row.
    string GetItemId(int index);
}
