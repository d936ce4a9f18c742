namespace Tarvenor.Model.Bookmarks;

/// Places that the player marked.
public sealed class BookmarksBindings : IComponentMapping;
