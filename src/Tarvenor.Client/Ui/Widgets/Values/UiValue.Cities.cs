/*
 * Starts the read of a value: `OnUpdateView` calls `Read`, which handles the city and the player
 * and passes other data types on to `ReadBuilding`. The boost source comes either from the
 * provider, through `m_boostSource`, or from `BoostedBy`, which looks it up by modifier target.
 * Stocks take a path of their own, in which `m_numberValue` remembers the last amount and the text
 * may be written directly.
 */
using Tarvenor.Ui.Data.Cities;
using static Tarvenor.Ui.Framework.Wording.UiTextTools;

namespace Tarvenor.Ui.Widgets.Values;

/// <summary>Values of the city and its player.</summary>
public sealed partial class UiValue
{
    static ICityResourcesDataProvider Stocks => Data.CityResourcesDataProvider;

    /// <summary>Null leaves the text as it is.</summary>
    string? Read() => Read(OptionalResourceType);

    /// <summary>
    /// The maximum storage is clamped before the cast to `uint`, so a negative one shows as 0. The
    /// necromancy share is a fraction rounded to whole percent: 0.256 shows as 26.
    /// </summary>
    string? Read(UiResourceType resource) => m_dataType switch
    {
        DataType.TotalResourceAmount => ReadStock(resource),
        DataType.TotalOutcome => BoostedBy(
            resource == UiResourceType.Food ? UiModifierTarget.UpkeepReduction : Stocks.GetProductionModifierTargetByResource(resource),
            FormatResourceValuePerHour(Stocks.GetUpkeep(resource))),
        DataType.TotalUpkeep => BoostedBy(UiModifierTarget.UpkeepReduction, FormatResourceValuePerHour(Stocks.GetSpendingPerHour(resource))),
        DataType.TotalProductionPerHour => FormatResourceValuePerHour(Stocks.GetOutputPerHour(resource)),
        DataType.TotalStorage => BoostedBy(
            Stocks.GetCapacityModifierTargetByResource(resource), FormatResourceValue((uint)Math.Clamp(Stocks.GetMaximum(resource), 0, uint.MaxValue))),

        DataType.PlayerPower => FormatValueWithDigitGrouping(Data.PlayerDataProvider.GetPower(), asIncrement: false),
        DataType.ShieldTotalDuration => BoostedBy(
            UiModifierTarget.ShieldDuration, FormatDurationTotalHours(Data.ObeliskDataProvider.GetTotalShieldDurationInSec())),
        DataType.ShieldCost => FormatResourceValue((long)Data.ObeliskDataProvider.GetShieldCost()),
        DataType.FreeSpeedUpTime => Duration(Data.StartupDataProvider.GetBuildingFreeSpeedUpDurationSecs(m_boostSource)),
        DataType.CeremonyFreeSpeedupTime => Duration(Data.CeremoniesDataProvider.GetFreeSpeedUpTime(m_boostSource)),
        DataType.NecromancyPercentage => FormatPercent((int)Math.Round(Data.StartupDataProvider.GetNecromancyPercentage(m_boostSource) * 100.0)),
        DataType.GiftsMultiCollect => BoostedBy(UiModifierTarget.AllianceGiftMultiCollect, ReadMultiCollect()),
        _ => ReadBuilding(),
    };

    /// <summary>
    /// The state is part of the text's key, which ends in "on" or "off".
    /// </summary>
    static string ReadMultiCollect() =>
        Localize($"base.modifiers.multi_collect_gifts_{(Data.ModifierDataProvider.IsModified(UiModifierTarget.AllianceGiftMultiCollect) ? "on" : "off")}",
            useCache: false);

    /// <summary>Runs each second, but writes the text only when the number has changed.</summary>
    string? ReadStock(UiResourceType resource)
    {
        long stock = resource == UiResourceType.AllianceToken ? Data.AllianceResourcesDataProvider.GetValue(resource) : (long)Stocks.GetValue(resource);
        // After a change of resource or data type `m_numberValue` is null, which equals no amount,
        // so the first read always gets past this line.
        if (stock == m_numberValue) return null;
        // Must run before the old amount is replaced. A fall from 50 to 30 animates 20 spent; a
        // rise gives a negative difference and a first read gives null, and neither matches the
        // pattern.
        if (resource == UiResourceType.Ankh && m_numberValue - stock is > 0 and var spent) ItemAnimator?.StartSpendResourcesAnimation(resource, spent, null);
        m_numberValue = stock;
        // These two return a string for `OnUpdateView` to write. The others are written below, so
        // they return null to avoid a second write.
        if (resource is UiResourceType.Stamina or UiResourceType.Ankh) return FormatResourceValue(stock);
        WriteText(FormatTotalResourceAmount(stock, stackalloc char[32]));       // stocks grow all the time, also while the game is at rest
        return null;
    }

    /// <summary>Also reports the cost, so that other widgets can show whether the player can afford it.</summary>
    string Cost(UiResourceType resource, int cost)
    {
        // A data type that uses this must also be listed in the check in `OnUpdateView`. Otherwise
        // the remembered amount is set to 0 right after the read, and `OnDisabled` no longer
        // withdraws the cost.
        SetRequiredResource(resource, cost);
        return FormatResourceValue((long)cost);
    }
}
