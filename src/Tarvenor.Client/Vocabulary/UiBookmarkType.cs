namespace Tarvenor.Vocabulary;

/// <summary>Kinds of bookmarked places.</summary>
public enum UiBookmarkType
{
    Invalid = 0,
    Enemy = 1,
    Ally = 2,
    Resources = 3,
    Other = 4,
}
