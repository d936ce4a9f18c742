/*
 * Sends bookmark requests under one service name and turns the answers into signals. The methods
 * return nothing; the result comes back through `HandleResponse`, whose signals are bound to the
 * commands that update `BookmarksModel`.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.Bookmarks;

/// <summary>Sends the bookmark requests and dispatches their answers.</summary>
public sealed class BookmarkService : TvService, IBookmarksService
{
    static readonly Type[] s_associatedResponses = [typeof(Resp.BookmarkList), typeof(Resp.Bookmark)];

    [Inject] public BookmarksListResponseReceivedSignal ListReceivedSignal { get; set; }
    [Inject] public BookmarksReponseReceivedSignal BookmarkReceivedSignal { get; set; }

    public override string ServiceName => "map/bookmark";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public void List() => Ask("list");
    /// <summary>
    /// The server is given id 0 here, because a new bookmark has no id of its own yet.
    /// </summary>
    public void Create(string name, int x, int y) => SendRequest("create", Request(0, name, x, y));
    public void Edit(long id, string name, int x, int y) => SendRequest("edit", Request(id, name, x, y));
    /// <summary>
    /// Only the id matters to the caller; the other arguments just fill the shared message.
    /// </summary>
    public void Delete(long id) => SendRequest("delete", Request(id, "", 0, 0));

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        // The action goes along because saved and deleted bookmarks arrive as the same type. A
        // list needs none, as it replaces everything.
        if (response is Resp.Bookmark bookmark) BookmarkReceivedSignal.Dispatch(bookmark, action);
        else if (response is Resp.BookmarkList list) ListReceivedSignal.Dispatch(list);
    }

    static Req.Bookmark Request(long id, string name, int x, int y) => new() { id = id, name = name, coordinates = new() { x = x, y = y } };
}
