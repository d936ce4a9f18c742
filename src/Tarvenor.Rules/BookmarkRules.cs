namespace Tarvenor.Rules;

/// <summary>Limits for map bookmarks, shared by the input field and the server.</summary>
public static class BookmarkRules
{
    public const int LONGEST_NAME = 32;
}
