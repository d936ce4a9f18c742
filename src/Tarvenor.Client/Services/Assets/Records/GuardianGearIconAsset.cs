namespace Tarvenor.Services.Assets.Records;

/// The pictures of the gear for one slot, by rarity.
public interface IGuardianGearIconAsset : IAsset
{
    UiGuardianGearSlot Slot { get; }
    /// Returns null for rarities that gear does not have.
    IGearImage? GetImage(UiRarity rarity);
}

public sealed class GuardianGearIconAsset : Asset, IGuardianGearIconAsset
{
    public UiGuardianGearSlot Slot { get; set; } = UiGuardianGearSlot.Invalid;
    public IconsByRarity IconsByRarity { get; set; }

    public IGearImage? GetImage(UiRarity rarity) => rarity switch
    {
        UiRarity.Common => IconsByRarity.Common,
        UiRarity.Epic => IconsByRarity.Epic,
        UiRarity.Legendary => IconsByRarity.Legendary,
        _ => null,
    };
}

/// One picture for each rarity of gear.
public readonly record struct IconsByRarity(GearImage Common, GearImage Epic, GearImage Legendary);

public interface IGearImage
{
    AssetLocation ImageLocation { get; }
}

public sealed record GearImage(AssetLocation ImageLocation) : IGearImage;
