using Tarvenor.Net;

namespace Tarvenor.Model.Bookmarks;

/// <summary>The server has saved or deleted one bookmark.</summary>
public sealed class BookmarksReponseReceivedSignal : Signal<Resp.Bookmark, ServerActionType>;
