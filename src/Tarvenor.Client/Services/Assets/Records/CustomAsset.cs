namespace Tarvenor.Services.Assets.Records;

/// The picture of a modifier or of a guardian's skill. It may be lent by a divine power or by another icon.
public interface ICustomAsset : IAsset
{
    string Name { get; }
    string DivinePowerIconSource { get; }
    bool UsesDivinePowerIcon { get; }
    string GenericIconSource { get; }
    bool UsesGenericIcon { get; }
    /// Of modifiers: it works on the city.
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
