/*
 * Connects the two bookmark answers with the commands that store them. Those commands and
 * `BookmarkOrders` work on the same `BookmarksModel`, so a stored list is what stops `Load` from
 * asking again.
 */
namespace Tarvenor.Model.Bookmarks;

/// <summary>Binds the player's map bookmarks.</summary>
public sealed class BookmarksBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<BookmarksListResponseReceivedSignal, BookmarksListResponseReceivedCommand>();
        commands.Bind<BookmarksReponseReceivedSignal, BookmarksResponseReceivedCommand>();
    }

    public void MapModels(Binder binder) => binder.Single<BookmarksModel>();

    public void MapServices(Binder binder)
    {
        binder.Single<IBookmarksService, BookmarkService>();
        binder.Single<BookmarkOrders>();
    }
}
