using Tarvenor.Net;

namespace Tarvenor.Model.Bookmarks;

/// Stores or removes one bookmark.
public sealed class BookmarksResponseReceivedCommand : Command
{
    [Inject] public Resp.Bookmark Bookmark { get; set; }
    [Inject] public ServerActionType ServerActionType { get; set; }
    [Inject] public BookmarksModel BookmarksModel { get; set; }

    public override void Execute()
    {
        if (ServerActionType == ServerActionType.SAVE) BookmarksModel.AddOrReplace(Bookmark);
        else BookmarksModel.Delete(Bookmark.id);
    }
}
