/*
 * Passes a reward or a gift of an offer on to the item slot that displays it.
 */
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Payments;

/// <summary>One of the extras in an offer.</summary>
public sealed class UiItemSlotListEntry : UiListEntry
{
    [Authored] public UiItemSlot m_item;

    /// <summary>
    /// Larger amounts are capped at 2147483647, as a bare cast to int could turn them negative.
    /// </summary>
    public void Initialize(Resp.Reward reward) => m_item.SetReward(reward.category, reward.type, (int)Math.Min(reward.amount, int.MaxValue));
    public void Initialize(string giftType, int amount) => m_item.SetGift(giftType, amount);
    public void AnimateToInventory(float durationModifier) => m_item.AnimateToInventory(durationModifier);
}
