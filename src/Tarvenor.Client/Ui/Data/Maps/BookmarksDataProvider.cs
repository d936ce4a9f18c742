/*
 * Forwards bookmark queries to BookmarksModel and replaces what is missing: an unknown id gives an
 * empty name, and -1 stands for a coordinate without a bookmark or position.
 * GetBookmarksOrderedByAge appends without clearing, so a reused list keeps its earlier ids.
 */
using Tarvenor.Model.Bookmarks;

namespace Tarvenor.Ui.Data.Maps;

/// <summary>Reads the player's map bookmarks.</summary>
public sealed class BookmarksDataProvider : IBookmarksDataProvider
{
    [Inject] public BookmarksModel BookmarksModel { get; set; }

    public bool ModelInitialized() => BookmarksModel.Initialized;
    public void GetBookmarksOrderedByAge(List<long> bookmarksIds) => bookmarksIds.AddRange(BookmarksModel.GetBookmarksByAge().Select(bookmark => bookmark.id));
    public string GetName(long id) => BookmarksModel.GetBookmark(id)?.name ?? "";
    public int GetXCoord(long id) => BookmarksModel.GetBookmark(id)?.coordinates?.x ?? -1;
    public int GetYCoord(long id) => BookmarksModel.GetBookmark(id)?.coordinates?.y ?? -1;
    public int GetBookmarksCount() => BookmarksModel.GetBookmarkCount();
}
