using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Values;

/// Reads the values.
public sealed partial class UiValue
{
    /// None leaves the text as it is.
    string? Read() => m_dataType switch
    {
        DataType.BuildingType => UiTextTools.GetUppercase(UiTextTools.GetBuildingName(OptionalBuildingType)),
        DataType.TotalResourceAmount => ReadStock(),
        DataType.PlayerPower => UiTextTools.FormatValueWithDigitGrouping(Data.PlayerDataProvider.GetPower(), asIncrement: false),
        _ => UiTextTools.Localize("N/A", useCache: false),
    };

    /// Asked each second, written only when there is another number to read.
    string? ReadStock()
    {
        var resource = OptionalResourceType;
        long stock = (long)Data.CityResourcesDataProvider.GetValue(resource);
        if (stock == m_numberValue) return null;
        m_numberValue = stock;
        return resource is UiResourceType.Stamina or UiResourceType.Ankh ? UiTextTools.FormatResourceValue(stock) : UiTextTools.FormatTotalResourceAmount(stock);
    }
}
