using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Items;

/// <summary>Writes how much one item gives: an amount, a time, a share or a level.</summary>
static class ItemAmounts
{
    /// <summary>Empty for an item without an amount, such as a new name or a chest that has no higher level.</summary>
    public static string Of(string itemId)
    {
        var items = UiView.Data.ItemsDataProvider;
        if (items.GetItemCategory(itemId) is UiItemCategory.Chest or UiItemCategory.BoostChest)
            return items.GetLevel(itemId) > 1 ? UiTextTools.FormatArabicToRoman(items.GetLevel(itemId)) : "";
        double value = items.IsBoostItem(itemId) ? items.GetItemModifierValue(itemId) : items.GetEffectValue(itemId);
        return ItemEffects.Of(itemId).Unit switch
        {
            ItemEffects.Unit.Amount => UiTextTools.FormatTotalResourceAmount((long)value),
            ItemEffects.Unit.Seconds => UiTextTools.FormatRemainingTime((long)value, twoParts: false),
            ItemEffects.Unit.Share => UiTextTools.FormatPercent((float)value * 100, 1, UiTextTools.UiValueForcePrefixType.None, fixDigits: false),
            _ => "",
        };
    }
}
