namespace Tarvenor.Vocabulary;

/// <summary>Which plans of the crafting book are shown.</summary>
public enum UiCraftableFilterOption
{
    All = 0,
    Unlocked = 1,
    Craftable = 2,
}
