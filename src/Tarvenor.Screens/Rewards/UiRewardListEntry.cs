/*
 * Fills one row of a reward list from a server reward or a payment gift. SetReward and SetGift set
 * the picture themselves and then hand name, amount and item id to Show, which writes the texts.
 * Show also stores the id, which is null unless the row holds an item, and ShowTooltip later reads
 * it together with the name on display.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Rewards;

/// <summary>One reward: its picture, its name, and how much of it.</summary>
public sealed class UiRewardListEntry : UiListEntry
{
    /// <summary>Null for resources and gifts.</summary>
    string? m_itemId;

    [Authored] public UiIcon m_icon;
    [Authored] public Text m_name;
    [Authored] public PillPart m_amount;
    /// <summary>How much one item gives.</summary>
    [Authored] public Text m_contents;
    [Authored] public UiButton m_uiButton;

    public void SetReward(Resp.Reward reward)
    {
        if (UiEnumHelper.IsResourceReward(reward))
        {
            var resource = UiEnumHelper.GetResourceTypeFromItem(reward.type);
            m_icon.Set(resource);
            Show(UiTextTools.GetResourceTypeName(resource), reward.amount, null);
            return;
        }
        // The picture and the stored id use the upper-case form, while the name is looked up with
        // the type as it arrived.
        string item = reward.type.ToUpperInvariant();
        m_icon.SetItem(item);
        Show(UiTextTools.GetItemName(reward.type), reward.amount, item);
    }

    public void SetGift(Resp.PaymentProductGift gift)
    {
        m_icon.SetGift(gift.type);
        Show(UiTextTools.GetGiftName(gift.type), gift.amount, null);
    }

    public void AnimateToInventory(float durationModifier) => m_icon.AnimateToInventory(durationModifier: durationModifier);

    public void ShowTooltip()
    {
        // Without an item id there is nothing to describe, so nothing opens. Both texts are passed
        // in finished form, hence localize: false.
        if (m_itemId != null) ToolTip?.Open(m_name.Value, UiTextTools.GetItemDescription(m_itemId), null, null, localize: false);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // Attached once. ShowTooltip reads m_itemId when it runs, so a row that is filled again
        // needs no new trigger.
        TooltipTrigger.AddTo(m_uiButton, ShowTooltip);
    }

    /// <summary>Only keys have a tooltip, because they are of no use alone.</summary>
    void Show(string name, long amount, string? itemId)
    {
        (m_name.Value, m_itemId) = (name, itemId);
        m_amount.Show(UiTextTools.FormatResourceValue(amount), Theme.Gold400);
        // The name of an item that gives time says how much.
        m_contents.Value = itemId == null || ItemEffects.Of(itemId).Unit == ItemEffects.Unit.Seconds ? "" : ItemAmounts.Of(itemId);
        // The null check stands first, so that the category is looked up only for items.
        m_uiButton.SetInteractable(itemId != null && Data.ItemsDataProvider.GetItemCategory(itemId) == UiItemCategory.Key);
    }
}
