namespace Tarvenor.Model.Bookmarks;

/// Places that the player marked.
public sealed class BookmarksBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<IBookmarksService, BookmarkService>();
}
