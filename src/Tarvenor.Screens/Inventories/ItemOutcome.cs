/*
 * Works out what a number of equal items yields and writes it to a row of the screen. Total
 * multiplies the count by the effect of one item, and both FormatTotal and ShowOutcome start from
 * it, so their figures agree. ShowOutcome tests three cases in a fixed order, time saved, stock
 * added and boost, and hides the row if none applies. No state is kept here; item and stock data
 * are read from UiView.Data on each call.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>Shows the effect that items would have.</summary>
static class ItemOutcome
{
    /// <summary>Seconds, or an amount.</summary>
    public static long Total(string itemId, long count) => (long)(count * UiView.Data.ItemsDataProvider.GetEffectValue(itemId));

    public static string FormatTotal(string itemId, long count)
    {
        long total = Total(itemId, count);
        return ItemEffects.Of(itemId).Unit == ItemEffects.Unit.Seconds
            ? UiTextTools.FormatDurationTotalHours(total)
            : UiTextTools.FormatResourceValue(total);
    }

    public static string Time(long seconds) => UiTextTools.FormatRemainingTime(seconds, twoParts: true);

    /// <summary>Shows the remaining time or the stock before and after, or the strength of a boost. Hides the row for other items.</summary>
    public static void ShowOutcome(this StatPart line, string itemId, long count, ISpeedUpProgress? progress)
    {
        var data = UiView.Data;
        var resource = data.ItemsDataProvider.GetResourceType(itemId);
        // A null progress and one with no seconds left both fail the pattern, so the ! further
        // down is justified whenever this is true.
        bool savesTime = progress is { RemainingSecondsTotal: > 0 } && data.ItemsDataProvider.IsOfEffect(itemId, UiItemEffectType.SpeedUp);
        bool addsStock = resource != UiResourceType.Invalid && data.ItemsDataProvider.GetItemCategory(itemId) == UiItemCategory.Resource;
        var boost = data.ItemsDataProvider.IsBoostItem(itemId) ? data.StartupDataModel.GetItem(itemId)?.modifierMetadata : null;
        line.SceneObject.SetActive(savesTime || addsStock || boost != null);
        long total = Total(itemId, count);
        // Called for other items too, with 0, so that a saving shown for an earlier item does not
        // remain.
        progress?.ShowSaving(savesTime ? total : 0);
        if (savesTime)
        {
            line.Label.Value = UiTextTools.Localize("base.inventory.remaining_time");
            // With 3600 seconds left and two items of 900, total is 1800 and the row goes from
            // 3600 to 1800 seconds.
            line.ShowNew(Time(progress!.RemainingSecondsTotal), Time(progress.RemainingSecondsTotal - total));
        }
        else if (addsStock)
        {
            long stock = (long)data.CityResourcesDataProvider.GetValue(resource);
            line.Label.Value = UiTextTools.GetResourceTypeName(resource);
            // A stock of 300 plus 200 meets a requirement of 500 and counts as good. A resource
            // that is not required has a requirement of 0.
            line.ShowNew(UiTextTools.FormatResourceValue(stock), UiTextTools.FormatResourceValue(stock + total),
                good: stock + total >= data.StateModel.InventoryRequiredResources.GetValueOrDefault(resource));
        }
        else if (boost != null)
        {
            var target = UiEnumHelper.Convert(boost.modifierTarget);
            line.Label.Value = UiTextTools.GetModifierTargetName(target);
            line.Show(UiTextTools.FormatModifierTargetRelativeBonus((float)boost.parameterValue, target));
        }
    }
}
