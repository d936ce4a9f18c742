namespace Tarvenor.Rules;

/// Limits of map bookmarks that the input field and the server share.
public static class BookmarkRules
{
    public const int LONGEST_NAME = 32;
}
