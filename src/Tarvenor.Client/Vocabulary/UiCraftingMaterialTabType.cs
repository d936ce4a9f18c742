namespace Tarvenor.Vocabulary;

/// Pages of the crafting materials.
public enum UiCraftingMaterialTabType
{
    Invalid = 0,
    Common = 1,
    Epic = 2,
    Legendary = 3,
}
