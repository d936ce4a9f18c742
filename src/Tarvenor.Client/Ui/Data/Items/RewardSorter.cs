/*
 * Sorts a list of rewards in place. Rank turns each reward into a record of its category, effect,
 * resource and price in Ankh, Compare orders the records, and Sort writes the rewards back into
 * the caller's list. Resources given directly and items that are packs of them are both ranked by
 * the resource. The buffer is a field used again by each call, so one sort must end before the
 * next begins.
 */
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Items;

/// <summary>Puts rewards in the order in which they please: the most precious first, and among equal ones the dearer.</summary>
sealed class RewardSorter(IItemsDataProvider dataProvider)
{
    /// <summary>
    /// Counts only between rewards of one RewardCategory. An effect that is not listed gets 0,
    /// level with UnlockCraftingPlan.
    /// </summary>
    static readonly SortOrder<UiItemEffectType> s_itemEffectOrder = new(
        UiItemEffectType.UnlockCraftingPlan, UiItemEffectType.AddBuildingQueue, UiItemEffectType.AddExtraMarch, UiItemEffectType.UnlimitedTeleport,
        UiItemEffectType.AllianceTeleport, UiItemEffectType.ReshuffleCeremonies, UiItemEffectType.GuardianResurrect, UiItemEffectType.ChangeNickName,
        UiItemEffectType.ChangeAvatar, UiItemEffectType.AddVipPoints, UiItemEffectType.ActivateVipMode, UiItemEffectType.Xp, UiItemEffectType.Boost,
        UiItemEffectType.AddTroops, UiItemEffectType.AddFortifications, UiItemEffectType.ActivateShield,
        UiItemEffectType.RelativeSpeedUp, UiItemEffectType.SpeedUp);

    /// <summary>
    /// Decides only after category and effect are equal. Invalid, which an item gets that is no
    /// pack, is not listed and shares place 0 with Stamina.
    /// </summary>
    static readonly SortOrder<UiResourceType> s_resourceOrder = new(
        UiResourceType.Stamina, UiResourceType.Worship, UiResourceType.Energy, UiResourceType.WarScroll, UiResourceType.CraftingTome, UiResourceType.Daggers,
        UiResourceType.CraftingMaterialIngredientCommon, UiResourceType.CraftingMaterialMysticalCommon, UiResourceType.CraftingMaterialOreCommon,
        UiResourceType.CraftingMaterialIngredientEpic, UiResourceType.CraftingMaterialMysticalEpic, UiResourceType.CraftingMaterialOreEpic,
        UiResourceType.CraftingMaterialIngredientLegendary, UiResourceType.CraftingMaterialMysticalLegendary, UiResourceType.CraftingMaterialOreLegendary,
        UiResourceType.Gold, UiResourceType.Brick, UiResourceType.Food);

    readonly List<SRewardInfo> m_tempRewards = [];

    readonly record struct SRewardInfo(Resp.Reward m_reward, RewardCategory m_orderCategory, int m_orderItemEffectType, int m_orderResourceType, int m_cost);

    public void Sort(List<Resp.Reward> rewards)
    {
        m_tempRewards.Clear();
        // All ranks are taken before the caller's list is emptied, as that list is both source and
        // target.
        foreach (var reward in rewards) m_tempRewards.Add(Rank(reward));
        m_tempRewards.Sort(Compare);
        rewards.Clear();
        foreach (var reward in m_tempRewards) rewards.Add(reward.m_reward);
    }

    static int Compare(SRewardInfo x, SRewardInfo y)
    {
        // The category compares by its enum number, so Premium (0) goes before Chest (1). The
        // price is negated to put the dearer first: 500 and 200 become -500 and -200, and -500 is
        // the smaller.
        int order = (x.m_orderCategory, x.m_orderItemEffectType, x.m_orderResourceType, -x.m_cost).CompareTo(
            (y.m_orderCategory, y.m_orderItemEffectType, y.m_orderResourceType, -y.m_cost));
        // List.Sort is not stable, so ties are settled by type, in descending ordinal order. Only
        // rewards of the same type can stay tied.
        return order != 0 ? order : string.CompareOrdinal(y.m_reward.type, x.m_reward.type);
    }

    SRewardInfo Rank(Resp.Reward reward)
    {
        // A resource reward names the resource in its own type; for an item the provider tells
        // what the pack holds.
        var resource = UiEnumHelper.IsResourceReward(reward) ? UiEnumHelper.GetResourceTypeFromItem(reward.type) : dataProvider.GetResourceType(reward.type);
        var effect = dataProvider.GetItemEffectType(reward.type);
        // GetCategory tests the resource before effect and shelf, so a pack of Gold is a
        // BasicResource wherever it lies.
        return new(reward, GetCategory(reward, resource, effect), s_itemEffectOrder.Of(effect), s_resourceOrder.Of(resource),
            dataProvider.GetCost(reward.type, UiResourceType.Ankh, UiItemStoreType.Default));
    }

    /// <summary>A pack of something counts as what it holds.</summary>
    RewardCategory GetCategory(Resp.Reward reward, UiResourceType resource, UiItemEffectType effect) => (resource,
        effect, dataProvider.GetItemCategory(reward.type)) switch
    {
        (UiResourceType.Brick or UiResourceType.Food or UiResourceType.Gold, _, _) => RewardCategory.BasicResource,
        (UiResourceType.Ankh, _, _) => RewardCategory.Premium,
        (UiResourceType.Energy or UiResourceType.Worship or UiResourceType.Daggers or UiResourceType.Stamina, _, _) => RewardCategory.SpecialResource,
        _ when UiEnumHelper.IsResourceReward(reward) => RewardCategory.Material,
        (_, UiItemEffectType.Boost, _) => RewardCategory.Boost,
        (_, UiItemEffectType.AddBuildingQueue, _) => RewardCategory.SecondBuilder,
        (_, UiItemEffectType.AddExtraMarch, _) => RewardCategory.ExtraMarch,
        (_, _, UiItemCategory.Chest) => RewardCategory.Chest,
        (_, _, UiItemCategory.Other or UiItemCategory.Special or UiItemCategory.Key) => RewardCategory.Item,
        (_, _, UiItemCategory.Speedup) => RewardCategory.Speedup,
        (_, _, UiItemCategory.War) => RewardCategory.War,
        (_, _, UiItemCategory.BoostChest) => RewardCategory.Boost,
        (_, _, UiItemCategory.Vip) => RewardCategory.Vip,
        _ => RewardCategory.Unknown,
    };
}
