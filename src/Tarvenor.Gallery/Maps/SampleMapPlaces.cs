/*
 * Puts fake bookmark and dungeon services into the binder and loads five fixed bookmarks straight
 * into BookmarksModel, without asking a service.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Model.Bookmarks;
using Tarvenor.Model.Dungeons;

namespace Tarvenor.Gallery.Maps;

/// <summary>The sample player's bookmarks, and the doubles that answer for bookmarks and dungeons.</summary>
sealed class SampleMapPlaces : ISampleData
{
    public void BindDoubles(Binder binder)
    {
        binder.Substitute<IBookmarksService, FakeBookmarkService>();
        binder.Substitute<IDungeonService, FakeDungeonService>();
    }

    /// <summary>
    /// The ids are distinct and run down from 5 to 1 in list order. The first bookmark, at 270,
    /// 110, lies on the tile that SampleMapSelection calls Near.
    /// </summary>
    public void Fill(Binder binder, long now) => binder.Get<BookmarksModel>().Initialize(new()
    {
        bookmark =
        [
            Bookmark(5, "Gold vein by the falls", 270, 110), Bookmark(4, "Enemy city", 301, 88), Bookmark(3, "Throne", 320, 320),
            Bookmark(2, "Dungeon", 188, 140), Bookmark(1, "My old home", 64, 71),
        ],
    });

    public static Resp.Bookmark Bookmark(long id, string name, int x, int y) => new() { id = id, name = name, coordinates = new() { x = x, y = y } };
}
