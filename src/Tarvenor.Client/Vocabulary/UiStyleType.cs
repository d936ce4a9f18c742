namespace Tarvenor.Vocabulary;

/// <summary>Looks that a control can take on; several can hold at once.</summary>
[Flags]
public enum UiStyleType
{
    None = 0,
    Default = 1,
    Selected = 2,
    Disabled = 4,
    Boosted = 8,
    StyleA = 16,
    StyleB = 32,
    StyleC = 64,
    StyleD = 128,
}
