namespace Tarvenor.Model.Bookmarks;

/// <summary>The bookmarks changed.</summary>
public sealed class BookmarksModelChangedSignal : Signal;
