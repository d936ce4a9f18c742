namespace Tarvenor.Services.Assets.Records;

/// <summary>The pictures of the gear for one slot, by rarity.</summary>
public interface IGuardianGearIconAsset : IAsset
{
    UiGuardianGearSlot Slot { get; }
    /// <summary>Returns null for rarities that gear does not have.</summary>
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

/// <summary>One picture for each rarity of gear.</summary>
public readonly record struct IconsByRarity(GearImage Common, GearImage Epic, GearImage Legendary);

public interface IGearImage
{
    AssetLocation ImageLocation { get; }
}

public sealed record GearImage(AssetLocation ImageLocation) : IGearImage;
