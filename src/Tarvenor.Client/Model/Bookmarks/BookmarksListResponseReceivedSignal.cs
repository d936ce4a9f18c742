namespace Tarvenor.Model.Bookmarks;

/// <summary>The server has sent all of the player's bookmarks.</summary>
public sealed class BookmarksListResponseReceivedSignal : Signal<Resp.BookmarkList>;
