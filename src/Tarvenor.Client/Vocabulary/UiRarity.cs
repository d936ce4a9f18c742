namespace Tarvenor.Vocabulary;

/// <summary>How rare a thing is. The numbers differ from those of the wire: convert by name.</summary>
public enum UiRarity
{
    Invalid = 0,
    Common = 1,
    Uncommon = 2,
    Rare = 3,
    Epic = 4,
    Legendary = 5,
}
