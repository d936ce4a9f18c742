using Tarvenor.Ui.Framework.Wording;
using static Tarvenor.Ui.Framework.Wording.UiTextTools;

namespace Tarvenor.Ui.Widgets.Values;

/// Values of the city and its player.
public sealed partial class UiValue
{
    /// None leaves the text as it is.
    string? Read() => m_dataType switch
    {
        DataType.TotalResourceAmount => ReadStock(),
        DataType.TotalOutcome => FormatResourceValuePerHour(Data.CityResourcesDataProvider.GetUpkeep(OptionalResourceType)),
        DataType.TotalUpkeep => FormatResourceValuePerHour(Data.CityResourcesDataProvider.GetSpendingPerHour(OptionalResourceType)),
        DataType.TotalProductionPerHour => FormatResourceValuePerHour(Data.CityResourcesDataProvider.GetOutputPerHour(OptionalResourceType)),
        DataType.TotalStorage => FormatResourceValue((uint)Math.Clamp(Data.CityResourcesDataProvider.GetMaximum(OptionalResourceType), 0, uint.MaxValue)),

        DataType.PlayerPower => FormatValueWithDigitGrouping(Data.PlayerDataProvider.GetPower(), asIncrement: false),
        DataType.ShieldTotalDuration => FormatDurationTotalHours((uint)Math.Max(0, Data.ObeliskDataProvider.GetTotalShieldDurationInSec())),
        DataType.ShieldCost => FormatResourceValue((long)Data.ObeliskDataProvider.GetShieldCost()),
        DataType.FreeSpeedUpTime => Duration(Data.StartupDataProvider.GetBuildingFreeSpeedUpDurationSecs()),
        DataType.CeremonyFreeSpeedupTime => Duration(Data.CeremoniesDataProvider.GetFreeSpeedUpTime()),
        DataType.NecromancyPercentage => FormatPercent((int)Math.Round(Data.StartupDataProvider.GetNecromancyPercentage() * 100.0)),
        DataType.GiftsMultiCollect => Localize($"base.modifiers.multi_collect_gifts_{(Data.ModifierDataProvider.IsModified(UiModifierTarget.AllianceGiftMultiCollect) ? "on" : "off")}", useCache: false),
        _ => ReadBuilding(),
    };

    /// Asked each second, written only when there is another number to read.
    string? ReadStock()
    {
        var resource = OptionalResourceType;
        long stock = resource == UiResourceType.AllianceToken ? Data.AllianceResourcesDataProvider.GetValue(resource) : (long)Data.CityResourcesDataProvider.GetValue(resource);
        if (stock == m_numberValue) return null;
        if (resource == UiResourceType.Ankh && m_numberValue - stock is > 0 and var spent) ItemAnimator?.StartSpendResourcesAnimation(resource, spent, null);
        m_numberValue = stock;
        return resource is UiResourceType.Stamina or UiResourceType.Ankh ? FormatResourceValue(stock) : FormatTotalResourceAmount(stock);
    }

    /// Other widgets want to know whether there is enough.
    string Cost(UiResourceType resource, int cost)
    {
        SetRequiredResource(resource, cost);
        return FormatResourceValue((long)cost);
    }
}
