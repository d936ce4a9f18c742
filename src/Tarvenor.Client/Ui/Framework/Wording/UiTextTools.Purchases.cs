/*
 * Builds the phrases that say what ankhs are spent on, by filling names and counts into texts
 * under "base.purchase"; FillCount serves the texts that need a singular and a plural.
 */
namespace Tarvenor.Ui.Framework.Wording;

/// <summary>Names of purchases, for messages about ankhs.</summary>
public static partial class UiTextTools
{
    public static string FormatAnkhs(int amount) => FillCount("base.purchase.n_ankhs", amount);

    public static string DescribeItemPurchase(string itemId, long count = 1) => DescribePurchase(GetItemName(itemId), count);

    /// <summary>For an item that is not kept.</summary>
    public static string DescribeItemUse(string itemId) => Fill("base.purchase.buy_and_use", GetItemName(itemId));

    /// <summary>
    /// Only a count above 1 is mentioned; for 1 or less the text has just the name.
    /// </summary>
    public static string DescribePurchase(string name, long count) =>
        count > 1 ? Fill("base.purchase.buy_several", name, FormatResourceValue(count)) : Fill("base.purchase.buy", name);

    public static string DescribeInstantWork(string name) => Fill("base.purchase.finish", name);
    public static string DescribeInstantLevel(string name, int level) => Fill("base.purchase.finish_level", name, level);
    /// <summary>
    /// Fills in the count even if it is 1, unlike DescribePurchase.
    /// </summary>
    public static string DescribeInstantTraining(UiTroopId troop, long count) => Fill("base.purchase.train", GetTroopType(troop), FormatResourceValue(count));
    public static string DescribeInstantHealing(int count) => FillCount("base.purchase.heal", count);
}
