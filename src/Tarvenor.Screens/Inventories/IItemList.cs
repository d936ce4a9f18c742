namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>The list that contains a `UiInventoryItemEntry`.</summary>
public interface IItemList
{
    /// <summary>Called when an item has run out. Removes its row and keeps the scroll position.</summary>
    void RebuildList();
    /// <summary>Empty if there is no such row.</summary>
    string GetItemId(int index);
}
