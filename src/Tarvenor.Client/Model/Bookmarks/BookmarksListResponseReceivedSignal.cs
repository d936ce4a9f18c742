namespace Tarvenor.Model.Bookmarks;

/// The server has sent all of the player's bookmarks.
public sealed class BookmarksListResponseReceivedSignal : Signal<Resp.BookmarkList>;
