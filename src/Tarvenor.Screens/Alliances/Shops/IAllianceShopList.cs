using Tarvenor.Ui.Screens.Inventories;

namespace Tarvenor.Ui.Screens.Alliances.Shops;

/// The items of the alliance's shop, or of its suppliers.
public interface IAllianceShopList : IItemList
{
    /// False for the suppliers, who sell to the alliance.
    bool IsShopItemList { get; set; }
    /// Whether there are only as many as the alliance has in stock.
    bool IsLimited(int index);
}
