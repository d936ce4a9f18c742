/*
 * Keeps each bookmark in a list for the order and in a dictionary for lookup by id. Both hold the
 * same objects, so every change has to be made in both. The commands for server answers call
 * `Initialize`, `AddOrReplace` and `Delete`, which send their signals only when the two agree
 * again.
 */
using Tarvenor.Frame;

namespace Tarvenor.Model.Bookmarks;

/// <summary>The player's map bookmarks, newest first.</summary>
public sealed class BookmarksModel : TvModel
{
    readonly List<Resp.Bookmark> m_bookmarksByAge = [];
    readonly Dictionary<long, Resp.Bookmark> m_bookmarksById = [];

    [Inject] public BookmarksModelChangedSignal ModelChangedSignal { get; set; }
    [Inject] public BookmarkSavedSignal BookmarkSavedSignal { get; set; }

    /// <summary>False until the list has arrived.</summary>
    public bool Initialized { get; private set; }

    public int GetBookmarkCount() => m_bookmarksById.Count;
    public IReadOnlyList<Resp.Bookmark> GetBookmarksByAge() => m_bookmarksByAge;
    public Resp.Bookmark? GetBookmark(long id) => m_bookmarksById.GetValueOrDefault(id);

    public void Initialize(Resp.BookmarkList list)
    {
        // The old messages are recycled before the list is cleared, since afterwards there would
        // be nothing left to go through.
        m_bookmarksByAge.ForEach(RecycleResponseObject);
        m_bookmarksByAge.Clear();
        m_bookmarksById.Clear();
        foreach (var bookmark in list.bookmark)
        {
            // The first bookmark with an id wins. Ids 5, 8, 5 leave 5 and 8 in both collections,
            // and the second 5 is reported.
            if (m_bookmarksById.TryAdd(bookmark.id, bookmark)) m_bookmarksByAge.Add(bookmark);
            else Records.ReportDouble(this, bookmark.id);
        }
        Initialized = true;
        ModelChangedSignal.Dispatch();
    }

    /// <summary>Lets screens request the list again, because an answer that changed it may have been lost.</summary>
    public void Invalidate() => Initialized = false;

    /// <summary>An edited bookmark keeps its place in the order.</summary>
    public void AddOrReplace(Resp.Bookmark bookmark)
    {
        if (GetBookmark(bookmark.id) is { } old)
        {
            // The index is found through the old object, which is in the list whenever the
            // dictionary has it.
            m_bookmarksByAge[m_bookmarksByAge.IndexOf(old)] = bookmark;
            RecycleResponseObject(old);
        }
        else
        {
            m_bookmarksByAge.Insert(0, bookmark);
        }
        m_bookmarksById[bookmark.id] = bookmark;
        BookmarkSavedSignal.Dispatch();
        ModelChangedSignal.Dispatch();
    }

    public void Delete(long id)
    {
        // An unknown id changes nothing and sends no signal.
        if (!m_bookmarksById.Remove(id, out var bookmark)) return;
        m_bookmarksByAge.Remove(bookmark);
        RecycleResponseObject(bookmark);
        ModelChangedSignal.Dispatch();
    }
}
