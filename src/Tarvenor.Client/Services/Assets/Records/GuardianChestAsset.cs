namespace Tarvenor.Services.Assets.Records;

/// <summary>The icon of the chest with materials for one guardian attribute. The attribute is case-insensitive.</summary>
public interface IGuardianChestAsset : IAsset
{
    string GaurdianAttribute { get; }
    AssetLocation IconLocation { get; }
}

public sealed class GuardianChestAsset : Asset, IGuardianChestAsset
{
    public string GaurdianAttribute { get; set; } = "";
    public AssetLocation IconLocation { get; set; }
}
