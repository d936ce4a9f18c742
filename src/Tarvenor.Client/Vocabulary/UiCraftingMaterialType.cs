namespace Tarvenor.Vocabulary;

/// Families of crafting materials; each comes in three rarities.
public enum UiCraftingMaterialType
{
    Invalid = -1,
    Ingredient = 0,
    Mystical = 1,
    Ore = 2,
}
