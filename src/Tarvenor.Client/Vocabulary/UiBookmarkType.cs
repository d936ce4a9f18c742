namespace Tarvenor.Vocabulary;

/// Kinds of bookmarked places.
public enum UiBookmarkType
{
    Invalid = 0,
    Enemy = 1,
    Ally = 2,
    Resources = 3,
    Other = 4,
}
