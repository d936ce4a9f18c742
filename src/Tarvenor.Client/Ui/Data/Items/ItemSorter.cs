/*
 * Sorts a list of items in place for a shop. Sort asks the data provider once per item for effect,
 * category and price, orders these records with Compare, and writes the items back into the
 * caller's list. The buffer is a field used again by each call, so one sort must end before the
 * next begins.
 */
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Items;

/// <summary>Puts items in the order of a shop: by what they do, by shelf, then the cheaper first.</summary>
sealed class ItemSorter(IItemsDataProvider dataProvider)
{
    /// <summary>
    /// Chest, for example, is not listed and so gets 0, level with Speedup.
    /// </summary>
    static readonly SortOrder<UiItemCategory> s_itemCategory =
        new(UiItemCategory.Speedup, UiItemCategory.Resource, UiItemCategory.Special, UiItemCategory.War, UiItemCategory.BoostChest);

    static readonly SortOrder<UiItemEffectType> s_itemEffectOrder = new(
        UiItemEffectType.SpeedUp, UiItemEffectType.ActivateShield, UiItemEffectType.RelativeSpeedUp, UiItemEffectType.AddBuildingQueue,
        UiItemEffectType.AddExtraMarch, UiItemEffectType.UnlimitedTeleport, UiItemEffectType.AllianceTeleport, UiItemEffectType.ReshuffleCeremonies,
        UiItemEffectType.GuardianResurrect, UiItemEffectType.ChangeNickName, UiItemEffectType.ChangeAvatar, UiItemEffectType.AddVipPoints,
        UiItemEffectType.ActivateVipMode, UiItemEffectType.Xp, UiItemEffectType.Boost, UiItemEffectType.AddTroops, UiItemEffectType.AddFortifications);

    readonly List<SItemInfo> m_tempItems = [];

    readonly record struct SItemInfo(Resp.ItemData m_reward, int m_orderItemEffectType, int m_orderCategory, int m_cost);

    public void Sort(List<Resp.ItemData> items, UiResourceType resource, UiItemStoreType store)
    {
        m_tempItems.Clear();
        // An item without a price in this resource and store counts as 0 and goes before priced
        // ones of the same effect and category.
        foreach (var item in items)
            m_tempItems.Add(new(item, s_itemEffectOrder.Of(dataProvider.GetItemEffectType(item.itemId)),
                s_itemCategory.Of(UiEnumHelper.Convert(item.itemCategory)), dataProvider.GetCost(item.itemId, resource, store)));
        m_tempItems.Sort(Compare);
        items.Clear();
        foreach (var item in m_tempItems) items.Add(item.m_reward);
    }

    /// <summary>
    /// Tuples compare from left to right, so the price decides only between items of equal effect
    /// and category: 50 goes before 80. List.Sort is not stable, so full ties may change places.
    /// </summary>
    static int Compare(SItemInfo x, SItemInfo y) =>
        (x.m_orderItemEffectType, x.m_orderCategory, x.m_cost).CompareTo((y.m_orderItemEffectType, y.m_orderCategory, y.m_cost));
}
