using Tarvenor.Ui.Screens.Inventories;

namespace Tarvenor.Ui.Screens.Alliances.Shops;

/// A list of items in the alliance's shop: those for its members, or those that leaders can buy for its stock.
public interface IAllianceShopList : IItemList
{
    /// False for the list from which leaders refill the stock.
    bool IsShopItemList { get; set; }
    /// True if the item is limited to the alliance's stock.
    bool IsLimited(int index);
}
