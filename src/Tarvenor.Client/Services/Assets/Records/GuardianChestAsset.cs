namespace Tarvenor.Services.Assets.Records;

/// The chest with material for one kind of guardian. The letter case of the attribute does not count.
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
