namespace Tarvenor.Model.Bookmarks;

/// The server has confirmed a new or edited bookmark.
public sealed class BookmarkSavedSignal : Signal;
