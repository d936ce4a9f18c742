using Tarvenor.Ui.Screens.Inventories;

namespace Tarvenor.Ui.Screens.Alliances.Shops;

/// <summary>A list of items in the alliance's shop: those for its members, or those that leaders can buy for its stock.</summary>
public interface IAllianceShopList : IItemList
{
    /// <summary>False for the list from which leaders refill the stock.</summary>
    bool IsShopItemList { get; set; }
    /// <summary>True if the item is limited to the alliance's stock.</summary>
    bool IsLimited(int index);
}
