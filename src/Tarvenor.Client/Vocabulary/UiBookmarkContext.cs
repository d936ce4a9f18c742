namespace Tarvenor.Vocabulary;

/// <summary>Whether a bookmark is made or changed.</summary>
public enum UiBookmarkContext
{
    Invalid = -1,
    Create = 0,
    Edit = 1,
}
