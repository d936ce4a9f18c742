/*
 * Answers bookmark requests by changing the injected model at once. Each request goes through
 * Finish, which applies the change and then answers with null.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Model.Bookmarks;

namespace Tarvenor.Gallery.Maps;

/// <summary>Changes the bookmarks model directly, in place of a server.</summary>
sealed class FakeBookmarkService : FakeService, IBookmarksService
{
    /// <summary>
    /// Raised before use, so the first bookmark created gets 1001.
    /// </summary>
    long m_lastId = 1000;

    [Inject] public BookmarksModel Model { get; set; }

    public override string ServiceName => "map/bookmark";
    public override IReadOnlyList<Type>? AssociatedResponses => null;

    public void List() => Finish(() => Model.Initialize(new()));
    public void Create(string name, int x, int y) => Edit(++m_lastId, name, x, y);
    /// <summary>
    /// Also serves Create, since AddOrReplace adds a bookmark when its id is new.
    /// </summary>
    public void Edit(long id, string name, int x, int y) => Finish(() => Model.AddOrReplace(SampleMapPlaces.Bookmark(id, name, x, y)));
    public void Delete(long id) => Finish(() => Model.Delete(id));

    /// <summary>
    /// The change comes before the answer, so whoever waits for the answer finds the model up to
    /// date.
    /// </summary>
    void Finish(Action change)
    {
        change();
        Answer<object?>(null);
    }
}
