/*
 * Turns a screen's resource type into the name under which the resources model keeps the stock,
 * then asks the model. The overloads of GetValue lead from type to name to model, and the rates
 * and limits use the same translation. Hourly figures and the check for a full store are derived
 * here, and nothing is cached.
 */
using Tarvenor.Core;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.CityResources;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Cities;

/// <summary>Reads the city's stocks by the names that screens use.</summary>
public sealed class CityResourcesDataProvider : ICityResourcesDataProvider
{
    const int SECONDS_PER_HOUR = 3600;

    [Inject] public CityResourcesModel Resources { get; set; }
    [Inject] public ServerTimeModel ServerTime { get; set; }

    /// <summary>
    /// The other two overloads end here. The server's current time goes along with the name, so
    /// that the model answers for this moment and not for its last update.
    /// </summary>
    public double GetValue(string name) => Resources.GetValue(name, ServerTime.CurrentTime);
    public double GetValue(Shr.ResourceName name) => GetValue(EnumValuesCache.Instance.GetStringValue<Shr.ResourceName>((int)name));
    public double GetValue(UiResourceType type) => GetValue(GetResourceName(type));

    public double GetOutputPerSecond(UiResourceType type) => Resources.GetOutputPerSecond(GetResourceName(type));
    /// <summary>
    /// Scales the rate per second: 0.5 a second is 1800 an hour.
    /// </summary>
    public double GetOutputPerHour(UiResourceType type) => GetOutputPerSecond(type) * SECONDS_PER_HOUR;
    public double GetSpendingPerSecond(UiResourceType type) => Resources.GetSpendingPerSecond(GetResourceName(type));
    public double GetSpendingPerHour(UiResourceType type) => GetSpendingPerSecond(type) * SECONDS_PER_HOUR;

    /// <summary>The premium currency has no store that could be full.</summary>
    public double GetMaximum(UiResourceType type) => type == UiResourceType.Ankh ? uint.MaxValue : Resources.GetMaximum(GetResourceName(type));
    /// <summary>
    /// A stock exactly at its maximum counts as full, and so does one above it. For Ankh the limit
    /// is 4294967295, so lesser amounts never count as full.
    /// </summary>
    public bool IsStorageFull(UiResourceType type) => GetMaximum(type) <= GetValue(type);
    /// <summary>
    /// Negative when more is spent than made: 0.5 made and 0.75 spent a second give 1800 - 2700 =
    /// -900.
    /// </summary>
    public double GetUpkeep(UiResourceType type) => GetOutputPerHour(type) - GetSpendingPerHour(type);

    /// <summary>
    /// Names the modifier that raises the store of a resource. Types not listed, such as Energy,
    /// give Invalid, which callers must expect.
    /// </summary>
    public UiModifierTarget GetCapacityModifierTargetByResource(UiResourceType type) => type switch
    {
        UiResourceType.Brick => UiModifierTarget.BrickStorehouseCapacity,
        UiResourceType.Food => UiModifierTarget.FoodStorehouseCapacity,
        UiResourceType.Gold => UiModifierTarget.GoldTreasuryCapacity,
        _ => UiModifierTarget.Invalid,
    };

    /// <summary>
    /// The same choice for output; a resource added to one switch needs a look at the other.
    /// </summary>
    public UiModifierTarget GetProductionModifierTargetByResource(UiResourceType type) => type switch
    {
        UiResourceType.Brick => UiModifierTarget.BrickProduction,
        UiResourceType.Food => UiModifierTarget.FoodProduction,
        UiResourceType.Gold => UiModifierTarget.GoldProduction,
        _ => UiModifierTarget.Invalid,
    };

    /// <summary>What guardians are made of goes by the bare word.</summary>
    static string GetResourceName(UiResourceType type) =>
        UiEnumHelper.IsMonsterMaterial(type)
            ? UiEnumHelper.ConvertToString(type)
            : EnumValuesCache.Instance.GetStringValue<Shr.ResourceName>((int)UiEnumHelper.Convert(type));
}
