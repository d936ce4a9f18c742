using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Items;

/// Writes how much one item gives: an amount, a time, a share or a level.
static class ItemAmounts
{
    public static string Of(string itemId)
    {
        var items = UiView.Data.ItemsDataProvider;
        double value = items.GetEffectValue(itemId);
        return (items.GetItemCategory(itemId), items.GetItemEffectType(itemId)) switch
        {
            (UiItemCategory.Chest or UiItemCategory.BoostChest, _) => UiTextTools.FormatArabicToRoman(items.GetLevel(itemId)),
            (UiItemCategory.Speedup, _) or (_, UiItemEffectType.ActivateShield or UiItemEffectType.ActivateVipMode) =>
                UiTextTools.FormatRemainingTime((uint)value, twoParts: false),
            (_, UiItemEffectType.Boost) => Percent(items.GetItemModifierValue(itemId)),
            (_, UiItemEffectType.RelativeSpeedUp) => Percent(value),
            _ => UiTextTools.FormatTotalResourceAmount((long)value),
        };
    }

    static string Percent(double share) => UiTextTools.FormatPercent((float)share * 100, 1, UiTextTools.UiValueForcePrefixType.None, fixDigits: false);
}
