using Tarvenor.Ui.Data;

namespace Tarvenor.Ui.Hud.Unlocks;

/// <summary>Base class for offers of temporary items. Of several items with the same effect, it chooses the cheapest for the player.</summary>
public abstract class PremiumUnlockViewModel
{
    string m_itemId = "";

    [Inject] public IUiLogicData Data { get; set; }

    public string GetItemName() => m_itemId;
    public int GetItemsOwned() => Data.ItemsDataProvider.GetAvailableAmount(m_itemId);
    public int GetMissingAmount() => GetMissingAmount(m_itemId);
    public int GetPrice(int amount) => GetPrice(m_itemId, amount);

    public abstract UiItemEffectType GetItemEffectType();
    protected abstract int GetMissingAmount(string itemId);

    /// <summary>Of items with the same price, the first is chosen, which is the smallest.</summary>
    protected void ChooseItem(UiPremiumUnlockContext context) => m_itemId = context.m_itemId ?? Data.ItemsDataProvider.GetAllItems(UiItemCategory.Special)
        .Select(item => item.itemId)
        .Where(id => Data.ItemsDataProvider.IsOfEffect(id, GetItemEffectType()))
        .MinBy(id => GetPrice(id, Math.Max(1, GetMissingAmount(id)))) ?? "";

    int GetPrice(string itemId, int amount) =>
        Data.ItemsDataProvider.GetCost(itemId, UiResourceType.Ankh, UiItemStoreType.Default)
            * Math.Max(0, amount - Data.ItemsDataProvider.GetAvailableAmount(itemId));
}
