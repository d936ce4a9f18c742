namespace Tarvenor.Model.Bookmarks;

/// The bookmarks changed.
public sealed class BookmarksModelChangedSignal : Signal;
