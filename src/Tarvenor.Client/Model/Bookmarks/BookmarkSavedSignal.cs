namespace Tarvenor.Model.Bookmarks;

/// <summary>The server has confirmed a new or edited bookmark.</summary>
public sealed class BookmarkSavedSignal : Signal;
