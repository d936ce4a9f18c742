namespace Tarvenor.Vocabulary;

/// <summary>Pages of the crafting materials.</summary>
public enum UiCraftingMaterialTabType
{
    Invalid = 0,
    Common = 1,
    Epic = 2,
    Legendary = 3,
}
