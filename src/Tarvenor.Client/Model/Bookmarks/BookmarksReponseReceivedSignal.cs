using Tarvenor.Net;

namespace Tarvenor.Model.Bookmarks;

/// The server has saved or deleted one bookmark.
public sealed class BookmarksReponseReceivedSignal : Signal<Resp.Bookmark, ServerActionType>;
