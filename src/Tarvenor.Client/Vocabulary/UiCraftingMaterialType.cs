namespace Tarvenor.Vocabulary;

/// <summary>Families of crafting materials; each comes in three rarities.</summary>
public enum UiCraftingMaterialType
{
    Invalid = -1,
    Ingredient = 0,
    Mystical = 1,
    Ore = 2,
}
