namespace Tarvenor.Vocabulary;

/// Whether a bookmark is made or changed.
public enum UiBookmarkContext
{
    Invalid = -1,
    Create = 0,
    Edit = 1,
}
