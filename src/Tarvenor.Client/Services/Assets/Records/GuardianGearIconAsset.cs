namespace Tarvenor.Services.Assets.Records;

/// The pictures of the gear for one slot, by how rare it is.
public interface IGuardianGearIconAsset : IAsset
{
    UiGuardianGearSlot Slot { get; }
    /// None for a rarity in which gear is not made.
    AssetLocation? GetImage(UiRarity rarity);
}

public sealed class GuardianGearIconAsset : Asset, IGuardianGearIconAsset
{
    public UiGuardianGearSlot Slot { get; set; } = UiGuardianGearSlot.Invalid;
    public AssetLocation Common { get; set; }
    public AssetLocation Epic { get; set; }
    public AssetLocation Legendary { get; set; }

    public AssetLocation? GetImage(UiRarity rarity) => rarity switch
    {
        UiRarity.Common => Common,
        UiRarity.Epic => Epic,
        UiRarity.Legendary => Legendary,
        _ => null,
    };
}
