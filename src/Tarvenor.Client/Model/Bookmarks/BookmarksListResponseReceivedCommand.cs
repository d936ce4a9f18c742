namespace Tarvenor.Model.Bookmarks;

/// <summary>Replaces the stored bookmarks with the server's list.</summary>
public sealed class BookmarksListResponseReceivedCommand : Command
{
    [Inject] public Resp.BookmarkList BookmarkList { get; set; }
    [Inject] public BookmarksModel BookmarksModel { get; set; }

    public override void Execute() => BookmarksModel.Initialize(BookmarkList);
}
