namespace Tarvenor.Rules;

/// Limits for map bookmarks, shared by the input field and the server.
public static class BookmarkRules
{
    public const int LONGEST_NAME = 32;
}
