namespace Tarvenor.Services.Assets.Records;

/// The icon of a modifier or a guardian skill. It can refer to the icon of a divine power or to a general one.
public interface ICustomAsset : IAsset
{
    string Name { get; }
    string DivinePowerIconSource { get; }
    bool UsesDivinePowerIcon { get; }
    string GenericIconSource { get; }
    bool UsesGenericIcon { get; }
    /// For modifiers: whether it applies to the city.
    bool IsCityModifier { get; }
    AssetLocation IconLocation { get; }
}

public sealed class CustomAsset : Asset, ICustomAsset
{
    public string Name { get; set; } = "";
    public string DivinePowerIconSource { get; set; } = "";
    public bool UsesDivinePowerIcon { get; set; }
    public string GenericIconSource { get; set; } = "";
    public bool UsesGenericIcon { get; set; }
    public bool IsCityModifier { get; set; }
    public AssetLocation IconLocation { get; set; }
}
