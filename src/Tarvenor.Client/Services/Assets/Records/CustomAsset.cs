namespace Tarvenor.Services.Assets.Records;

/// <summary>The icon of a modifier or a guardian skill. It can refer to the icon of a divine power or to a general one.</summary>
public interface ICustomAsset : IAsset
{
    string Name { get; }
    string DivinePowerIconSource { get; }
    bool UsesDivinePowerIcon { get; }
    string GenericIconSource { get; }
    bool UsesGenericIcon { get; }
    /// <summary>For modifiers: whether it applies to the city.</summary>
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
