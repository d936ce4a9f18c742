namespace Tarvenor.Vocabulary;

/// <summary>Shelves of the inventory; a filter can combine them.</summary>
[Flags]
public enum UiItemCategory
{
    Invalid = 0,
    Chest = 1,
    Other = 2,
    Resource = 4,
    Special = 8,
    Speedup = 16,
    War = 32,
    BoostChest = 64,
    Vip = 128,
    Key = 256,
    CraftingMaterials = 512,
    All = 65535,
}
