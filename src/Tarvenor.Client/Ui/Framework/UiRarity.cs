namespace Tarvenor.Ui.Framework;

/// How rare a thing is.
public enum UiRarity
{
    Invalid,
    Common,
    Uncommon,
    Rare,
    Epic,
    Legendary,
}
