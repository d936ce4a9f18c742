namespace Tarvenor.Model.Bookmarks;

/// Hears of bookmarks.
public sealed class BookmarkService() : ComingService("map/bookmark", typeof(Resp.BookmarkList), typeof(Resp.Bookmark)), IBookmarksService;
