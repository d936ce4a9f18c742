namespace Tarvenor.Vocabulary;

/// Which plans of the crafting book are shown.
public enum UiCraftableFilterOption
{
    All = 0,
    Unlocked = 1,
    Craftable = 2,
}
