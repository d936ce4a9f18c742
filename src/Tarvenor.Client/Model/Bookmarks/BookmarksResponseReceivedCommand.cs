namespace Tarvenor.Model.Bookmarks;

/// Stores or removes one bookmark.
public sealed class BookmarksResponseReceivedCommand : ServerChangeCommand
{
    [Inject] public Resp.Bookmark Bookmark { get; set; }
    [Inject] public BookmarksModel BookmarksModel { get; set; }

    protected override void Save() => BookmarksModel.AddOrReplace(Bookmark);
    protected override void Delete() => BookmarksModel.Delete(Bookmark.id);
}
